/*
 * Checks that registrations run one at a time, follow a real return from the background and end
 * with the caller. Each test starts keepRegistered through setUp, sends device tokens and app
 * states by hand, and answers the pending registrations in the order in which they were made.
 */
import { AppState, type AppStateStatus } from 'react-native';
import { settled } from '#/core/testing/session';
import type { DevicePushToken } from '#/platform/pushToken';
import { registerForPushNotificationsAsync, savePushTokenForUser } from '../registerDevice';
import { keepRegistered } from './keepRegistered';

const mockDevice = { changeToken: (_token: DevicePushToken) => {} };
jest.mock('#/platform/pushToken', () => ({
  onDevicePushToken: (listener: (token: DevicePushToken) => void) => {
    mockDevice.changeToken = listener;
    return () => {};
  },
}));
jest.mock('../registerDevice', () => ({
  registerForPushNotificationsAsync: jest.fn(),
  savePushTokenForUser: jest.fn(),
}));

const register = jest.mocked(registerForPushNotificationsAsync);
const deviceToken = (data: string) => ({ type: 'android', data }) as DevicePushToken;

function setUp() {
  const answers: ((token: string | null) => void)[] = [];
  // Each call stays pending until `answer` resolves it, which lets a test act in the middle of a
  // registration.
  register.mockReset().mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
  jest.mocked(savePushTokenForUser).mockReset().mockResolvedValue();
  let changeState = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeState = listener as typeof changeState;
    return { remove: () => {} } as never;
  });
  // One registration is already pending after this, since keepRegistered makes it at once.
  const stop = keepRegistered('anna');
  return {
    stop,
    go(...states: AppStateStatus[]) {
      for (const state of states) changeState(state);
    },
    answer: async (token: string | null) => {
      answers.shift()?.(token);
      await settled();
    },
  };
}

test('of the tokens that come during a registration, only the newest has one of its own', async () => {
  const { answer, go } = setUp();
  mockDevice.changeToken(deviceToken('first'));
  mockDevice.changeToken(deviceToken('second'));
  // The return comes without a token, and `deviceToken ?? waiting` then keeps 'second' as the one
  // that waits.
  go('background', 'active');
  await answer('a');
  await answer('b');
  expect(register.mock.calls).toEqual([[undefined], [deviceToken('second')]]);
  expect(jest.mocked(savePushTokenForUser).mock.calls).toEqual([
    ['anna', 'a'],
    ['anna', 'b'],
  ]);
});

test('a return from the background registers again, a glance at the system’s panel doesn’t', async () => {
  const { answer, go } = setUp();
  await answer(null);
  // Only 'background' sets the flag that 'active' needs, so the count stays at 1 here.
  go('inactive', 'active');
  expect(register).toHaveBeenCalledTimes(1);
  go('background', 'active');
  expect(register).toHaveBeenCalledTimes(2);
});

test('who has left gets no token any more', async () => {
  const { answer, stop } = setUp();
  mockDevice.changeToken(deviceToken('waiting'));
  stop();
  // By now `isLive` is false: 'late' isn't saved, and the waiting token isn't registered.
  await answer('late');
  expect(register).toHaveBeenCalledTimes(1);
  expect(savePushTokenForUser).not.toHaveBeenCalled();
});
