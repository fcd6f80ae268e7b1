import type { Firestore } from 'firebase/firestore';
import { markNotificationsRead } from './service';

const mockSizes: number[] = [];
let mockIsBusy = false;
jest.mock('firebase/firestore', () => ({
  doc: () => null,
  serverTimestamp: () => null,
  writeBatch: () => {
    let size = 0;
    return {
      update: () => size++,
      commit: async () => {
        // The await below keeps a commit busy for a moment, so one that starts before the last has
        // ended fails here.
        expect(mockIsBusy).toBe(false);
        mockIsBusy = true;
        await null;
        mockIsBusy = false;
        mockSizes.push(size);
      },
    };
  },
}));

test('more than the database takes in one step are marked in several, one after the other', async () => {
  await markNotificationsRead({} as Firestore, Array.from({ length: 1100 }, String));
  expect(mockSizes).toEqual([500, 500, 100]);
});
