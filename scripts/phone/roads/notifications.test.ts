import { profileId } from '../../../backend/seed/accounts';
import { seedId } from '../../../backend/seed/seedId';
import type { Backend } from '../../../e2e/backend';
import type { Phone } from '../phone';
import { expect, test } from '../road';

const BRANDON = 'brandon@fan.test';

/** Something that happens right now. */
async function tellBrandon(backend: Backend, message: string): Promise<void> {
  const { user } = await backend.session(BRANDON);
  await backend.writeDocument(`notifications/${message}`, {
    userId: user.id,
    type: 'system',
    contentType: 'SYSTEM',
    title: 'Tolvenrik',
    message,
    isActive: true,
    isRead: false,
    createdAt: { time: 'now' },
  });
}

const toldBy = (phone: Phone) => () => phone.handset.notifications.map(({ message }) => message);

test('news that arrive while one looks are told by the system, also after a long tunnel', async ({
  start,
  backend,
}) => {
  const phone = await start({ as: BRANDON, notifications: 'granted' });
  await phone.see('Discover');
  await phone.rest();
  await tellBrandon(backend, 'We move to a faster home.');
  await expect.poll(toldBy(phone)).toEqual(['We move to a faster home.']);

  phone.setOnline(false);
  // Who asks in vain asks later each time.
  for (let minute = 0; minute < 10; minute += 1) {
    phone.passTime(60_000);
    await phone.rest();
  }
  phone.setOnline(true);
  await tellBrandon(backend, 'We have moved.');
  await expect.poll(toldBy(phone)).toEqual(['We move to a faster home.', 'We have moved.']);
});

test('who has refused notifications for good can allow them in the settings', async ({ start }) => {
  const phone = await start({ as: 'oskar@fan.test', step: 'notifications', notifications: 'refused' });
  await phone.press('Enable notifications');
  await phone.answer('Open Settings');
  phone.allow('notifications');
  phone.comeBack();
  await phone.see("Let's personalize your experience");
});

test('who was never asked is asked at a start, and only once', async ({ start }) => {
  const phone = await start({ as: BRANDON, step: 'complete' });
  phone.handset.saysYes = false;
  const questions = () => phone.calls('ExpoNotificationPermissionsModule.requestPermissionsAsync').length;
  await expect.poll(questions).toBe(1);

  phone.restart();
  await phone.see('Discover');
  await phone.rest();
  expect(questions()).toBe(0);
});

test('who has moved to a new phone is asked there, whatever the old one was told', async ({ start }) => {
  const phone = await start({ as: BRANDON, step: 'complete', notifications: 'copied' });
  await expect.poll(() => phone.handset.permissions.notifications.granted).toBe(true);
});

test('a token that couldn’t be had is asked for again on the return', async ({ start }) => {
  const phone = await start({ as: BRANDON, notifications: 'granted' });
  const questions = () => phone.calls('ExpoPushTokenManager.getDevicePushTokenAsync').length;
  await expect.poll(questions).toBe(1);
  await phone.rest();
  phone.leave();
  phone.comeBack();
  await expect.poll(questions).toBe(2);
});

test('a push that was held back while the phone slept is shown, though the app is in front by then', async ({
  start,
}) => {
  const phone = await start({ as: BRANDON, notifications: 'granted' });
  await phone.see('Discover');
  phone.leave();
  phone.comeBack();
  phone.receivePush({ id: 'push', message: 'Freja follows you', data: { notificationId: 'n' } });
  await expect.poll(() => phone.handset.notifications.length).toBe(1);
});

for (const ended of ['app', 'activity'] as const) {
  test(`a push that is pressed after the system has ended the ${ended} opens what it is about, though an older one had started it`, async ({
    start,
  }) => {
    const chat = {
      contentType: 'CHAT',
      conversationId: [profileId('brandon'), profileId('marenskov')].sort().join('_'),
    };
    const pledge = { contentType: 'PLEDGE', contentId: seedId('pledge Tidevand Trio on the beach at dawn') };
    const phone = await start({ as: BRANDON, tapped: { id: 'older', data: chat } });
    await phone.see('Bring two cups.');
    phone.restart({ tapped: { id: 'newer', data: pledge }, ended });
    await phone.see('Tidevand Trio on the beach at dawn');

    phone.restart({ ended });
    await phone.see('Discover');
  });
}
test('who has signed out without a connection is told of nothing more on this phone', async ({ start }) => {
  const phone = await start({ as: BRANDON, notifications: 'granted', path: '/feed?activeTab=profile' });
  await phone.see('Sign out');
  phone.handset.pushToken = 'of Brandon';
  phone.setOnline(false);
  await phone.press('Sign out');
  await phone.press('Sign out');
  await phone.see('Fan');
  phone.restart();
  await phone.see('Fan');
  expect(phone.handset.pushToken).toBe('of Brandon');
  phone.setOnline(true);
  await expect.poll(() => phone.handset.pushToken).not.toBe('of Brandon');
});
