import { SCREENS } from '../../screens';
import { expect, test } from '../road';

test('what was open in a tunnel loads at its end', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.see('Discover');
  phone.expectFault(/Could not reach Cloud Firestore/);
  phone.setOnline(false);
  await phone.press('Explore');
  await phone.see('Trending artists');
  phone.setOnline(true);
  await phone.see('Sinus & Sauna');
});

/** What presses ask of the system. */
const CALLS = {
  'ExpoHaptics.impactAsync': { path: '/feed', presses: ['Explore'] },
  'ExpoLocation.getCurrentPositionAsync': { path: '/feed', presses: ['Explore'] },
  'ExpoScreenOrientation.lockAsync': { path: SCREENS['video-player']?.path, presses: ['Full screen'] },
  'IntentAndroid.openURL': {
    path: SCREENS['event-detail']?.path,
    presses: ['Get tickets', 'billet.example'],
  },
  'ShareModule.share': { path: '/feed', presses: [/^Share post by Maren/] },
};

for (const [call, { path, presses }] of Object.entries(CALLS)) {
  test(`a press on "${presses.at(-1)}" calls ${call}`, async ({ start }) => {
    const phone = await start({ as: 'brandon@fan.test', path });
    for (const press of presses) await phone.press(press);
    await expect.poll(() => phone.calls(call)).not.toHaveLength(0);
  });
}

test('the clock can be read, whatever lies behind it', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  const signs = () => phone.calls('StatusBarManager.setStyle').at(-1)?.args[0];
  await phone.see('Discover');
  await expect.poll(signs).toBe('dark-content');
  await phone.press('Play Koldt vand by Juno Brask');
  await phone.press('Open music player');
  await expect.poll(signs).toBe('light-content');
  await phone.back();
  await expect.poll(signs).toBe('dark-content');
  await phone.press(/^View Maren Skov's profile/);
  await expect.poll(signs).toBe('light-content');
});
