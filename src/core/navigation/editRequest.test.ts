/*
 * Writes an edit request as route parameters and reads it back; only a video's id loses the feed's
 * prefix.
 */
import { editRequestFor, readEditRequest } from './editRequest';

test.each([
  ['video', 'post-video-7', '7'],
  ['video', '7', '7'],
  ['post', 'post-video-7', 'post-video-7'],
] as const)('a %s that the feed calls %s is edited as %s', (postType, id, editedId) => {
  expect(readEditRequest(editRequestFor(postType, id))).toEqual({ postType, id: editedId });
});
