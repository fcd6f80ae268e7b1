/*
 * Browser tests of the music: starting songs from the feed, moving them in the full player, and
 * what happens when lists, streams, the connection or the session fail. They compare what the
 * screen says with what the page's audio element does. For that, listen replaces the Audio
 * constructor and keeps the element on window, where heard looks it up, so listen has to run
 * before the first song is pressed. Faults are set in the backend ahead of the press they are
 * meant for.
 */
import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { UPDATE_SONG_MUTATION } from '../src/features/catalogue/songs/documents';
import { button, expect, takesPresses, test } from './app';

const BRANDON = 'brandon@fan.test';

const bar = (page: Page) => button(page, /^Open music player/);
const bottomTab = (page: Page, name: string) => page.getByRole('tab', { name });
const clock = (page: Page) => page.getByRole('slider', { name: 'Track progress' });

/** Keeps hold of the page's audio element: the app makes it with the first song. */
async function listen(page: Page) {
  // The replacement below lives in the loaded document, and a reload would drop it. Waiting for a
  // text of the feed makes sure that the app is up first.
  await expect(page.getByText(/02:40, somewhere/)).toBeVisible();
  await page.evaluate(() => {
    // The class is built before the assignment happens, so the Audio it extends is still the
    // browser's own. The app gets a real element that plays as usual.
    window.Audio = class extends Audio {
      constructor() {
        super();
        Object.assign(window, { heard: this });
      }
    };
  });
}

/** The file that sounds; null in silence. */
const heard = (page: Page) =>
  page.evaluate(() => {
    const { heard } = window as unknown as { heard?: HTMLAudioElement };
    // "koldt-vand.m4a" at the end of an address gives "koldt-vand". Null also stands for an
    // element that was never made and for a source that isn't an m4a file. An element stops being
    // paused as soon as play() is called, so a name here doesn't prove that sound has already come
    // through.
    return heard && !heard.paused ? (/([^/]+)\.m4a/.exec(heard.src)?.[1] ?? null) : null;
  });

/** The button on a song's card, once the feed has been turned to it. */
async function playButton(page: Page, title: string) {
  const card = button(page, new RegExp(`^Play ${title}`));
  // Wheel events go to what lies under the pointer, so it has to rest on the feed before the wheel
  // turns.
  await page.mouse.move(195, 300);
  // A round that doesn't find the card turns the feed by 400 pixels and looks again; if the card
  // still isn't there, the expectation fails and toPass starts another round after 100 ms. It
  // turns downwards only, so songs should be asked for in the order of the feed.
  await expect(async () => {
    if ((await card.count()) === 0) await page.mouse.wheel(0, 400);
    expect(await card.count()).toBe(1);
  }).toPass({ intervals: [100] });
  return card;
}

const play = async (page: Page, title: string) => (await playButton(page, title)).click();

test('a song plays on over all screens, and the full player moves it', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await listen(page);
  await play(page, 'Koldt vand');
  await expect(bar(page)).toContainText('Koldt vand');
  await expect.poll(() => heard(page)).toBe('koldt-vand');

  await bottomTab(page, 'Profile').click();
  await button(page, 'Settings').click();
  await expect(page).toHaveURL(/settings/);
  await expect(bar(page)).toBeVisible();
  // Read once and not polled: the song was sounding before the change of screen and must not have
  // stopped.
  expect(await heard(page)).toBe('koldt-vand');
  await page.goBack();

  await bar(page).click();
  const player = page.getByRole('dialog', { name: 'Music player' });
  await expect(player.getByRole('heading')).toHaveText('Koldt vand');
  await expect(button(player as never, 'Shuffle')).toBeDisabled();
  const line = await clock(page).boundingBox();
  if (!line) throw new Error('There is no progress line');
  const [x, y] = [line.x + line.width / 2, line.y + line.height / 2];
  await takesPresses(page);
  await page.mouse.move(line.x + 40, y);
  await page.mouse.down();
  await page.mouse.move(x, y, { steps: 4 });
  // Checked while the button is still held down: the slider follows the pointer before the song is
  // moved. The middle of the line is 9, so this rests on a song of about 18 seconds.
  await expect(clock(page)).toHaveAttribute('aria-valuenow', '9');
  await page.mouse.up();
  // The song plays on after the release, so the clock may have gone past 0:09 by the time it is
  // read; 0:10 to 0:19 are accepted as well.
  await expect(player.getByText(/^0:(09|1\d)$/)).toBeVisible();

  await page.mouse.move(x, y);
  await page.mouse.down();
  // Letting go 30 pixels beyond the right end counts as the end of the song, so the next one
  // begins at 0:00.
  await page.mouse.move(line.x + line.width + 30, y, { steps: 4 });
  await page.mouse.up();
  await expect(player.getByRole('heading')).toHaveText('Sinus & Sauna');
  await expect(player.getByText('0:00', { exact: true })).toBeVisible();
  await expect.poll(() => heard(page)).toBe('sinus-sauna');
});

