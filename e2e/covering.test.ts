import { profileId } from '../backend/seed/accounts';
import { CREATE_POST_MUTATION } from '../src/features/catalogue/posts/documents';
import { alertsIn, allowAlerts, pressAlert } from './alerts';
import { button, cardWith, chooseFiles, expect, pressUntil, scrollTo, takesPresses, test } from './app';

// Two people take part in most of them.
test.describe.configure({ timeout: 60_000 });

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';
const THREAD = `/direct-message?id=${[profileId('brandon'), profileId('marenskov')].sort().join('_')}`;
const SOUND = 'backend/media/files/media/songs/koldt-vand.m4a';

const DAY_MS = 86_400_000;

test('a post that is being edited waits under what an alert has opened', async ({ open, backend }) => {
  const maren = await open({ as: MAREN, path: '/feed' });
  await allowAlerts(maren);
  await maren.getByRole('radio', { name: 'Discover' }).click();
  const menu = cardWith(maren, maren.getByText('Three pages from the album’s notebook')).getByRole('button', {
    name: 'Post options for Maren Skov',
  });
  await scrollTo(maren, menu);
  await menu.click();
  await button(maren, 'Edit').click();
  const form = maren.getByRole('dialog');
  const text = form.getByRole('textbox').first();
  await expect(text).toHaveValue(/Three pages/);
  await text.fill('Four pages from the notebook');

  const brandon = await open({ as: BRANDON, path: '/feed' });
  await brandon.getByRole('button', { name: 'Like post by Maren Skov' }).first().click();
  await expect.poll(() => alertsIn(maren)).toHaveLength(1);
  await pressAlert(maren);
  await expect(maren).toHaveURL(/artist-posts/);
  await expect(form).toHaveCount(0);

  await maren.goBack();
  await expect(text).toHaveValue('Four pages from the notebook');
  await button(maren, 'Save changes').click();
  await expect(form).toHaveCount(0);
  await expect
    .poll(async () => (await backend.requests()).filter(({ operation }) => operation === 'UpdatePost').length)
    .toBe(1);
});

test('an entry waits under what an alert has opened, and past the end of its competition', async ({
  open,
}) => {
  const maren = await open({ as: MAREN, path: THREAD });
  const page = await open({ as: BRANDON, path: '/feed' });
  await allowAlerts(page);
  const details = cardWith(page, page.getByText('Be the twentieth voice')).getByRole('button', {
    name: /See details/,
  });
  await scrollTo(page, details);
  await details.click();
  await button(page, 'Participate').click();
  await button(page, 'Audio').click();
  await chooseFiles(button(page, 'Upload audio file from library'), SOUND);
  await expect(button(page, 'Post')).toBeVisible();

  await maren.getByLabel('Message input').fill('Are you there?');
  await button(maren, 'Send message').click();
  await expect.poll(() => alertsIn(page)).toHaveLength(1);
  await pressAlert(page);
  await expect(page.getByLabel('Message input')).toBeVisible();
  await expect(button(page, 'Post')).toHaveCount(0);
  await page.goBack();

  // By this phone's clock, the competition is over now.
  await expect(button(page, 'Post')).toBeVisible();
  await page.clock.setFixedTime(Date.now() + 3 * DAY_MS);
  await button(page, 'Post').click();
  await expect(page.getByText('Entry submitted')).toBeVisible();
  await button(page, 'OK').click();
  await expect(button(page, 'Reveal Winner')).toBeVisible();
});

test('a new pledge takes no artist whom alerts have opened meanwhile', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=profile' });
  await allowAlerts(page);
  await button(page, 'Create').click();
  const choice = button(page, 'Select an artist');
  await expect(choice).toBeVisible();

  const input = { profileId: profileId('marenskov'), text: 'For you only', isExclusive: true };
  for (const _ of ['opens her page', 'leaves it on show']) {
    await backend.ask(MAREN, CREATE_POST_MUTATION, { input });
    await expect.poll(() => alertsIn(page)).toHaveLength(1);
    await pressAlert(page);
    await expect(page).toHaveURL(/artist-profile/);
  }
  await page.goBack();
  await expect(choice).toBeVisible();
});

