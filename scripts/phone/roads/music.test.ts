/*
 * Plays songs and disturbs them from outside: another app, the lock screen, a tunnel, a call, a
 * swipe. The tests compare two things that can differ, what really sounds (phone.music.playing,
 * null for silence) and which button the app shows. Since sound starts and stops with a delay, its
 * state is mostly polled. A plain expect comes after something else has settled, or where silence
 * must already hold.
 */
import { profileId } from '../../../backend/seed/accounts';
import { seedId } from '../../../backend/seed/seedId';
import { UPDATE_SONG_MUTATION } from '../../../src/features/catalogue/songs/documents';
import { expect, test } from '../road';

const BRANDON = 'brandon@fan.test';

test('a song plays on behind other apps, and the lock screen moves it', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.press('Play Koldt vand by Juno Brask');
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');

  phone.leave();
  phone.music.lockScreen.next();
  await expect.poll(() => phone.music.playing).not.toBe('Koldt vand');
  // Between two songs there may be silence, which already satisfies the line above. Waiting for a
  // title here makes sure that the next song has begun before its name is kept.
  await expect.poll(() => phone.music.playing).not.toBe(null);
  const next = phone.music.playing ?? '';
  phone.music.lockScreen.pause();

  phone.comeBack();
  await phone.see(next);
  await phone.press('Play');
  await expect.poll(() => phone.music.playing).toBe(next);
});

test('while a song plays behind the lock, nothing is drawn', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.press('Play Koldt vand by Juno Brask');
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');
  phone.leave();
  // The gap starts anew with each drawing, so the poll passes once 1.5 seconds have gone by
  // without one.
  await expect.poll(() => performance.now() - phone.drawnAt).toBeGreaterThan(1500);
  expect(phone.music.playing).toBe('Koldt vand');
  // Taken before the return, so that a drawing from earlier can't count as the one that the return
  // has to bring.
  const returnedAt = performance.now();
  phone.comeBack();
  await expect.poll(() => phone.drawnAt).toBeGreaterThan(returnedAt);
});

test('in a tunnel a song waits at its place, and goes on there', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.press('Play Koldt vand by Juno Brask');
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');

  phone.expectFault(/Error playing audio/);
  phone.setOnline(false);
  // Moves to a place that may not have been loaded yet, so that the song needs the connection it
  // has just lost.
  phone.music.player.seek(7);
  await expect.poll(() => phone.music.playing).toBe(null);
  // The sound is gone, but the button still offers Pause: the app goes on wanting to play, and so
  // can resume without a press.
  await phone.see('Pause');
  phone.setOnline(true);
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');
  // The song was at 7 and has to go on from there. A start from the beginning would give a
  // position near 0.
  expect(phone.music.player.position).toBeGreaterThan(6);
});

test('a song that is paused before it has come stays silent, also when its address has expired', async ({
  start,
  backend,
}) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.see('Play Koldt vand by Juno Brask');
  // The refusal comes after a second, when the song has already been paused. Whatever the app does
  // about it must not start the sound.
  await backend.fault({ operation: 'Stream', status: 403, delayMs: 1000 });
  await phone.press('Play Koldt vand by Juno Brask');
  await phone.press('Pause');
  await phone.rest();
  expect(phone.music.playing).toBe(null);

  phone.expectFault(/Error playing audio/);
  // Refused again, but now the song is wanted, so the app has to get past the refusal and play it.
  await backend.fault({ operation: 'Stream', status: 403 });
  await phone.press('Play');
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');
});

test('Back puts a song aside that has been closed since, and no other one plays', async ({
  start,
  backend,
}) => {
  const phone = await start({ as: 'freja@fan.test', path: '/feed?activeTab=explore' });
  await phone.see('Play track: Gold on the Stairs');
  // The song is closed after the list has been drawn, so the app still offers it as playable and
  // learns the truth on pressing.
  await backend.ask('amara@artist.test', UPDATE_SONG_MUTATION, {
    songId: seedId('amaradelorme song Gold on the Stairs 0'),
    input: { profileId: profileId('amaradelorme'), isExclusive: true },
  });
  await phone.press('Play track: Gold on the Stairs');
  await phone.see('Subscribe to unlock');
  await phone.back();
  await phone.seeNo('Subscribe to unlock');
  await phone.see('Trending tracks');
  // Back must put the song aside without passing on to the next track.
  expect(phone.music.playing).toBe(null);
});

test('who swipes the app away finds it without the song, and can play it again', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.press('Play Koldt vand by Juno Brask');
  await phone.see('Open music player');
  phone.swipeAway();
  phone.reopen();
  // The player has to be gone after the swipe, although the app's first screen is back. The same
  // song then starts from the list as if for the first time.
  await phone.seeNo('Open music player');
  await phone.press('Play Koldt vand by Juno Brask');
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');
});

test('a call silences the music for as long as it lasts', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  // Without a sound it disturbs nobody, and nobody silences it.
  await phone.press('Unmute');
  await phone.press('Play Koldt vand by Juno Brask');
  await phone.see('Pause');

  phone.setCall(true);
  await expect.poll(() => phone.music.playing).toBe(null);
  // In a call the button has to change as well, unlike in a tunnel, where it stays at Pause.
  await phone.see('Play');
  phone.setCall(false);
  // Nobody presses Play here: the end of the call alone has to bring the song back.
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');
  await phone.see('Pause');
});

test('a swipe to the side ends the music', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.press('Play Koldt vand by Juno Brask');
  await expect.poll(() => phone.music.playing).toBe('Koldt vand');
  await phone.drag('Open music player', { x: 300 });
  await phone.seeNo('Open music player');
  // The player's disappearance isn't enough, since the sound could go on without it.
  await expect.poll(() => phone.music.playing).toBe(null);
});
