/*
 * Checks when an open screen counts as the one a press would lead to, with 'me' as the participant
 * in each case.
 */
import { isOnShow } from './isOnShow';

/**
 * `single` isn't a label, so the same post without it is another place, while an added name
 * changes nothing.
 */
const post = { pathname: '/artist-posts', params: { postId: 'p', single: 'true' } } as const;
/**
 * For 'me', profile 'a' resolves to the conversation 'a_me', so both ways of opening it match.
 */
const thread = { pathname: '/direct-message', params: { id: 'a_me', name: 'A', avatar: '' } } as const;

test.each([
  ['the same post', post, { ...post, params: { ...post.params, name: 'Maren' } }, true],
  ['another post', post, { ...post, params: { ...post.params, postId: 'q' } }, false],
  ['the post in a list', post, { ...post, params: { postId: 'p' } }, false],
  ['another screen', post, { ...post, pathname: '/video-player' }, false],
  ['the same thread', thread, { ...thread, params: { id: 'a_me' } }, true],
  ['the same thread, opened by the person', thread, { ...thread, params: { profileId: 'a' } }, true],
  ['another thread', thread, { ...thread, params: { profileId: 'b' } }, false],
])('%s', (_, href, open, expected) => {
  expect(isOnShow(href, open, 'me')).toBe(expected);
});
