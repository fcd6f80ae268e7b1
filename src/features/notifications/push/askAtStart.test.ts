/*
 * Checks that a start puts the question for permission at most once, and not where it is already
 * granted. One test makes three calls in a row, so their order matters.
 */
import { getNotificationPermission, requestNotificationPermission } from '#/platform/notificationPermission';
import { askForNotificationsOnce } from './askAtStart';

jest.mock('#/platform/notificationPermission', () => ({
  getNotificationPermission: jest.fn(),
  requestNotificationPermission: jest.fn(),
}));
const request = jest.mocked(requestNotificationPermission);

// What Android answers before anybody was asked, and after one refusal.
const DENIED = { status: 'denied', canAskAgain: true } as const;
const GRANTED = { status: 'granted', canAskAgain: true } as const;

test('a start asks where no question was put yet', async () => {
  const permission = jest.mocked(getNotificationPermission).mockResolvedValue(GRANTED);
  expect(await askForNotificationsOnce()).toBe(false);
  expect(request).not.toHaveBeenCalled();

  // The granted start before didn't use up the question, so this one asks.
  permission.mockResolvedValue(DENIED);
  request.mockResolvedValueOnce(GRANTED);
  expect(await askForNotificationsOnce()).toBe(true);
  // The permission mock still answers DENIED, so it is the earlier question that holds this one
  // back.
  expect(await askForNotificationsOnce()).toBe(false);
  expect(request).toHaveBeenCalledTimes(1);
});
