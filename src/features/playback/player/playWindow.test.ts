import { pickInitialCurrent, shiftPlaylistTo } from './playWindow';
import type { PlaylistItem } from './records';

/** "a< b c> d>!": a lies before b, c and d after it, and d may not be heard. */
function windowOf(text: string): PlaylistItem[] {
  return text.split(' ').map((word) => ({
    id: word.charAt(0),
    profileId: 'artist',
    title: word,
    artist: 'Artist',
    cover: 0,
    audioSource: word.endsWith('!') ? null : `https://example.org/${word.charAt(0)}`,
    isExclusive: false,
    position: word.includes('<') ? 'previous' : word.includes('>') ? 'next' : 'current',
    likeCount: 0,
    commentCount: 0,
    isBookmarked: false,
    knownAt: 0,
  }));
}

const told = (playlist: readonly PlaylistItem[] | null) =>
  playlist?.map(({ id, position }) => id + { previous: '<', current: '', next: '>' }[position]).join(' ') ??
  null;

test.each([
  ['p< c n> m> o>', 'm', 'c< m o>'],
  ['p< c n> m>', 'p', 'p c> n> m>'],
  ['p< c n>', 'c', 'p< c n>'],
  ['p< c n>', 'x', null],
  // Two songs that take turns.
  ['b< a b>', 'b', 'a< b'],
])('%s, moved to %s, is %s', (before, songId, after) => {
  expect(told(shiftPlaylistTo(windowOf(before), songId))).toBe(after);
});

test.each([
  ['p< c n>', 'c'],
  ['p< c! n>! m>', 'm'],
  ['p< c! n>!', undefined],
])('%s begins with %s', (playlist, songId) => {
  expect(pickInitialCurrent(windowOf(playlist))?.id).toBe(songId);
});
