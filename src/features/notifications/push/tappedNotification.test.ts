/*
 * Checks how the values of a push become a notification, which target that one opens, and for whom
 * a press counts.
 */
import { getNotificationTarget } from '../press/notificationTarget';
import { isTapOf, toTappedNotification } from './tappedNotification';

/**
 * Null stays null here, so a push without values and one without a target look the same to the
 * tests.
 */
const open = (data: Record<string, unknown>) => {
  const notification = toTappedNotification({ id: 'tap', data });
  return notification && getNotificationTarget(notification);
};

test('a push opens the same as the notification itself, whether its values are nested or not', () => {
  const event = { kind: 'route', pathname: '/event-detail', params: { id: 'e' } };
  expect(open({ contentType: 'EVENT', userId: 'me', data: { eventId: 'e' } })).toEqual(event);
  // Without a nested `data`, the outer values take its place, all but `userId`, which would
  // otherwise pass for the person it is about.
  expect(open({ contentType: 'EVENT', userId: 'me', eventId: 'e' })).toEqual(event);
  expect(open({})).toBeNull();
  // The addressee isn't who it is about.
  expect(open({ message: 'Hello', userId: 'me' })).toBeNull();
});

test('an id comes under either name, and a time as text', () => {
  const createdAt = '2026-12-23T12:00:00.000Z';
  expect(toTappedNotification({ id: 'tap', data: { notificationId: 'n', createdAt } })).toMatchObject({
    id: 'n',
    type: null,
    createdAt: new Date(createdAt),
  });
});

test.each([
  [{ userId: 'anna' }, true],
  [{ message: 'for anybody' }, true],
  [{ userId: 'bo' }, false],
  [{ userId: 'anna', participantId: 'another artist of hers' }, false],
])('%j opens: %s', (data, isHers) => {
  // An addressee that isn't named fits anybody; one that is named has to match, the person as well
  // as the participant.
  expect(isTapOf({ id: 'tap', data }, 'anna', 'artist')).toBe(isHers);
});
