import { profileId } from '../backend/seed/accounts';
import { UPDATE_PROFILE_MUTATION } from '../src/features/profiles/documents';
import { button, expect, pressUntil, takesPresses, test, writeMessage } from './app';

// Mostly two people have their phones open.
test.describe.configure({ timeout: 60_000 });

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';

const threadOf = (one: string, other: string) =>
  `/direct-message?id=${[profileId(one), profileId(other)].sort().join('_')}`;
const THREAD = threadOf('brandon', 'marenskov');

test('what a fan reads is seen, and what they write is there at once and arrives live', async ({
  open,
  backend,
}) => {
  const maren = await open({ as: MAREN, path: THREAD });
  await expect(maren.getByText('Sent ✓')).toBeVisible();

  const page = await open({ as: BRANDON, path: '/feed' });
  await expect(page.getByTestId('unread-chats')).toBeVisible();
  await page.getByRole('tab', { name: 'Chats' }).click();
  await page.getByRole('button', { name: /^Maren Skov/ }).click();
  await expect(page.getByText('Bring two cups.').last()).toBeVisible();
  await expect(maren.getByText('Seen ✓✓')).toBeVisible();

  await backend.fault({ operation: 'sendDmMessage', delayMs: 1500 });
  await writeMessage(page, 'On my way');
  await expect(page.getByRole('button', { name: 'On my way' })).toBeVisible();
  await expect(page.getByText(/^(?:Sent ✓|Seen ✓✓)$/)).toBeHidden();
  await expect(maren.getByRole('button', { name: 'On my way' })).toBeVisible();
  await expect(page.getByText('Seen ✓✓')).toBeVisible();
});

test('an artist’s new name stands in the list of chats, too', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await expect(button(page, /Maren Skov/).first()).toBeVisible();
  await backend.ask(MAREN, UPDATE_PROFILE_MUTATION, {
    input: { profileId: profileId('marenskov'), fullName: 'Maren Skovgaard' },
  });
  await expect(button(page, /Maren Skovgaard/).first()).toBeVisible();
});

test('a picture of a message fills the screen and can be made larger', async ({ open }) => {
  const page = await open({ as: BRANDON, path: THREAD });
  await button(page, 'View image').last().click();
  const picture = page.getByTestId('zoomable-picture');
  const width = () => picture.evaluate((element) => element.getBoundingClientRect().width);
  await expect(picture).toBeVisible();
  await takesPresses(page);
  const whole = await width();
  await page.mouse.dblclick(195, 400);
  await expect.poll(width).toBeGreaterThan(whole * 2);
  await button(page, 'Close media').click();
  await expect(picture).toBeHidden();
});

test('a text that fails while the next one is typed stays, and is sent again once', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON, path: THREAD });
  await expect(page.getByText('Bring two cups.')).toBeVisible();
  await backend.fault({ operation: 'sendDmMessage', delayMs: 3000, error: 'The line is busy.' });
  await writeMessage(page, 'First');
  await page.getByLabel('Message input').fill('Second');
  await expect(page.getByText('The line is busy.')).toBeVisible();
  await page.getByRole('button', { name: 'Send again' }).click();
  await expect(page.getByText('Sent ✓')).toBeVisible();
  await expect(page.getByLabel('Message input')).toHaveValue('Second');
  await expect(page.getByText('First', { exact: true })).toHaveCount(1);
});

test('without credits, the text comes back, the bar says why it is closed, and both wait while one looks at prices', async ({
  open,
}) => {
  const page = await open({ as: 'freja@fan.test', path: threadOf('frejalund', 'marenskov') });
  await writeMessage(page, 'Et');
  await expect(page.getByText('Sent ✓')).toBeVisible();
  await page.getByLabel('Message input').fill('To');
  await pressUntil(button(page, 'Send message'), page.getByText("You're out of messages"));
  await page.getByText('Cancel', { exact: true }).click();
  await expect(page.getByLabel('Message input').first()).toHaveValue('To');
  await page.getByRole('button', { name: 'Message input' }).click();
  await expect(page.getByText("You're out of messages")).toBeVisible();
  await page.getByText('Buy', { exact: true }).click();
  await expect(page.getByText('A few words')).toBeVisible();
  await button(page, 'Go back').click();
  await expect(page).toHaveURL(/direct-message/);
  await expect(page.getByLabel('Message input').first()).toHaveValue('To');
});

test("others' conversation leads to one's own", async ({ open }) => {
  const page = await open({ as: 'mikkel@fan.test', path: THREAD });
  await expect(page.getByRole('button', { name: /^Stormelg/ })).toBeVisible();
});
