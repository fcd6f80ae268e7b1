import type { Page } from '@playwright/test';
import { seedId } from '../backend/seed/seedId';
import { button, chooseFiles, expect, pressUntil, test } from './app';

const FILES = 'backend/media/files/';
const PHOTO = `${FILES}uploads/images/photos/cabin.jpg`;
const FAN = 'brandon@fan.test';
const ALL_KINDS = seedId('rasmuselgaard competition Your rehearsal room 0');
const ENDED = seedId('marenskov competition Draw the ferry 0');
const EXCLUSIVE = seedId('amaradelorme competition Dance on your stairs 0');

const claps = (page: Page) => page.getByRole('button', { name: /clap$/ });
const detailsOf = (id: string) => `/competition-detail?competitionId=${id}`;

test('an entry that is refused is still there to be posted; its owner can delete it', async ({
  open,
  backend,
}) => {
  const page = await open({ as: FAN, path: detailsOf(ALL_KINDS) });
  await button(page, 'Participate').click();
  await chooseFiles(button(page, 'Photo'), PHOTO);
  await backend.fault({ operation: 'Upload', status: 500 });
  await button(page, 'Post').click();
  await expect(page.getByText("Couldn't submit your entry. Please try again.")).toBeVisible();
  await button(page, 'OK').click();
  await backend.fault({ operation: 'CreateEntry', refuse: 'Not today.' });
  await pressUntil(button(page, 'Post'), page.getByText('Not today.'));
  await button(page, 'OK').click();
  await pressUntil(button(page, 'Post'), page.getByText('Entry submitted'));
  await button(page, 'OK').click();
  await expect(page.getByText('+7 Entries')).toBeVisible();

  await button(page, 'See all entries').click();
  await button(page, 'Brandon Kjær').click();
  await button(page, 'Options').last().click();
  await button(page, 'Delete entry').click();
  await button(page, 'Delete permanently').click();
  await button(page, 'Close').click();
  await expect(page.getByText('6 entries', { exact: true })).toBeVisible();
  await expect(button(page, 'Brandon Kjær')).toHaveCount(0);
  await button(page, 'Go back').last().click();
  await expect(page.getByText('+6 Entries')).toBeVisible();
});

test('two quick claps end as the last one wanted; a failed list is loaded by a press', async ({
  open,
  backend,
}) => {
  await backend.fault({ operation: 'GetCompetitionEntries', status: 500 });
  const page = await open({ as: FAN, path: `/competition-entries?competitionId=${ALL_KINDS}` });
  await page.getByText("Couldn't load entries. Tap to retry.").click();
  const first = claps(page).first();
  const before = await first.getAttribute('aria-label');
  await backend.fault({ operation: 'ToggleEntryClap', delayMs: 1000 });
  await first.click();
  await expect(first).not.toHaveAttribute('aria-label', before ?? '');
  await first.click();
  await expect
    .poll(
      async () =>
        (await backend.requests()).filter(({ operation }) => operation === 'ToggleEntryClap').length,
    )
    .toBe(2);
  await page.reload();
  await expect(first).toHaveAttribute('aria-label', before ?? '');
});

test('after the end the winner stands by itself; an exclusive competition leads to the subscription', async ({
  open,
  backend,
}) => {
  const page = await open({ as: FAN, path: detailsOf(ENDED) });
  await button(page, 'Reveal Winner').click();
  const winner = await page
    .getByTestId('competition-winner')
    .getByRole('button')
    .first()
    .getAttribute('aria-label');
  await expect(button(page, winner ?? '')).toHaveCount(1);
  await claps(page).first().click();
  await expect(page.getByText('Competition ended')).toBeVisible();

  await backend.fault({ operation: 'GetCompetitionWinner', error: 'This competition has no winner.' });
  await page.reload();
  await expect(page.getByText('14 entries')).toBeVisible();
  await expect(page.getByTestId('competition-winner')).toBeHidden();

  const other = await open({ as: FAN, path: detailsOf(EXCLUSIVE) });
  await expect(button(other, 'Participate')).toHaveCount(0);
  await button(other, 'Subscribe to unlock').click();
  await expect(other.getByText(/Amara Delorme/).first()).toBeVisible();
});

test('an artist starts a competition, and changes it', async ({ open }) => {
  test.slow(); // It is two uploads, and two crops of a large picture.
  const page = await open({ as: 'maren@artist.test', path: '/feed?activeTab=profile' });
  const goOn = () => button(page, 'Continue').last().click();
  /** A press right after another one counts for nothing, and one too many would send the form off. */
  const leaveStep = (step: number) =>
    expect(async () => {
      const here = page.getByText(`Step ${step} of 3`);
      if (await here.isVisible()) await goOn();
      await expect(here).toBeHidden({ timeout: 500 });
    }).toPass();
  const upload = button(page, 'Upload image or video file from library');
  await button(page, 'Create content').click();
  await button(page, 'Competition').click();
  await goOn();
  await expect(page.getByText('Fill all required fields')).toBeVisible();
  for (const field of ['Title', 'Short info', 'Description']) {
    await page.getByLabel(field, { exact: true }).fill(`Hum the ferry: ${field}`);
  }
  await leaveStep(1);
  for (const day of ['Start date', 'End date']) {
    await button(page, day).click();
    await page.getByLabel('Calendar').getByText(String(new Date().getDate()), { exact: true }).click();
  }
  await button(page, 'Audio').click();
  await leaveStep(2);
  await chooseFiles(upload, PHOTO);
  await button(page, 'Apply Crop').click();
  await expect(page.getByText('Crop for feed')).toBeVisible();
  await button(page, 'Apply Crop').click();
  await leaveStep(3);
  await expect(page.getByText('Competition uploaded')).toBeVisible({ timeout: 15_000 });

  await page.getByRole('tab', { name: /^Competitions/ }).click();
  await button(page, /^Hum the ferry: Title/).click();
  await button(page, 'Options').click();
  await button(page, 'Edit').click();
  await page.getByLabel('Title', { exact: true }).fill('Whistle the ferry');
  await leaveStep(1);
  await leaveStep(2);
  await button(page, 'Remove file').click();
  await chooseFiles(upload, `${FILES}media/videos/night-crossing.mp4`);
  await expect(button(page, 'Remove file')).toBeVisible();
  await leaveStep(3);
  await expect(button(page, /^Whistle the ferry/)).toBeVisible({ timeout: 15_000 });
});
