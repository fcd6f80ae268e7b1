import { renderHook, waitFor } from '@testing-library/react-native';
import { queryClient } from '#/core/query/queryClient';
import { updateSavedUser } from '#/core/session/sessionStore';
import { request, settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { useFollow } from './useFollowing';

jest.mock('#/core/api/graphql');

/** What the server holds, and the follow requests that it hasn't answered yet, in order. */
let followed: Set<string>;
let waiting: { wish: string; answer: (message?: string) => Promise<void> }[];

function serve(text: string): Promise<unknown> {
  const artists = Array.from(followed, (id) => ({ id, username: id }));
  if (!text.includes('mutation')) {
    return Promise.resolve({ getFollowedArtistList: artists, getArtistList: artists });
  }
  const wish = text.includes('UnfollowArtist') ? 'unfollow' : 'follow';
  return new Promise((resolve) => {
    const answer = (message?: string) =>
      settle(() => {
        if (!message) followed = new Set(wish === 'follow' ? ['a'] : []);
        const outcome = { success: !message, message };
        resolve({ createFollowArtist: outcome, unfollowArtist: outcome });
      });
    waiting.push({ wish, answer });
  });
}

async function open(already: string[] = []) {
  followed = new Set(already);
  const { result, unmount } = await renderHook(() => useFollow('a'), { wrapper });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  return {
    shows: () => result.current.isFollowing,
    tap: () => settle(() => result.current.toggleFollow()),
    unmount,
  };
}

beforeEach(() => {
  waiting = [];
  request.mockImplementation(serve);
  signIn();
});

it('shows a tap at once, and takes it back when the server refuses', async () => {
  const button = await open();
  await button.tap();
  expect(button.shows()).toBe(true);
  await waiting[0]?.answer('No.');
  expect(button.shows()).toBe(false);

  await button.tap();
  await waiting[1]?.answer();
  await waitFor(() => expect(button.shows()).toBe(true));
});

it('sends the last wish once the first request is answered, also from a screen that has gone', async () => {
  const button = await open();
  await button.tap();
  await button.tap();
  expect(button.shows()).toBe(false);
  expect(waiting).toHaveLength(1);
  await button.unmount();

  await waiting[0]?.answer();
  expect(waiting.map(({ wish }) => wish)).toEqual(['follow', 'unfollow']);
  await waiting[1]?.answer();
  expect(waiting).toHaveLength(2);
  expect((await open([...followed])).shows()).toBe(false);
});

it('sends nothing more when the wish has come back to what is true', async () => {
  const button = await open(['a']);
  for (let taps = 1; taps <= 3; taps += 1) await button.tap();
  await waiting[0]?.answer();
  expect(waiting.map(({ wish }) => wish)).toEqual(['unfollow']);
  expect(button.shows()).toBe(false);
});

it('leaves the buttons of others as they are', async () => {
  const other = await open();
  const draw = jest.fn(() => useFollow('b'));
  await renderHook(draw, { wrapper });
  draw.mockClear();
  await other.tap();
  expect(draw).not.toHaveBeenCalled();
});

it('goes by what another list says of the artist while the own one can’t be had', async () => {
  request.mockRejectedValue(new Error('No'));
  const { result } = await renderHook(() => useFollow('a', { isKnownFollowed: true }), { wrapper });
  await settle(() => {});
  expect(result.current).toMatchObject({ isLoading: false, isFollowing: true });
  followed = new Set();
  request.mockImplementation(serve);
  await settle(() => queryClient.refetchQueries({ queryKey: ['artists', 'followed'] }));
  expect(result.current.isFollowing).toBe(false);
});

it('follows later changes of the list', async () => {
  const button = await open();
  await button.tap();
  await waiting[0]?.answer();
  followed = new Set();
  await settle(() => queryClient.invalidateQueries({ queryKey: ['artists', 'followed'] }));
  expect(button.shows()).toBe(false);
});

it("tells nothing of one of the person's profiles to another, and sends nothing in its name", async () => {
  const button = await open();
  await button.tap();
  await settle(() => updateSavedUser({ profileId: 'other profile' }));
  expect(button.shows()).toBe(false);

  await button.tap();
  expect(waiting.map(({ wish }) => wish)).toEqual(['follow', 'follow']);
  await settle(() => updateSavedUser({ profileId: 'profile of anna' }));
  await button.tap();
  await settle(() => updateSavedUser({ profileId: 'other profile' }));
  await waiting[0]?.answer();
  expect(waiting).toHaveLength(2);
});

it('keeps nothing for the next person', async () => {
  const button = await open();
  await button.tap();
  await button.tap();
  followed = new Set();
  await settle(() => signIn({ id: 'bo' }));
  await waiting[0]?.answer();
  followed = new Set();
  expect(waiting).toHaveLength(1);
  expect(button.shows()).toBe(false);
});