test('on a low phone that writes large, the full player’s picture makes room for its controls', async ({
  open,
}) => {
  const page = await open({ as: BRANDON, screen: { width: 360, height: 640 }, textScale: 1.3 });
  await play(page, 'Koldt vand');
  await bar(page).click();
  const player = page.getByRole('dialog', { name: 'Music player' });
  await expect(player.getByRole('heading')).toBeVisible();
  const boxOf = async (name: string | RegExp) => {
    const box = await player.getByRole('button', { name, exact: true }).boundingBox();
    return { top: box?.y ?? 0, bottom: (box?.y ?? 0) + (box?.height ?? 0) };
  };
  // Positions grow downwards: "Pause" has to end above the place where "Like" begins, and "Like"
  // above the lower edge of the screen at 640. Overlapping or pushed-out controls break one of the
  // two.
  expect((await boxOf('Pause')).bottom).toBeLessThan((await boxOf(/^Like/)).top);
  expect((await boxOf(/^Like/)).bottom).toBeLessThan(640);
});

test('the song that was pressed last is heard; what fails changes nothing', async ({ open, backend }) => {
  test.slow();
  const page = await open({ as: BRANDON });
  await listen(page);
  // Three seconds leave room for the second press while the list for the first is still on its
  // way.
  await backend.fault({ operation: 'GetPlaySongLists', delayMs: 3000 });
  const late = page.waitForResponse(
    async (answer) => answer.request().postData()?.includes('GetPlaySongLists') === true,
  );
  await play(page, 'Koldt vand');
  await play(page, 'Halvvejs til Nyborg');
  await expect(bar(page)).toContainText('Halvvejs til Nyborg');
  await late;
  await expect.poll(() => heard(page)).toBe('halvvejs-til-nyborg');
  // On a busy machine, the search for the next card takes longer than the song.
  await page.evaluate(() => {
    (window as unknown as { heard: HTMLAudioElement }).heard.playbackRate = 0.1;
  });

  await backend.fault({ operation: 'GetPlaySongLists', error: 'Not now' });
  await play(page, 'Havblik');
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Failed to load playlist');
  await alert.getByRole('button').click();
  await expect(bar(page)).toContainText('Halvvejs til Nyborg');
  // The failed press must neither stop the song before it nor replace it, in the bar or in the
  // element.
  expect(await heard(page)).toBe('halvvejs-til-nyborg');
});

test('a song whose address is refused gets another one; without any, the music gives up', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON });
  await listen(page);
  await backend.fault({ operation: 'Stream', status: 403 });
  await play(page, 'Koldt vand');
  await expect.poll(() => heard(page)).toBe('koldt-vand');
  await expect(page.getByRole('alertdialog')).toBeHidden();

  const next = await playButton(page, 'Halvvejs til Nyborg');
  // Set after the card has been found, so that the refusals are there for the press itself. Twenty
  // are meant to outlast the app's own attempts at a new address.
  await backend.fault({ operation: 'Stream', status: 403, times: 20 });
  await next.click();
  await expect(page.getByRole('alertdialog')).toContainText('Failed to play audio');
});

test('a song whose turn comes without a connection plays once there is one', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await listen(page);
  await play(page, 'Koldt vand');
  await expect.poll(() => heard(page)).toBe('koldt-vand');
  // The function is turned into its source text and called inside the page, so it can use its
  // parameter and the page's globals but no variable of the test around it.
  const ask = (question: (audio: HTMLAudioElement) => unknown) =>
    page.evaluate(`(${question})(window.heard)`);
  await page.context().setOffline(true);
  // Sends the event by hand instead of waiting for the song to run out; what the app does at the
  // end of a song then happens while the page is offline.
  await ask((audio) => audio.dispatchEvent(new Event('ended')));
  await expect(bar(page)).toContainText('Sinus & Sauna');
  // Waits until loading has really failed. If the connection came back sooner, the song might
  // simply load and the recovery would go untested.
  await expect.poll(() => ask((audio) => audio.error !== null)).toBe(true);
  // Although the element has an error, the player still counts as playing, which is why the song
  // may start without another press.
  await expect(button(page, 'Pause')).toBeVisible();
  await page.context().setOffline(false);
  // The time has to have moved: an element that isn't paused may still be waiting for data.
  await expect.poll(() => ask((audio) => audio.currentTime > 0 && !audio.paused)).toBe(true);
  expect(await heard(page)).toBe('sinus-sauna');
});

test('a song that has been closed since is offered, and no other one plays', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await listen(page);
  // Found before the artist closes the song, so the card on the page still comes from the time
  // when it was open to everybody.
  const song = await playButton(page, 'Halvvejs til Nyborg');
  await backend.ask('rasmus@artist.test', UPDATE_SONG_MUTATION, {
    songId: seedId('rasmuselgaard song Halvvejs til Nyborg 0'),
    input: { profileId: profileId('rasmuselgaard'), isExclusive: true },
  });
  await song.click();
  const question = page.getByRole('dialog', { name: 'Subscribe to unlock' });
  await question.getByRole('button', { name: 'Subscribe' }).click();
  await expect(page).toHaveURL(/artist-subscription/);
  await expect(question).toBeHidden();
  expect(await heard(page)).toBeNull();
});

