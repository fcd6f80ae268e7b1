import { expect, test } from '../road';

const BRANDON = 'brandon@fan.test';

test('news that arrive while one looks are told by the system', async ({ start, backend }) => {
  const phone = await start({ as: BRANDON, notifications: 'granted' });
  const { user } = await backend.session(BRANDON);
  await phone.see('Discover');
  await phone.rest();
  await backend.writeDocument('notifications/move', {
    userId: user.id,
    type: 'system',
    contentType: 'SYSTEM',
    title: 'Tolvenrik',
    message: 'We move to a faster home.',
    isActive: true,
    isRead: false,
    createdAt: { time: 'now' },
  });
  await expect
    .poll(() => phone.handset.notifications.map(({ message }) => message))
    .toEqual(['We move to a faster home.']);
});

test('who has refused notifications for good can allow them in the settings', async ({ start }) => {
  const phone = await start({ as: 'oskar@fan.test', step: 'notifications', notifications: 'refused' });
  await phone.press('Enable notifications');
  await phone.answer('Open Settings');
  phone.allow('notifications');
  phone.comeBack();
  await phone.see("Let's personalize your experience");
});
