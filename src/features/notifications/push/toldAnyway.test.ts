/*
 * Checks, signed in as 'stormelg', that a conversation decides before an id does: the last push
 * has an id, yet counts as not told.
 */
import { signIn } from '#/core/testing/session';
import { isToldAnyway } from './toldAnyway';

test.each([
  [{ notificationId: 'n' }, true],
  [{ id: 'n', data: { eventId: 'e' } }, true],
  [{ message: 'A notice that no list holds' }, false],
  [{ conversationId: 'bo_stormelg' }, true],
  [{ data: { conversationId: 'bo_stormelg' } }, true],
  [{ id: 'm', conversationId: 'bo_another artist of the account' }, false],
])('%j: %s', (data, isTold) => {
  signIn({ profileId: 'stormelg' });
  expect(isToldAnyway(data)).toBe(isTold);
});
