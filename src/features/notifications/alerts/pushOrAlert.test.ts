/*
 * Lets pushes and alerts for the same subject meet in either order, and checks which is shown. The
 * module under test keeps its counts and the time of the last return from one test to the next, so
 * a subject that is used again brings its count along. The listener for the app's state is caught
 * by a stub, with which a test can play a return.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { signIn } from '#/core/testing/session';
import { useChatsStore } from '#/features/chat/chatsStore';
import { hasPushToken } from '../registerDevice';

jest.mock('../registerDevice', () => ({ hasPushToken: jest.fn() }));

let changeState: (state: AppStateStatus) => void;
jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
  changeState = listener as typeof changeState;
  return { remove: () => {} } as never;
});
// It listens from its first line on.
const { isToldAlready, withoutPushed } = require('./pushOrAlert') as typeof import('./pushOrAlert');

const tellable = (...news: string[]) => withoutPushed(news, (subject) => subject);

const returnNow = () => changeState('active');

beforeEach(() => {
  // Zero is given for one call only, the listener's. That puts the last return far into the past,
  // so no test begins while the app is catching up.
  jest.spyOn(Date, 'now').mockReturnValueOnce(0);
  returnNow();
  // This also takes the stub off addEventListener, but `changeState` holds the listener by then.
  jest.restoreAllMocks();
  AppState.currentState = 'active';
  jest.mocked(hasPushToken).mockReturnValue(true);
  signIn({ profileId: 'stormelg' });
});

test('of a push and an alert for the same thing, the first is shown', () => {
  expect(tellable('alert first')).toEqual(['alert first']);
  expect(isToldAlready({ notificationId: 'alert first' })).toBe(true);

  expect(isToldAlready({ id: 'push first', data: { eventId: 'e' } })).toBe(false);
  expect(tellable('push first')).toEqual([]);

  // “bo” and “bo_stormelg” are one subject here. Its count goes to -1 with the push, back to 0
  // with the alert, to 1 with the next alert and to 0 with the last push.
  expect(isToldAlready({ conversationId: 'bo' })).toBe(false);
  expect(tellable('bo_stormelg')).toEqual([]);
  expect(tellable('bo_stormelg')).toEqual(['bo_stormelg']);
  expect(isToldAlready({ data: { conversationId: 'bo_stormelg' } })).toBe(true);
});

test('what was pushed while the app was away gets no alert, unless that push comes late', () => {
  expect(tellable('new')).toEqual(['new']);
  AppState.currentState = 'background';
  expect(tellable('now')).toEqual([]);

  AppState.currentState = 'active';
  returnNow();
  // Nothing is told or counted just after a return, so the late push below is the first to tell of
  // it.
  expect(tellable('of the night')).toEqual([]);
  expect(isToldAlready({ id: 'of the night' })).toBe(false);
});

test('where nothing is pushed, the latest of what one has missed is told', () => {
  jest.mocked(hasPushToken).mockReturnValue(false);
  AppState.currentState = 'background';
  expect(tellable('a', 'b')).toEqual(['a', 'b']);
  AppState.currentState = 'active';
  returnNow();
  // The first is the newest; the others are dropped.
  expect(tellable('c', 'd', 'e')).toEqual(['c']);
});

test('what no list of this person holds is shown whenever it is pushed', () => {
  // Neither is counted, so asking twice gives the same answer. The conversation goes before the id
  // “m”.
  for (const data of [{ message: 'A notice' }, { id: 'm', conversationId: 'bo_another artist' }]) {
    expect([isToldAlready(data), isToldAlready(data)]).toEqual([false, false]);
  }
});

// Quiet conversations are sorted out before the counting, so such a push leaves the count as it
// was.
test('a push from a muted conversation, or the one on show, is silent', () => {
  const muted = { id: 'bo_stormelg', mutedBy: { stormelg: true }, mutedUntil: {} };
  useChatsStore.setState({
    participantId: 'stormelg',
    remoteConversations: [muted] as never,
    currentConversationId: 'freja_stormelg',
  });
  expect(isToldAlready({ conversationId: 'bo' })).toBe(true);
  expect(isToldAlready({ conversationId: 'freja' })).toBe(true);
});
