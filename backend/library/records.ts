/** Something that a profile keeps in its library. */
export interface SavedContent {
  id: string;
  profileId: string;
  contentId: string;
  savedAt: string;
}
