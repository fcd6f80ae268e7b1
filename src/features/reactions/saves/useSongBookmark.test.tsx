import { renderHook, waitFor } from '@testing-library/react-native';
import { request, settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { useLibrarySongs } from './queries';
import { useSongBookmark } from './useSongBookmark';

jest.mock('#/core/api/graphql');

/** What the server holds, last saved first. */
let saved: string[];
let refusal: string | undefined;

function serve(text: string, { contentId }: Record<string, unknown>): Promise<unknown> {
  if (!text.includes('mutation')) {
    return Promise.resolve({ getLibrarySongs: { songs: saved.map((id) => ({ id, title: `Song ${id}` })) } });
  }
  if (refusal) return Promise.resolve({ unsaveContent: { success: false, message: refusal } });
  const others = saved.filter((id) => id !== contentId);
  saved = text.includes('UnsaveContent') ? others : [String(contentId), ...others];
  return Promise.resolve({ unsaveContent: { success: true } });
}

beforeEach(() => {
  refusal = undefined;
  saved = ['a', 'b'];
  request.mockReset().mockImplementation(serve);
  signIn();
});

/** The list, the row of a song in it, and a player that was told long ago that the song isn't saved. */
async function open(songId: string) {
  const { result } = await renderHook(
    () => ({
      list: useLibrarySongs(),
      row: useSongBookmark({ songId }),
      player: useSongBookmark({ songId, initialBookmarked: false, knownAt: 1 }),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.list.data).toBeDefined());
  return {
    list: () => result.current.list.data?.map(({ title }) => title),
    marks: () => [result.current.row.isBookmarked, result.current.player.isBookmarked],
    tap: (place: 'row' | 'player') => settle(() => result.current[place].toggleBookmark()),
  };
}

it('is the same everywhere, and the list follows', async () => {
  const song = await open('a');
  expect(song.marks()).toEqual([true, true]);
  await song.tap('row');
  expect(song.marks()).toEqual([false, false]);
  expect(song.list()).toEqual(['Song b']);

  await song.tap('player');
  expect(song.marks()).toEqual([true, true]);
  await waitFor(() => expect(song.list()).toEqual(['Song a', 'Song b']));
});

it('asks the library about a song that says nothing itself, however new it is', async () => {
  const { result } = renderHook(() => useSongBookmark({ songId: 'a', knownAt: Date.now() + 60_000 }), {
    wrapper,
  });
  await waitFor(() => expect(result.current.isBookmarked).toBe(true));
});

it('keeps the whole row when the server refuses to let go of it', async () => {
  const song = await open('b');
  refusal = 'Not now.';
  await song.tap('row');
  expect(song.marks()).toEqual([true, true]);
  expect(song.list()).toEqual(['Song a', 'Song b']);
});
