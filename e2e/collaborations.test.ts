import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { UPDATE_PITCH_MUTATION } from '../src/features/marketplace/pitches/documents';
import { alertsIn, allowAlerts, pressAlert } from './alerts';
import { button, chooseFiles, expect, pressUntil, pressUntilGone, takesPresses, test } from './app';
import { type Backend, countRequests } from './backend';

const BRAND = 'kystlinje@brand.test';
/** The one with the synths, who has applied to nothing yet. */
const JUNO = 'juno@artist.test';
const MAREN = 'maren@artist.test';
const PICTURES = ['notebook', 'lighthouse'].map(
  (name) => `backend/media/files/uploads/images/photos/${name}.jpg`,
);

const SONGS = seedId('pitch Songs for slow mornings');
const CONCERT = seedId('pitch Concert on the quay');
const pathOf = (pitchId: string) => `/pitch-details?pitchId=${pitchId}`;
const applicationPath = (username: string, pitchId = SONGS) =>
  `/application-details?applicationId=${seedId(`application ${username} ${pitchId}`)}`;

const text = (page: Page, words: string | RegExp) => page.getByText(words, { exact: true });
const dialog = (page: Page, name: string) => page.getByRole('dialog', { name, exact: true });

test('an artist applies: nothing that was written is lost on the way', async ({ open, backend }) => {
  test.slow();
  const page = await open({ as: JUNO, path: pathOf(SONGS) });
  await expect(text(page, 'Kystlinje Kaffe')).toBeVisible();
  await expect(text(page, '4500 dkk')).toBeVisible();
  await backend.fault({ operation: 'GetPitchQuestions', error: 'No.', times: 4 });
  await button(page, 'Apply now').click();
  await button(page, 'Try again').click({ timeout: 20_000 });
  await expect(page.getByRole('textbox')).toHaveCount(2);

  // What is missing is told above the button, which is needed next.
  const send = button(page, 'Send pitch');
  await expect(async () => {
    await send.click({ timeout: 1000 });
    const notice = await text(page, 'Fill all required fields').boundingBox({ timeout: 1000 });
    expect(notice?.y).toBeLessThan((await send.boundingBox())?.y ?? 0);
  }).toPass();
  await page.getByRole('textbox').first().fill('The one without drums.');
  await button(page, 'Add images').click();
  await chooseFiles(button(page, 'Choose from library'), PICTURES);
  await expect(button(page, 'Remove image')).toHaveCount(2);

  // The window that asked for the pictures takes the key until it has gone.
  await expect(async () => {
    await page.keyboard.press('Escape');
    await expect(dialog(page, 'Discard submission?')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await button(page, 'Keep editing').click();
  await expect(dialog(page, 'Discard submission?')).toBeHidden();
  // The tabs lead away, too.
  await page.getByRole('tab', { name: 'Explore' }).click();
  await pressUntilGone(button(page, 'Keep editing'));

  await backend.fault({ operation: 'Upload', status: 500 });
  await button(page, 'Send pitch').click();
  const failure = text(page, 'Failed to upload image. Please try again.');
  await expect(failure).toBeVisible();
  await expect(page.getByRole('textbox').first()).toHaveValue('The one without drums.');
  await expect(button(page, 'Remove image')).toHaveCount(2);
  // A press right after another one doesn't count.
  await expect(async () => {
    await button(page, 'Send pitch').click();
    await expect(failure).toBeHidden({ timeout: 200 });
  }).toPass();
  await dialog(page, 'Pitch submitted').getByRole('button').click();

  await expect(text(page, 'Submitted')).toBeVisible();
  await expect(page.getByText(/^Applied: /)).toBeVisible();
  await expect(button(page, 'Apply now')).toBeHidden();
});

test('a brand and an artist come together, and both see the same at every step', async ({
  open,
  backend,
}) => {
  test.slow();
  const brand = await open({ as: BRAND, path: applicationPath('tidevandtrio') });
  await backend.fault({ operation: 'ShortlistApplication', refuse: 'The shortlist is full.' });
  await button(brand, 'Shortlist').click();
  await button(brand, 'Shortlist artist').click();
  await expect(text(brand, 'The shortlist is full.')).toBeVisible();
  await expect(text(brand, 'Submitted')).toBeVisible();
  await expect(button(brand, 'Shortlist artist')).toBeHidden();
  await button(brand, 'Shortlist').click();
  await button(brand, 'Shortlist artist').click();
  await expect(text(brand, 'Shortlisted')).toBeVisible();

  await button(brand, 'Send invitation').click();
  await brand.getByRole('radio', { name: '48 hours' }).click();
  await button(brand, 'Continue').click();
  const question = dialog(brand, 'Send collaboration invitation?');
  await expect(question).toContainText('They will have 48 hours');
  await backend.fault({ operation: 'SendInvitation', delayMs: 1500 });
  await question.getByRole('button', { name: 'Send invitation' }).click();
  await expect(question.locator('[aria-busy=true]')).toBeVisible();
  await brand.keyboard.press('Escape');
  await question.getByRole('button', { name: 'Cancel' }).click({ force: true });
  await expect(question).toBeVisible();
  await dialog(brand, 'Invitation sent').getByRole('button', { name: 'Close' }).click();
  await expect(button(brand, 'Waiting for response')).toBeDisabled();
  await expect(brand.getByText(/^1d 23h/)).toBeVisible();

  const { id: userId } = (await backend.session(BRAND)).user;
  const news = { userId, isActive: true, type: 'system', contentType: 'SYSTEM', message: 'Hello' };
  await backend.writeDocument('notifications/hello', { ...news, createdAt: { time: 'now' } });
  await allowAlerts(brand);
  const artist = await open({ as: 'tidevand@artist.test', path: pathOf(SONGS) });
  await expect(text(artist, 'Collaboration invitation')).toBeVisible();
  await backend.fault({ operation: 'RespondToInvitation', refuse: 'Not now.' });
  await button(artist, 'Accept invitation').click();
  await button(artist, 'Confirm').click();
  await expect(text(artist, 'Not now.')).toBeVisible();
  await expect(button(artist, 'Confirm')).toBeHidden();
  await backend.fault({ operation: 'RespondToInvitation', drop: 'answer' });
  await button(artist, 'Accept invitation').click();
  await button(artist, 'Confirm').click();
  await dialog(artist, 'Collaboration confirmed').getByRole('button', { name: 'Close' }).click();
  await expect(text(artist, 'Confirmed')).toBeVisible();
  await expect(text(artist, 'Collaboration invitation')).toBeHidden();

  // Its page is on show already.
  await expect.poll(() => alertsIn(brand)).toHaveLength(1);
  await pressAlert(brand);
  await button(brand, 'Mark as completed').click();
  await expect(text(brand, 'Completed')).toBeVisible();
  await expect(button(brand, 'Message artist')).toBeHidden();
});

test('whoever agrees has seen the offer, and the questions, as they are', async ({ open, backend }) => {
  const change = (pitchId: string, changes: object) =>
    backend.ask(BRAND, UPDATE_PITCH_MUTATION, {
      input: { pitchId, title: 'Changed', category: 'Music', description: '', ...changes },
    });
  const maren = await open({ as: MAREN, path: pathOf(CONCERT) });
  await expect(text(maren, '12000 dkk')).toBeVisible();
  await change(CONCERT, { honorariumAmount: 1200 });
  await button(maren, 'Accept invitation').click();
  await button(maren, 'Confirm').click();
  await expect(maren.getByText(/^The offer is now: 1200 dkk, deadline \d/)).toBeVisible();
  await expect(text(maren, '1200 dkk')).toBeVisible();
  expect(await countRequests(backend, 'RespondToInvitation')).toBe(0);
  await pressUntil(button(maren, 'Accept invitation'), button(maren, 'Confirm'));
  await button(maren, 'Confirm').click();
  await expect(dialog(maren, 'Collaboration confirmed')).toBeVisible();

  const juno = await open({ as: JUNO, path: `/submit-pitch?pitchId=${SONGS}` });
  const answer = juno.getByRole('textbox').first();
  await answer.fill('With pleasure.');
  await change(SONGS, { questions: [{ question: 'Would you play for free?', required: true }] });
  await button(juno, 'Send pitch').click();
  await expect(juno.getByText(/^The questions have changed/)).toBeVisible();
  await expect(text(juno, 'Would you play for free? *')).toBeVisible();
  await expect(answer).toHaveValue('With pleasure.');
  expect(await countRequests(backend, 'ApplyToPitch')).toBe(0);
});

test('a pitch that was closed takes nothing more, and no other one is called so', async ({
  open,
  backend,
}) => {
  const brand = await open({ as: BRAND, path: '/feed?activeTab=marketplace' });
  await text(brand, 'My pitches').click();
  await text(brand, 'Songs for slow mornings').click();
  await backend.fault({ operation: 'ClosePitch', delayMs: 2000 });
  await button(brand, 'Close applications').click();
  await button(brand, 'Go back').click();
  await text(brand, 'Concert on the quay').click();
  await expect(text(brand, 'Active').last()).toBeVisible();
  // The list has heard of it.
  await expect(text(brand, 'Songs for slow mornings')).toHaveCount(0);
  await expect(text(brand, 'Active').last()).toBeVisible();
  await expect(text(brand, 'Closed')).toHaveCount(0);

  const juno = await open({ as: JUNO, path: pathOf(SONGS) });
  await expect(text(juno, 'Closed')).toBeVisible();
  await expect(button(juno, 'Apply now')).toBeHidden();
});

/** What has been done shows at once: no list has to come for it. */
test.describe('while all lists are late', () => {
  const LISTS = [
    'GetPitchApplicationDetails',
    'GetPitchApplications',
    'GetArtistApplications',
    'GetOpenPitches',
  ];
  const holdBack = (backend: Backend) =>
    Promise.all(LISTS.map((operation) => backend.fault({ operation, delayMs: 30_000, times: 60 })));

  test('a brand rejects an application', async ({ open, backend }) => {
    const page = await open({ as: BRAND, path: applicationPath('tidevandtrio') });
    await expect(text(page, 'Submitted')).toBeVisible();
    await holdBack(backend);
    await button(page, 'Reject').click();
    await button(page, 'Reject application').click();
    await pressUntilGone(dialog(page, 'Application rejected').getByRole('button', { name: 'Close' }));
    await expect(text(page, 'Rejected')).toBeVisible();
    await expect(button(page, 'Shortlist')).toBeHidden();
  });

  test('an artist accepts an invitation', async ({ open, backend }) => {
    const page = await open({ as: MAREN, path: pathOf(CONCERT) });
    await expect(button(page, 'Accept invitation')).toBeVisible();
    await holdBack(backend);
    await button(page, 'Accept invitation').click();
    await button(page, 'Confirm').click();
    await pressUntilGone(dialog(page, 'Collaboration confirmed').getByRole('button', { name: 'Close' }));
    await expect(text(page, 'Confirmed')).toBeVisible();
    await expect(button(page, 'Accept invitation')).toBeHidden();
  });

  test('an artist applies to a pitch', async ({ open, backend }) => {
    const page = await open({ as: JUNO, path: pathOf(SONGS) });
    await button(page, 'Apply now').click();
    await page.getByRole('textbox').first().fill('The one without drums.');
    await holdBack(backend);
    await button(page, 'Send pitch').click();
    await pressUntilGone(dialog(page, 'Pitch submitted').getByRole('button'));
    await expect(text(page, 'Submitted')).toBeVisible();
    await expect(button(page, 'Apply now')).toBeHidden();
  });
});

test('news of one’s other artist leads over to that one', async ({ open }) => {
  const applicationId = seedId(`application stormelg ${SONGS}`);
  const rasmus = await open({
    as: 'rasmus@artist.test',
    path: `${pathOf(SONGS)}&applicationId=${applicationId}`,
  });
  await expect(text(rasmus, 'Submitted')).toBeVisible();
  await button(rasmus, 'Switch to Stormelg').click();
  await expect(text(rasmus, 'Rejected')).toBeVisible();
  await expect(button(rasmus, 'Switch to Stormelg')).toBeHidden();
});

test('whoever lets an invitation expire holds up nothing', async ({ open }) => {
  test.slow();
  const amara = await open({ as: 'amara@artist.test', path: pathOf(CONCERT) });
  await expect(text(amara, 'Invitation expired')).toBeVisible();
  await expect(button(amara, 'Accept invitation')).toBeHidden();

  const brand = await open({ as: BRAND, path: pathOf(CONCERT) });
  await expect(button(brand, 'Waiting for response')).toBeVisible();
  const maren = await open({ as: MAREN, path: pathOf(CONCERT) });
  await button(maren, 'Decline').click();
  await dialog(maren, 'Decline this offer?').getByRole('button', { name: 'Decline' }).click();
  await expect(dialog(maren, 'Offer declined')).toBeVisible();

  await brand.reload();
  await expect(button(brand, 'Mark as completed')).toBeVisible();
  await button(brand, 'Start conversation').click();
  await expect(brand).toHaveURL(new RegExp(`direct-message.*${profileId('tidevandtrio')}`));
});

test('the pictures of an application can be looked at closely', async ({ open }) => {
  const page = await open({ as: BRAND, path: applicationPath('marenskov') });
  await button(page, 'View 3 more attachments').click();
  const pages = page.getByTestId('zoomable-pages');
  const place = () => pages.evaluate((element) => Math.round(element.scrollLeft / element.clientWidth));
  await expect.poll(place).toBe(2);

  const width = () =>
    page
      .getByTestId('zoomable-picture')
      .nth(1)
      .evaluate((element) => element.getBoundingClientRect().width);
  const whole = await width();
  await takesPresses(page);
  await page.mouse.dblclick(195, 400);
  await expect.poll(width).toBeCloseTo(whole * 2.5, 0);
  await page.mouse.wheel(390, 0);
  await expect.poll(place).toBe(2);
  await page.mouse.dblclick(195, 400);
  await expect.poll(width).toBeCloseTo(whole, 0);
  await page.mouse.wheel(390, 0);
  await expect.poll(place).toBe(3);
  await button(page, 'Close').click();
  await expect(pages).toBeHidden();
});

test('a brand changes its pitch, closes it, and deletes it', async ({ open, backend }) => {
  test.slow();
  const page = await open({ as: BRAND, path: pathOf(SONGS) });
  const edit = async () => {
    await button(page, 'More options').click();
    await button(page, 'Edit').click();
  };
  await backend.fault({ operation: 'GetPitchQuestions', delayMs: 1500 });
  await edit();
  await expect(button(page, 'More options')).toHaveAttribute('aria-busy', 'true');
  const title = page.getByLabel('Campaign title');
  await title.fill('Songs for late mornings');
  await button(page, 'Delete question').last().click();
  await button(page, 'Save changes').click();
  await dialog(page, 'Pitch updated').getByRole('button', { name: 'Close' }).click();
  await expect(title).toBeHidden();
  await expect(text(page, 'Songs for late mornings')).toBeVisible();
  await edit();
  await expect(page.getByLabel('Question 1', { exact: true })).toBeVisible();
  await expect(page.getByLabel('Question 2', { exact: true })).toBeHidden();
  await button(page, 'Close').click();
  await expect(title).toBeHidden();

  await button(page, 'Close applications').click();
  await expect(text(page, 'Closed')).toBeVisible();
  const artist = await open({ as: JUNO, path: `${pathOf(SONGS)}&hideApply=1` });
  await expect(text(artist, 'Songs for late mornings')).toBeVisible();
  await button(artist, 'More options').click();
  await expect(button(artist, 'Share')).toBeVisible();
  await expect(button(artist, 'Delete')).toBeHidden();

  await backend.fault({ operation: 'DeletePitch', refuse: 'Somebody is reading it.' });
  const remove = async () => {
    await button(page, 'More options').click();
    await button(page, 'Delete').click();
    await button(page, 'Delete pitch').click();
  };
  await remove();
  await expect(text(page, 'Somebody is reading it.')).toBeVisible();
  await expect(text(page, 'Songs for late mornings')).toBeVisible();
  await remove();
  await dialog(page, 'Pitch deleted').getByRole('button', { name: 'Close' }).click();
  await page.goto(`${backend.url}/feed?activeTab=marketplace`);
  await expect(text(page, 'Concert on the quay')).toBeVisible();
  await expect(text(page, 'Songs for late mornings')).toBeHidden();
});
