/** What somebody finds wrong, for the people who look after the community. */
export interface Report {
  id: string;
  userId: string;
  /** Of a thing that was published, a comment, a person's profile, or a message. */
  subjectId: string;
  /** The conversation in which it was met. */
  conversationId: string | null;
  reasons: string[];
  createdAt: string;
}
