import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { useNotice } from '#/core/notices/noticeStore';
import { request, settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { PostLikes } from './PostLikes';
import { usePostLikes } from './queries';

jest.mock('#/core/api/graphql');

/** A server where `likers` like the post. */
function serve(likers: string[], { refuses = false } = {}) {
  const toggles: string[] = [];
  request.mockImplementation(async (text) => {
    if (!text.includes('ToggleLike')) return { contentLikers: likers.map((profileId) => ({ profileId })) };
    toggles.push('toggle');
    if (refuses) return { toggleLike: { success: false, message: 'Not today.', liked: null, count: null } };
    const place = likers.indexOf('me');
    if (place < 0) likers.push('me');
    else likers.splice(place, 1);
    return { toggleLike: { success: true, liked: likers.includes('me'), count: likers.length } };
  });
  return toggles;
}

interface Known {
  likes?: number;
  knownAt: number;
}

const show = (isActive: boolean, known?: Known) =>
  renderHook(
    (newer: Known | undefined) =>
      usePostLikes({ contentId: 'post', type: 'POST', isActive, known: newer ?? known }),
    { wrapper },
  );

beforeEach(() => signIn({ profileId: 'me' }));

it('shows the number that the card came with until somebody looks at it', async () => {
  serve(['anna', 'me']);
  const card = show(false, { likes: 9, knownAt: 1 });
  expect(card.result.current).toMatchObject({ likes: 9, isLiked: false });
  expect(request).not.toHaveBeenCalled();
  const { result } = show(true, { likes: 9, knownAt: 1 });
  await waitFor(() => expect(result.current).toMatchObject({ likes: 2, isLiked: true }));
  expect(card.result.current).toMatchObject({ likes: 2, isLiked: true });
});

it('shows a press at once, and takes it back everywhere with a notice when it is refused', async () => {
  serve(['anna'], { refuses: true });
  const { result } = show(true);
  await waitFor(() => expect(result.current).toMatchObject({ likes: 1 }));
  act(() => void result.current.toggle());
  expect(result.current).toMatchObject({ likes: 2, isLiked: true });
  await waitFor(() => expect(result.current).toMatchObject({ likes: 1, isLiked: false }));
  expect(useNotice.getState().notice).toEqual({ tone: 'error', message: 'Not today.' });
});

it.each([
  ['leaves a like alone that was there already', ['anna', 'me'], 0],
  ['likes what wasn’t liked', ['anna'], 1],
])('a press before the likes are known %s', async (_, likers, toggles) => {
  const sent = serve(likers);
  const { result } = show(false, { likes: likers.length, knownAt: 1 });
  await settle(() => result.current.toggle());
  await waitFor(() => expect(result.current).toMatchObject({ likes: 2, isLiked: true }));
  expect(sent).toHaveLength(toggles);
  expect(likers).toContain('me');
});

it('likes what nobody can tell the likes of', async () => {
  const sent = serve([]);
  const answer = request.getMockImplementation();
  request.mockImplementation(async (text, variables) => {
    if (!text.includes('ToggleLike')) throw new Error('Too many likers.');
    return answer?.(text, variables);
  });
  const { result } = show(true, { likes: 9, knownAt: 1 });
  await settle(() => result.current.toggle());
  expect(sent).toHaveLength(1);
  expect(result.current.isLiked).toBe(true);
  expect(useNotice.getState().notice).toBeNull();
});

it('keeps the viewer’s like, whatever a newer list says or leaves out', async () => {
  const likers = ['anna', 'bo'];
  serve(likers);
  const [card, other] = [show(true, { likes: 2, knownAt: 1 }), show(false, { likes: 2, knownAt: 1 })];
  await waitFor(() => expect(card.result.current.likes).toBe(2));
  await settle(() => card.result.current.toggle());
  const soon = Date.now() + 60_000;
  other.rerender({ knownAt: soon });
  expect(other.result.current).toMatchObject({ likes: 3, isLiked: true });
  likers.push('carl');
  card.rerender({ likes: 2, knownAt: soon });
  expect(card.result.current).toMatchObject({ likes: 3, isLiked: true });
  await waitFor(() => expect(card.result.current).toMatchObject({ likes: 4, isLiked: true }));
});

it('takes no list for no answer', async () => {
  request.mockResolvedValue({ contentLikers: null });
  const { result } = show(true, { likes: 25, knownAt: 1 });
  await waitFor(() => expect(result.current).toMatchObject({ likes: 25, isError: true }));
});

it('says that the likes can’t be had, and no longer that they load', async () => {
  request.mockRejectedValue(new Error('Closed.'));
  const known = { likes: 0, knownAt: 0 };
  const heart = { contentId: 'post', type: 'POST', authorName: 'Juno', color: 'black' } as const;
  render(<PostLikes {...heart} isActive known={known} onLikesPress={() => {}} />, { wrapper });
  expect(screen.getByLabelText('Loading likes')).toBeTruthy();
  expect(await screen.findByLabelText('Likes unavailable. Tap to view likes.')).toBeTruthy();
});
