/*
 * Takes the app away from a person and gives it back: behind another app, after hours of sleep,
 * ended by the system, or without a connection. The tests about sleep see something first, let the
 * phone rest, leave, pass the time and come back before they look again. The hours pass on the
 * phone's clock, so nobody waits for them. What the screen can't tell is read from the back end's
 * requests or from what is heard.
 */
import { profileId } from '../../../backend/seed/accounts';
import { seedId } from '../../../backend/seed/seedId';
import { expect, test } from '../road';

const HOUR_MS = 3_600_000;
const ARTIST = `/artist-profile?profileId=${profileId('marenskov')}`;

test('after hours in a pocket, a list is as it is now', async ({ start, backend }) => {
  const phone = await start({ as: 'juno.malmo@artist.test', path: '/feed?activeTab=marketplace' });
  await phone.see('Songs for slow mornings');
  await phone.rest();
  phone.leave();
  const input = { pitchId: seedId('pitch Songs for slow mornings') };
  const close = 'mutation($input: PitchActionInput!) { closePitch(input: $input) { success } }';
  // Another account closes the pitch while the app is away, so the app can't know of it until it
  // asks again.
  await backend.ask('kystlinje@brand.test', close, { input });
  phone.passTime(5 * HOUR_MS, { isAsleep: true });
  phone.comeBack();
  await phone.seeNo('Songs for slow mornings');
});

test('after hours in a pocket, a post is as old as it is', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.see('18 minutes ago');
  await phone.rest();
  phone.leave();
  phone.passTime(5 * HOUR_MS, { isAsleep: true });
  phone.comeBack();
  // 18 minutes and 5 hours make 5:18, which is told in whole hours.
  await phone.see('5 hours ago');
  expect(phone.text()).not.toContain('18 minutes ago');
});

test('after hours in a pocket, the page in front is asked for, and the one under it once it is seen', async ({
  start,
  backend,
}) => {
  const phone = await start({ as: 'brandon@fan.test', path: ARTIST });
  await phone.press(/Followers$/);
  await phone.see('frejalund');
  await phone.rest();
  const asked = async () => (await backend.requests()).map(({ operation }) => operation);
  // The list of requests keeps growing, and its length now marks where the sleep begins: with 12
  // so far, slice(12) leaves what was asked later.
  const { length } = await asked();
  phone.leave();
  phone.passTime(5 * HOUR_MS, { isAsleep: true });
  phone.comeBack();
  await phone.rest();
  const since = (await asked()).slice(length);
  expect(since).toContain('GetArtistFollowers');
  // The artist's page lies unseen under the followers, so its songs must wait until Back uncovers
  // it.
  expect(since).not.toContain('GetSongsByArtist');
  await phone.back();
  await expect.poll(async () => (await asked()).slice(length)).toContain('GetSongsByArtist');
});

test('a video waits behind another app, and goes on after it', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.press('Unmute');
  phone.openLink(`rudurivudivi://artist-videos?profileId=${profileId('stormelg')}`);
  await expect.poll(() => phone.heard).toEqual(['a video']);
  phone.leave();
  await expect.poll(() => phone.heard).toEqual([]);
  phone.comeBack();
  await expect.poll(() => phone.heard).toEqual(['a video']);
});

test('who has left the form hears that their message did not arrive, and finds it there', async ({
  start,
  backend,
}) => {
  const phone = await start({ as: 'brandon@fan.test', path: '/settings' });
  await phone.press('Contact');
  await phone.type('Tell us how we can help', 'My songs are gone.');
  // The refusal comes 800 ms late, which leaves time to go back to the settings before it arrives.
  await backend.fault({ operation: 'CreateContact', delayMs: 800, refuse: 'Not today.' });
  await phone.press('Send');
  await phone.back();
  await phone.see('Payment history');
  await phone.see(/couldn’t send your message/);
  await phone.press('Contact');
  await expect.poll(() => phone.text()).toContain('My songs are gone.');
});

test('who leaves with Back an app that a link has opened finds the feed there later, and the music that goes on', async ({
  start,
}) => {
  const phone = await start({
    as: 'brandon@fan.test',
    path: ARTIST,
  });
  await phone.press('Songs');
  await phone.press(/^Play/);
  await expect.poll(() => phone.heard).toHaveLength(1);
  // The link opened the artist with no feed under it, so a single Back leaves the app. The feed
  // has to be there on reopening all the same.
  expect(await phone.back()).toBe(true);
  phone.reopen();
  await phone.see('Discover');
  await phone.press('Pause');
  await expect.poll(() => phone.heard).toEqual([]);
});

for (const ended of ['app', 'activity'] as const) {
  test(`after the system has ended the ${ended}, a link opens its artist, once, and the icon no old link`, async ({
    start,
  }) => {
    const phone = await start({ as: 'brandon@fan.test', path: '/settings' });
    await phone.see('Payment history');
    phone.restart({ path: ARTIST, ended });
    await phone.see('Songs');

    // Without a path this is a start from the icon. It must not open the artist of the start
    // before.
    phone.restart({ ended });
    await phone.see('Discover');
    // ARTIST begins with a slash, so the one written here makes two after the colon.
    phone.openLink(`rudurivudivi:/${ARTIST}`);
    await phone.see('Songs');
    // One Back has to reach the feed. If the link had opened the artist twice, the second one
    // would still be in front.
    await phone.back();
    await phone.see('Discover');
  });
}
test('without a connection, the feed can be read at each start', async ({ start, backend }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.see('18 minutes ago');
  await phone.rest();
  phone.leave();
  await backend.fault({ operation: '*', drop: true, times: 999 });
  // The pattern fits every message that isn't empty, since without a connection many different
  // requests can fail.
  phone.expectFault(/./);
  for (const _ of ['second', 'third', 'fourth']) {
    phone.restart();
    await phone.see(/minutes ago$/);
    // Until the last try has failed, and what is cached has been stored.
    for (let round = 0; round < 5; round += 1) {
      // Five rounds of 10 seconds put 50 seconds on the phone's clock at each start.
      await phone.rest();
      phone.passTime(10_000);
    }
    // Seen a second time, because the failed tries must not have replaced the stored posts with an
    // error.
    await phone.see(/minutes ago$/);
    phone.leave();
  }
});
