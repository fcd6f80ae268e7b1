import type { DocumentStore } from '../docstore';
import type { StoredMessage } from './records';

/**
 * What a writer takes back is gone from the answers that quote it, too, and no longer among what the other one hasn't read.
 * `paths` are of changed documents.
 */
export function followTakenBack(documents: DocumentStore, paths: string[]): void {
  const takenBack = paths.filter((path) => documents.get(path)?.isUnsent === true);
  for (const messages of new Set(takenBack.map((path) => path.slice(0, path.lastIndexOf('/'))))) {
    const stored = documents
      .query(messages)
      .map(({ path, data }) => ({ path, message: data as unknown as StoredMessage }));
    const answers = stored.flatMap(({ path, message }) => {
      const { replyTo } = message;
      if (!replyTo || !takenBack.includes(`${messages}/${replyTo.id}`)) return [];
      return [[path, { ...message, replyTo: { ...replyTo, text: null, media: null } }]];
    });

    const chat = messages.slice(0, messages.lastIndexOf('/'));
    const conversation = documents.get(chat) as { unreadCount?: Record<string, number> } | undefined;
    const unread = stored.filter(({ message: { read, isUnsent } }) => !read && !isUnsent);
    const unreadCount = Object.entries(conversation?.unreadCount ?? {}).map(([reader, count]) => [
      reader,
      Math.min(count, unread.filter(({ message }) => message.senderId !== reader).length),
    ]);
    const counted = { ...conversation, unreadCount: Object.fromEntries(unreadCount) };
    documents.setAll({ ...Object.fromEntries(answers), ...(conversation && { [chat]: counted }) });
  }
}
