/*
 * Lays one thing over another, by a press or by a link, and checks that what is underneath is out
 * of sight, yet unchanged when Back uncovers it. Half a comment serves as the mark: if the sheet
 * were built anew, the words would be gone. The other tests look at what a cover can disturb, such
 * as a notice behind the keyboard or the way the screen is turned.
 */
import { profileId } from '../../../backend/seed/accounts';
import { SCREENS } from '../../screens';
import { KEYBOARD_HEIGHT } from '../phone';
import { expect, test } from '../road';

/**
 * Has no slash in front, so that it fits behind the one of a path as well as behind the two of a
 * link.
 */
const pageOf = (artist: string) => `artist-profile?profileId=${profileId(artist)}`;

test('comments wait, with the words in them, under what was opened from there', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test', path: '/feed' });
  await phone.press(/^Comment on post by Maren/);
  await phone.type('Add a comment...', 'So warm');
  await phone.press('frejalund');
  await phone.press(/Following$/);
  await phone.see('Tidevand Trio');
  await phone.back();
  // Two pages were opened over the comments, the fan and then whom they follow, so it takes two
  // Backs to be at the comments again.
  await phone.see('Report');
  await phone.back();
  await phone.seeNo('Report');
  expect(phone.text()).toContain('So warm');
  await phone.back();
  await phone.seeNo(/^\d+ comments/);
});

test('the full player waits, with half a comment, under pages that are opened from there or by a link', async ({
  start,
}) => {
  const phone = await start({ as: 'brandon@fan.test', path: `/${pageOf('junobrask')}` });
  await phone.press('Songs');
  await phone.press(/^Play.*Koldt vand/);
  await phone.press('Open music player');
  await phone.press('Comments');
  await phone.type('Add a comment...', 'So warm');
  await phone.press('linneaberg');
  await phone.press(/Following$/);
  await phone.see('Tidevand Trio');
  await phone.seeNo('Close comments');
  await phone.back();
  await phone.see('Report');
  await phone.back();
  await phone.see('Close comments');
  expect(phone.text()).toContain('So warm');

  // A link comes from outside the player, but has to cover it just like a press inside it.
  phone.openLink(`rudurivudivi://${pageOf('marenskov')}`);
  await phone.see('@marenskov');
  await phone.seeNo('Close comments');
  await phone.back();
  await phone.see('Close comments');
  expect(phone.text()).toContain('So warm');
});

test('a fan at a glance is there again after a look at whom they follow', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test', path: '/feed' });
  await phone.see('Feed');
  phone.openLink(`rudurivudivi://user-profile?profileId=${profileId('frejalund')}`);
  await phone.see('Report');
  await phone.press(/Following$/);
  await phone.see('Tidevand Trio');
  await phone.back();
  await phone.see('Report');
  await phone.back();
  await phone.seeNo('Report');
  await phone.see('Feed');
});

test('what a form misses is told above the keyboard', async ({ start }) => {
  const phone = await start({ as: 'maren@artist.test', path: '/feed?activeTab=profile' });
  await phone.press('Create content');
  await phone.press('Event');
  await phone.type('Title', 'Midsummer');
  await phone.press('Upload');
  // The second entry found carries the position. If there were none, the comparison would fail on
  // undefined, so a missing notice can't pass.
  const [, notice] = await phone.see('Fill all required fields');
  expect(notice?.props.bottom).toBeGreaterThan(KEYBOARD_HEIGHT);
});

test('a video in full screen lies on its side again after a look at something else', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test', path: SCREENS['video-player']?.path });
  // Reads the latest lock anew at each call, so that a poll sees changes. Before the first lock it
  // gives undefined.
  const heldBy = () => phone.calls('ExpoScreenOrientation.lockAsync').at(-1)?.args[0];
  await phone.see('Full screen');
  // The first lock is the measure for the rest: the test compares with it and needs no name for
  // either direction.
  const upright = heldBy();
  await phone.press('Full screen');
  await expect.poll(heldBy).not.toBe(upright);
  phone.openLink(`rudurivudivi://${pageOf('marenskov')}`);
  await expect.poll(heldBy).toBe(upright);
  await phone.back();
  await phone.see('Exit full screen');
  await expect.poll(heldBy).not.toBe(upright);
  // This Back ends the full screen and stays on the video's page, which must turn the screen
  // upright again.
  await phone.back();
  await phone.see('Full screen');
  await expect.poll(heldBy).toBe(upright);
});
