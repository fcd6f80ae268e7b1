export interface PitchApplication {
  id: string;
  pitchId: string;
  /** The artist's. */
  profileId: string;
  status: ApplicationStatus;
  /** The pitch's questions as they were when the artist answered; an answer can be empty. */
  answers: { id: string; question: string; answer: string }[];
  /** Keys of pictures. */
  attachments: string[];
  submittedAt: string;
  /** When the status changed last. */
  updatedAt: string;
  /** Until then an invited artist can answer. */
  invitationDeadline: string | null;
  /** What the pitch paid when the artist accepted, in kroner. Absent until then. */
  agreedHonorarium?: number | null;
}

export type ApplicationStatus =
  'submitted' | 'shortlisted' | 'rejected' | 'invited' | 'confirmed' | 'declined' | 'completed';
