/*
 * Runs `markAsRead` against a small imitation of the database, which notes what each batch changes
 * and fails when two commits overlap.
 */
import { markAsRead } from './service';

const mockBatches: string[][] = [];
let mockIsBusy = false;
jest.mock('#/core/documents/documentStore', () => ({ getDocumentStore: () => ({}) }));
jest.mock('firebase/firestore', () => ({
  // Stands for a document by its id alone, so the batches can be compared with plain strings.
  doc: (_parent: object, ...path: string[]) => path.at(-1),
  writeBatch: () => {
    const changed: string[] = [];
    const batch = {
      update: (name: string) => {
        changed.push(name);
        return batch;
      },
      commit: async () => {
        expect(mockIsBusy).toBe(false);
        mockIsBusy = true;
        await null;
        mockIsBusy = false;
        mockBatches.push(changed);
      },
    };
    return batch;
  },
}));

test('thousands of messages are marked as read in several steps, the newest first and one after the other', async () => {
  const ids = Array.from({ length: 900 }, (_, index) => `m${index}`);
  await markAsRead('a_b', 'a', ids);
  // Each batch holds up to 400 messages and the conversation itself: 900 messages make 400 + 1,
  // 400 + 1 and 100 + 1.
  expect(mockBatches.map(({ length }) => length)).toEqual([401, 401, 101]);
  expect(mockBatches[0]).toContain('m899');
  expect(new Set(mockBatches.flat())).toEqual(new Set(['a_b', ...ids]));
});