test('the full player waits under what an alert opens, with half a comment', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: `/artist-profile?profileId=${profileId('junobrask')}` });
  await allowAlerts(page);
  await page.getByRole('tab', { name: 'Songs' }).click();
  await page.getByRole('button', { name: /^Play/ }).first().click();
  const player = page.getByRole('dialog', { name: 'Music player' });
  const openPlayer = () => pressUntil(button(page, /^Open music player/), player);
  const comment = page.getByRole('textbox', { name: 'Add a comment...' });
  const maren = page.getByRole('heading', { name: 'Maren Skov' });
  const input = { profileId: profileId('marenskov'), text: 'For you only', isExclusive: true };
  const followAlert = async () => {
    await backend.ask(MAREN, CREATE_POST_MUTATION, { input });
    await expect.poll(() => alertsIn(page)).toHaveLength(1);
    await pressAlert(page);
    await expect(player).toBeHidden();
    await expect(maren).toBeVisible();
  };

  await openPlayer();
  await button(page, /^Comments/).click();
  await comment.fill('So warm');
  await followAlert();
  await page.goBack();
  await expect(comment).toHaveValue('So warm');
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(player).toBeHidden();

  // What is opened is already there, below the player.
  await followAlert();
  await openPlayer();
  await followAlert();
  await page.goBack();
  await expect(player).toBeVisible();
  await followAlert();

  // It comes back with its own tab only.
  await page.getByRole('tab', { name: 'Feed' }).click();
  await openPlayer();
  await followAlert();
  await page.getByRole('tab', { name: 'Explore' }).click();
  await expect(page.getByRole('heading', { name: 'Explore' })).toBeVisible();
  await expect(player).toBeHidden();
});

test('comments stay as they were under the screens that were opened from them', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed' });
  await button(page, /^Comment on post by Maren Skov, 4/).click();
  const field = page.getByRole('textbox', { name: 'Add a comment...' });
  await field.fill('So warm');
  await page
    .getByRole('button', { name: /^frejalund/ })
    .first()
    .click();
  const following = page.getByRole('button', { name: /Following$/ });
  await following.click();

  // What stays open below hides no player.
  await page
    .getByRole('button', { name: /Tidevand Trio/ })
    .first()
    .click();
  await page.getByRole('tab', { name: 'Songs' }).click();
  await page.getByRole('button', { name: /^Play/ }).first().click();
  const player = button(page, /^Open music player/);
  await expect(player).toBeVisible();
  await page.goBack();
  await expect(player).toBeVisible();

  await page.goBack();
  await expect(following).toBeVisible();
  await expect(player).toBeHidden();
  await page.keyboard.press('Escape');
  await expect(following).toHaveCount(0);
  await expect(field).toHaveValue('So warm');
  await page.keyboard.press('Escape');
  await expect(field).toHaveCount(0);
  await expect(player).toBeVisible();
});

test('the player leaves what stands at the foot of a screen free', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed' });
  await button(page, 'Play Koldt vand by Juno Brask').click();
  const player = button(page, /^Open music player/);
  await expect(player).toBeVisible();
  const top = async () => (await player.boundingBox())?.y ?? 0;
  const foot = async (part: ReturnType<typeof button>) => {
    const box = await part.boundingBox();
    return (box?.y ?? 0) + (box?.height ?? 0);
  };

  await page.getByRole('tab', { name: 'Chats' }).click();
  await button(page, /^Maren Skov/).click();
  await page.getByLabel('Message input').fill('Over the music');
  expect(await foot(button(page, 'Send message'))).toBeLessThan(await top());
  await page.goBack();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await button(page, 'Create').click();
  const create = button(page, 'Create pledge').last();
  await create.scrollIntoViewIfNeeded();
  await page.mouse.move(195, 400);
  await page.mouse.wheel(0, 2000);
  await expect.poll(() => foot(create)).toBeLessThan(await top());
});

/** As quickly as a finger does it that isn't sure. */
async function pressTwice(control: ReturnType<typeof button>) {
  const page = control.page();
  await control.scrollIntoViewIfNeeded();
  await takesPresses(page);
  const box = await control.boundingBox();
  if (!box) throw new Error('There is nothing to press');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.mouse.click(x, y);
  await page.waitForTimeout(150);
  await page.mouse.click(x, y);
}

test('a second press hits nothing that has come under the finger', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: THREAD });
  const microphone = page.evaluate(
    () =>
      new Promise<string>((tell) => {
        navigator.mediaDevices.getUserMedia = async () => {
          tell('asked');
          throw new Error('There is none');
        };
        setTimeout(tell, 3000, 'left alone');
      }),
  );
  await page.getByLabel('Message input').fill('Twice');
  await pressTwice(button(page, 'Send message'));
  await expect(page.getByText('Sent ✓')).toBeVisible();
  expect(await microphone).toBe('left alone');

  await page.goto(`${backend.url}/create-pledge`);
  await pressTwice(button(page, 'Select an artist'));
  await expect(page.getByRole('button', { name: /^Select / }).first()).toBeVisible();
  await expect(page).toHaveURL(/suggested-artists/);

  // The next row takes the place of one that goes.
  await page.goto(`${backend.url}/following`);
  await pressTwice(button(page, /^(Unfollow|Following)/).first());
  const unfollowed = async () =>
    (await backend.requests()).filter(({ operation }) => operation === 'UnfollowArtist').length;
  await expect.poll(unfollowed).toBe(1);
  await takesPresses(page);
  expect(await unfollowed()).toBe(1);

  await page.goto(`${backend.url}${THREAD}`);
  await pressTwice(button(page, 'Options'));
  await expect(page.getByRole('group', { name: 'Options' })).toBeVisible();
  await takesPresses(page);
  await expect(page.getByRole('dialog')).toHaveCount(0);
});
