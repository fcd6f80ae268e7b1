/** Nobody likes a thing twice. */
export interface Like {
  id: string;
  contentId: string;
  profileId: string;
  createdAt: string;
}
