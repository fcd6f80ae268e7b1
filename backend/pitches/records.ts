/** An offer of paid work. It takes applications until `endAt`, unless its brand closes it before. */
export interface Pitch {
  id: string;
  /** The brand's. */
  profileId: string;
  title: string;
  category: PitchCategory;
  /** In kroner. */
  honorarium: number | null;
  endAt: string;
  /** No page of a pitch is told of it: only the lists are. */
  isClosed?: boolean;
  description: string;
  cover: string | null;
  questions: PitchQuestion[];
  createdAt: string;
  updatedAt: string;
}

export interface PitchQuestion {
  id: string;
  question: string;
  required: boolean;
}

export const PITCH_CATEGORIES = [
  'Music',
  'Content',
  'Brand & Marketing',
  'Events & Experiences',
  'Products & Fashion',
  'Partnerships & Sponsorships',
  'Media & Entertainment',
  'Community & Impact',
  'Other',
] as const;

export type PitchCategory = (typeof PITCH_CATEGORIES)[number];
