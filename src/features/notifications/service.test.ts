import type { Firestore } from 'firebase/firestore';
import { markNotificationsRead } from './service';

const mockSizes: number[] = [];
jest.mock('firebase/firestore', () => ({
  doc: () => null,
  serverTimestamp: () => null,
  writeBatch: () => {
    let size = 0;
    return { update: () => size++, commit: async () => mockSizes.push(size) };
  },
}));

test('more than the database takes in one step are marked in several', async () => {
  await markNotificationsRead({} as Firestore, Array.from({ length: 1100 }, String));
  expect(mockSizes).toEqual([500, 500, 100]);
});
