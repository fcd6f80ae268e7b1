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

const tellable = (...news: [subject: string, happenedAt: number][]) =>
  withoutPushed(news, ([subject, happenedAt]) => ({ subject, happenedAt })).map(([subject]) => subject);

const RETURN = 1000;
beforeEach(() => {
  jest.spyOn(Date, 'now').mockReturnValue(RETURN);
  changeState('active');
  jest.restoreAllMocks();
  AppState.currentState = 'active';
  jest.mocked(hasPushToken).mockReturnValue(true);
  signIn({ profileId: 'stormelg' });
});

test('of a push and an alert for the same thing, the first is shown', () => {
  expect(tellable(['alert first', 1001])).toEqual(['alert first']);
  expect(isToldAlready({ notificationId: 'alert first' })).toBe(true);

  expect(isToldAlready({ id: 'push first', data: { eventId: 'e' } })).toBe(false);
  expect(tellable(['push first', 1001])).toEqual([]);

  expect(isToldAlready({ conversationId: 'bo' })).toBe(false);
  expect(tellable(['bo_stormelg', 1001])).toEqual([]);
  expect(tellable(['bo_stormelg', 1002])).toEqual(['bo_stormelg']);
  expect(isToldAlready({ data: { conversationId: 'bo_stormelg' } })).toBe(true);
});

test('what was pushed while the app was away gets no alert, unless that push comes late', () => {
  expect(tellable(['new', 1001], ['of the night', 999])).toEqual(['new']);
  expect(isToldAlready({ id: 'of the night' })).toBe(false);

  AppState.currentState = 'background';
  expect(tellable(['now', 1002])).toEqual([]);
});

test('where nothing is pushed, the latest of what one has missed is told', () => {
  jest.mocked(hasPushToken).mockReturnValue(false);
  expect(tellable(['a', 1001], ['b', 999], ['c', 998], ['d', 997])).toEqual(['a', 'b']);
  AppState.currentState = 'background';
  expect(tellable(['e', 1002], ['f', 1002])).toEqual(['e', 'f']);
});

test('what no list of this person holds is shown whenever it is pushed', () => {
  for (const data of [{ message: 'A notice' }, { id: 'm', conversationId: 'bo_another artist' }]) {
    expect([isToldAlready(data), isToldAlready(data)]).toEqual([false, false]);
  }
});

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
