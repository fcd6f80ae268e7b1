import { Share } from 'react-native';

/** The sheet is there by then. */
const OPENING_MS = 1000;

let openedAt = Number.NEGATIVE_INFINITY;

/** Opens the phone's sheet for sharing, and doesn't wait for its end. A second tap on the way to it opens no other one. */
export async function shareText(message: string): Promise<'offered' | 'copied'> {
  const now = performance.now();
  if (now - openedAt < OPENING_MS) return 'offered';
  openedAt = now;
  await Share.share({ message, title: 'Share' }, { dialogTitle: 'Share' });
  return 'offered';
}
