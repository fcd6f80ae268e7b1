/** What the six kinds of things that artists publish have in common. */
export interface Content {
  id: string;
  /** The artist's. */
  profileId: string;
  /** Only the artist's subscribers see it whole. */
  isExclusive: boolean;
  isPublished: boolean;
  createdAt: string;
  updatedAt: string;
}
