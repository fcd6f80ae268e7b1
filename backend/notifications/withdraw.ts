import type { DocumentStore } from '../docstore';

/** What is deleted is no news any more. Takes the ids of contents and comments. */
export function withdrawNews(documents: DocumentStore, ids: readonly string[]): void {
  const isAbout = (id: unknown) => typeof id === 'string' && ids.includes(id);
  const told = documents.query('notifications', ({ contentId, data }) => {
    return isAbout(contentId) || isAbout((data as { commentId?: unknown } | null)?.commentId);
  });
  for (const { path } of told) documents.update(path, { isActive: false, updatedAt: new Date() });
}