test('media keys, the notification and the end of a session all reach the music', async ({ open }) => {
  const page = await open({ as: BRANDON });
  // Has to run before the app registers its handlers, since one set earlier would not be kept.
  // Each handler is stored on window under a name such as "press pause" and still passed on to the
  // browser. The bind is needed because the browser's method refuses to run without its own
  // object.
  await page.evaluate(() => {
    const { mediaSession } = navigator;
    const setHandler = mediaSession.setActionHandler.bind(mediaSession);
    mediaSession.setActionHandler = (action, handler) => {
      Object.assign(window, { [`press ${action}`]: handler });
      setHandler(action, handler);
    };
  });
  // Calls the stored handler as a media key would. If none is stored, nothing happens, and the
  // check that follows the press fails.
  const pressKey = (action: MediaSessionAction) =>
    page.evaluate(
      (name) => (window as unknown as Record<string, (details: object) => void>)[name]?.({}),
      `press ${action}`,
    );
  await listen(page);
  await play(page, 'Koldt vand');
  await expect(button(page, 'Pause')).toBeVisible();
  await pressKey('pause');
  await expect(button(page, 'Play')).toBeVisible();
  await pressKey('nexttrack');
  await expect(bar(page)).toContainText('Sinus & Sauna');
  await expect(button(page, 'Pause')).toBeVisible();

  await page.evaluate(() => {
    history.pushState(null, '', '/notification.click');
    // pushState changes the address without telling anybody, so the event is sent by hand for the
    // app to notice it.
    dispatchEvent(new PopStateEvent('popstate', { state: null }));
  });
  const player = page.getByRole('dialog', { name: 'Music player' });
  await expect(player.getByRole('heading')).toHaveText('Sinus & Sauna');
  await button(page, 'Close player').click();

  await bottomTab(page, 'Profile').click();
  await button(page, 'Sign out').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Sign out' }).click();
  await expect(page).toHaveURL(/\/$/);
  await expect.poll(() => heard(page)).toBeNull();
});

test('a swipe to the side ends the music', async ({ open }) => {
  const page = await open({ as: BRANDON });
  await listen(page);
  await play(page, 'Koldt vand');
  const place = await bar(page).boundingBox();
  if (!place) throw new Error('There is no bar');
  const y = place.y + place.height / 2;
  await page.mouse.move(place.x + 20, y);
  await page.mouse.down();
  // A drag of 200 pixels to the right, in eight steps, so that the bar sees a movement and not a
  // single jump.
  await page.mouse.move(place.x + 220, y, { steps: 8 });
  await page.mouse.up();
  await expect(bar(page)).toBeHidden();
  await expect.poll(() => heard(page)).toBeNull();
});

test('an artist deletes the song that was meant, not the next one; a half-written comment stays', async ({
  open,
}) => {
  const page = await open({ as: 'maren@artist.test' });
  await listen(page);
  await play(page, 'Fyrtårn');
  await bar(page).click();
  const player = page.getByRole('dialog', { name: 'Music player' });
  await button(page, 'More options').click();
  await button(page, 'Delete').click();
  const question = page.getByText('Delete song?');
  await expect(question).toBeVisible();
  await page.evaluate(() => {
    const { heard } = window as unknown as { heard: HTMLAudioElement };
    // A tenth of a second before the end, the song runs out by itself while the question is still
    // open.
    heard.currentTime = heard.duration - 0.1;
  });
  await expect(player.getByRole('heading', { name: 'Sidste færge hjem' })).toBeVisible();
  // The question goes away with the song it was about; if it stayed, a press on "Delete" could hit
  // the song that has moved up.
  await expect(question).toBeHidden();

  await button(page, /^Comments/).click();
  const field = page.getByPlaceholder('Add a comment');
  await field.fill('We hum in the second');
  await page.evaluate(() => {
    const { heard } = window as unknown as { heard: HTMLAudioElement };
    heard.currentTime = heard.duration - 0.1;
  });
  // The open comments may hide the player from the accessibility tree, so hidden headings have to
  // be included in the search.
  await expect(player.getByRole('heading', { name: 'Fyrtårn (demo)', includeHidden: true })).toBeVisible();
  await expect(field).toHaveValue('We hum in the second');
  await page.keyboard.press('Escape');

  await button(page, 'More options').click();
  await button(page, 'Delete').click();
  // This time the question is answered at once, and the deleted song takes the player, the bar and
  // the sound with it.
  await page.getByRole('dialog', { name: 'Delete song?' }).getByRole('button', { name: 'Delete' }).click();
  await expect(player).toBeHidden();
  await expect(bar(page)).toBeHidden();
  await expect.poll(() => heard(page)).toBeNull();
  await expect(page.getByText('Fyrtårn (demo)')).toBeHidden();
});
