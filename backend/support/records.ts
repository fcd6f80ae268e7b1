/** What somebody has written to the people behind Tolvenrik. */
export interface SupportMessage {
  id: string;
  userId: string;
  profileId: string;
  text: string;
  createdAt: string;
}
