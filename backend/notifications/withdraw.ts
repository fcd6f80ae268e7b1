import type { DocumentStore } from '../docstore';

/** What is deleted is no news any more. Takes the ids of contents and comments. */
export function withdrawNews(documents: DocumentStore, ids: readonly string[]): void {
  const isAbout = (id: unknown) => typeof id === 'string' && ids.includes(id);
  const told = documents.query('notifications', ({ contentId, data }) => {
    return isAbout(contentId) || isAbout((data as { commentId?: unknown } | null)?.commentId);
  });
  const updatedAt = new Date();
  // In one step, as a whole following may have been told.
  documents.setAll(
    Object.fromEntries(told.map(({ path, data }) => [path, { ...data, isActive: false, updatedAt }])),
  );
}
