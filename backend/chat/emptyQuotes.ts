import type { DocumentStore } from '../docstore';
import type { StoredMessage } from './records';

/** Answers quote a message. What its writer takes back is gone from them, too. `paths` are of changed documents. */
export function emptyQuotes(documents: DocumentStore, paths: string[]): void {
  const takenBack = paths.filter((path) => documents.get(path)?.isUnsent === true);
  for (const messages of new Set(takenBack.map((path) => path.slice(0, path.lastIndexOf('/'))))) {
    const answers = documents.query(messages).flatMap(({ path, data }) => {
      const { replyTo } = data as Pick<StoredMessage, 'replyTo'>;
      if (!replyTo || !takenBack.includes(`${messages}/${replyTo.id}`)) return [];
      return [[path, { ...data, replyTo: { ...replyTo, text: null, media: null } }]];
    });
    documents.setAll(Object.fromEntries(answers));
  }
}
