import { renderHook, waitFor } from '@testing-library/react-native';
import { updateSavedUser } from '#/core/session/sessionStore';
import { request, settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { useNotificationSettingsStore } from '#/features/notifications/notificationSettingsStore';
import {
  getNotificationPermission,
  type NotificationPermission,
  requestNotificationPermission,
} from '#/platform/notificationPermission';
import { visitAppSettings } from '#/platform/systemSettings';
import { usePushSwitch } from './usePushSwitch';

jest.mock('#/core/api/graphql');
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/systemSettings', () => ({ visitAppSettings: jest.fn() }));
jest.mock('#/platform/notificationPermission', () => ({
  getNotificationPermission: jest.fn(),
  requestNotificationPermission: jest.fn(),
}));

const GRANTED = { status: 'granted', canAskAgain: true } as const;
const REFUSED = { status: 'denied', canAskAgain: true } as const;
const BLOCKED = { status: 'denied', canAskAgain: false } as const;

let permission: NotificationPermission;
/** What the server holds of each profile. */
let isEnabled: Record<string, boolean>;
let sent: boolean[];

beforeEach(() => {
  permission = GRANTED;
  isEnabled = {};
  sent = [];
  jest.mocked(getNotificationPermission).mockImplementation(async () => permission);
  jest.mocked(requestNotificationPermission).mockImplementation(async () => permission);
  signIn({ profileId: 'own' });
  useNotificationSettingsStore.setState({ pushNotificationsEnabled: false });
  request.mockImplementation(async (_, { profileId, input }) => {
    if (!input) return answer(isEnabled[String(profileId)] ?? false);
    const change = input as { profileId: string; isEnableNotifications: boolean };
    isEnabled[change.profileId] = change.isEnableNotifications;
    sent.push(change.isEnableNotifications);
    return answer(change.isEnableNotifications);
  });
});

function answer(isEnableNotifications: boolean) {
  const status = { success: true, isEnableNotifications };
  return { getNotificationStatus: status, updateNotificationStatus: status };
}

async function open() {
  const rendered = renderHook(usePushSwitch, { wrapper });
  await settle(() => rendered);
  const { result } = await rendered;
  return { isOn: () => result.current.isOn, press: () => settle(() => result.current.toggle()) };
}

test.each([
  ['allowed before', GRANTED, GRANTED, true],
  ['allowed when asked', REFUSED, GRANTED, true],
  ['refused when asked', REFUSED, BLOCKED, false],
  ['allowed in the settings of the phone', BLOCKED, GRANTED, true],
  ['left blocked there', BLOCKED, BLOCKED, false],
])('notifications that are %s', async (_, before, after, isAllowed) => {
  permission = before;
  const push = await open();
  const asked = before === REFUSED ? requestNotificationPermission : visitAppSettings;
  jest.mocked<() => Promise<unknown>>(asked).mockImplementation(async () => {
    permission = after;
    return asked === visitAppSettings ? true : after;
  });
  await push.press();
  expect(push.isOn()).toBe(isAllowed);
  expect(sent).toEqual(isAllowed ? [true] : []);
  expect(useNotificationSettingsStore.getState().pushNotificationsEnabled).toBe(isAllowed);
});

test('what the phone blocks is off, and needs no new wish once it is allowed', async () => {
  isEnabled = { own: true };
  permission = REFUSED;
  jest.mocked(requestNotificationPermission).mockResolvedValue(GRANTED);
  const push = await open();
  expect(push.isOn()).toBe(false);
  await push.press();
  expect(push.isOn()).toBe(true);
  expect(sent).toEqual([]);
});

test('an answer from before the press changes nothing', async () => {
  let answerLate = (_: unknown) => {};
  request.mockImplementationOnce(() => new Promise((resolve) => (answerLate = resolve)));
  const push = await open();
  await push.press();
  await settle(() => answerLate(answer(false)));
  expect(push.isOn()).toBe(true);
});

test('each profile has a switch of its own', async () => {
  isEnabled = { own: true, other: false };
  const push = await open();
  await waitFor(() => expect(push.isOn()).toBe(true));
  await settle(() => updateSavedUser({ profileId: 'other' }));
  await waitFor(() => expect(push.isOn()).toBe(false));
});
