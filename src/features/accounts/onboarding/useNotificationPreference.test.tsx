import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { request, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { showAlert } from '#/platform/alert';
import { getNotificationPermission, requestNotificationPermission } from '#/platform/notificationPermission';
import { getSavedOnboardingStep } from './onboardingStore';
import * as setupDrafts from './setupDrafts';
import { useNotificationPreference } from './useNotificationPreference';

jest.mock('expo-router', () => ({
  useIsFocused: () => true,
  useRouter: () => ({ push: jest.fn() }),
  useNavigation: () => ({ isFocused: () => true }),
}));
jest.mock('#/core/api/graphql');
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/notificationPermission', () => ({
  getNotificationPermission: jest.fn(),
  requestNotificationPermission: jest.fn(),
}));

const permission = jest.mocked(getNotificationPermission);
const DENIED = { status: 'denied', canAskAgain: false } as const;
const GRANTED = { status: 'granted', canAskAgain: true } as const;

let changeAppState: (state: AppStateStatus) => void;

async function enable() {
  const { result } = await renderHook(useNotificationPreference, { wrapper });
  await act(() => result.current.handleEnableNotifications());
}
const pressInAlert = (index: number) =>
  act(async () => jest.mocked(showAlert).mock.lastCall?.[2]?.[index]?.onPress?.());
const sentAnswers = () => request.mock.calls.map(([, variables]) => variables);
const sent = (isEnableNotifications: boolean) => [{ input: { isEnableNotifications, profileId: 'own' } }];

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(requestNotificationPermission).mockResolvedValue(DENIED);
  request.mockResolvedValue({ fanSetUp: { success: true, message: '' } });
  signIn({ profileId: 'own' });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeAppState = listener;
    return { remove: jest.fn() } as unknown as ReturnType<typeof AppState.addEventListener>;
  });
});

test('the system is asked only while it would ask the person', async () => {
  permission.mockResolvedValueOnce(GRANTED);
  await enable();
  expect(requestNotificationPermission).not.toHaveBeenCalled();
  expect(sentAnswers()).toEqual(sent(true));

  request.mockClear();
  permission.mockResolvedValueOnce({ status: 'denied', canAskAgain: true });
  jest.mocked(requestNotificationPermission).mockResolvedValueOnce(DENIED);
  await enable();
  expect(sentAnswers()).toEqual(sent(false));
});

test('who switches notifications on in the settings has said yes', async () => {
  jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  permission.mockResolvedValueOnce(DENIED);
  await enable();
  await pressInAlert(1);
  await act(async () => changeAppState('background'));
  expect(getSavedOnboardingStep()).toBeNull();

  permission.mockResolvedValueOnce(GRANTED);
  await act(async () => changeAppState('active'));
  expect(sentAnswers()).toEqual(sent(true));
  expect(getSavedOnboardingStep()).toBe('personalize');
});

test.each([
  ['cancels', 0],
  ['finds no settings', 1],
])('who %s has said no', async (_, button) => {
  jest.spyOn(Linking, 'openSettings').mockRejectedValue(new Error('No such page.'));
  permission.mockResolvedValueOnce(DENIED);
  await enable();
  await pressInAlert(button);
  expect(sentAnswers()).toEqual(sent(false));
  expect(getSavedOnboardingStep()).toBe('personalize');
});

test('where the phone can’t store the answer, the step says so in its own words', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const refusal = Object.assign(new Error('Could not encrypt the value.'), { code: 'ERR_SECURESTORE' });
  jest.spyOn(setupDrafts, 'saveNotificationPermissionStatus').mockRejectedValueOnce(refusal);
  const { result } = await renderHook(useNotificationPreference, { wrapper });
  await act(() => result.current.handleMaybeLater());
  expect(result.current.saveError).toBe('Unable to save notification preferences.');
  expect(request).not.toHaveBeenCalled();
});
