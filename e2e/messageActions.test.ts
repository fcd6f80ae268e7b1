import type { Locator, Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { bubble, button, expect, pressUntil, test, writeMessage } from './app';
import { countRequests } from './backend';

// Mostly two people have their phones open.
test.describe.configure({ timeout: 60_000 });

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';
const threadOf = (one: string, other: string) =>
  `/direct-message?id=${[profileId(one), profileId(other)].sort().join('_')}`;
const THREAD = threadOf('brandon', 'marenskov');

/** Until its actions are there. */
async function hold(page: Page, message: Locator) {
  const actions = button(page, 'Dismiss message options');
  await expect(async () => {
    if (await actions.isVisible()) return;
    const box = await message.boundingBox();
    if (!box) throw new Error('The message is out of sight');
    await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2);
    await page.mouse.down();
    await expect(actions)
      .toBeVisible()
      .finally(() => page.mouse.up());
  }).toPass();
}

async function write(page: Page, text: string) {
  await writeMessage(page, text);
  await expect(page.getByText(/^(?:Sent ✓|Seen ✓✓)$/)).toBeVisible();
}

test('both see a reaction', async ({ open }) => {
  const maren = await open({ as: MAREN, path: THREAD });
  const page = await open({ as: BRANDON, path: THREAD });
  await hold(page, bubble(page, 'Bring two cups.'));
  await button(page, 'React with ❤️').click();
  await expect(maren.getByText('❤️').last()).toBeInViewport();
  await expect(button(page, 'React with ❤️')).toHaveAttribute('aria-pressed', 'true');
  await button(page, 'React with ❤️').click();
  await expect(button(page, 'React with ❤️')).toHaveAttribute('aria-pressed', 'false');
});

test('a message that is taken back is gone for both, and from the list', async ({ open, backend }) => {
  const maren = await open({ as: MAREN, path: THREAD });
  const page = await open({ as: BRANDON, path: THREAD });
  await write(page, 'Three cups!');
  await expect(page.getByText('Seen ✓✓')).toBeVisible();
  await hold(page, bubble(page, 'Three cups!'));
  await button(page, 'Unsent').click();
  await expect(bubble(maren, 'Three cups!')).toBeHidden();
  await maren.goto(`${backend.url}/feed?activeTab=chats`);
  await expect(button(maren, /^Brandon Kjær/)).toContainText('Bring two cups.');
});

test('an answer says of a message that was taken back what its bubble says', async ({ open }) => {
  const maren = await open({ as: MAREN, path: THREAD });
  const page = await open({ as: BRANDON, path: THREAD });
  const answer = (phone: Page, text: string) => phone.getByRole('button', { name: text });
  const beginAnswer = async (to: string) => {
    await hold(maren, bubble(maren, to));
    await button(maren, 'Reply').click();
  };
  await write(page, 'The code is 4471');
  await beginAnswer('The code is 4471');
  await writeMessage(maren, 'Got it');
  await expect(answer(page, 'Got it, Replying: The code is 4471')).toBeVisible();
  await write(page, 'And the door?');
  await beginAnswer('And the door?');
  for (const text of ['The code is 4471', 'And the door?']) {
    await hold(page, button(page, `You: ${text}`));
    await button(page, 'Unsent').click();
  }
  await expect(answer(page, 'Got it, Replying: You unsent a message')).toBeVisible();
  await expect(answer(maren, 'Got it, Replying: Brandon Kjær unsent a message')).toBeVisible();
  await expect(maren.getByText('And the door?')).toHaveCount(0);
  await writeMessage(maren, 'Which door?');
  await expect(answer(page, 'Which door?, Replying: You unsent a message')).toBeVisible();
});

test('a message that cannot be taken back stays', async ({ open, backend }) => {
  const page = await open({ as: 'freja@fan.test', path: threadOf('frejalund', 'marenskov') });
  const message = bubble(page, 'Jeg har ikke sagt det til nogen. Næsten.');
  await hold(page, message);
  await backend.fault({ operation: 'Write messages', refuse: 'No' });
  await button(page, 'Unsent').click();
  await expect(page.getByText("That couldn't be saved.")).toBeVisible();
  await expect(message).toBeVisible();
});

test('a message that is dragged aside is answered', async ({ open }) => {
  const page = await open({ as: BRANDON, path: THREAD });
  const message = bubble(page, 'Bring two cups.');
  await expect(async () => {
    const { x = 0, y = 0 } = (await message.boundingBox()) ?? {};
    await page.mouse.move(x + 20, y + 10);
    await page.mouse.down();
    await page.mouse.move(x + 160, y + 10, { steps: 10 });
    await page.mouse.up();
    await expect(page.getByText('Replying to Maren Skov')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(page.getByLabel('Message input')).toBeFocused();
  await write(page, 'And a thermos');
  await expect(page.getByRole('button', { name: 'And a thermos, Replying: Bring two cups.' })).toBeVisible();
});

test('a picture is forwarded to who can be written to, and a failure is told', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: THREAD });
  const clip = page.locator('div').filter({ has: button(page, 'Play video') });
  await clip
    .filter({ has: button(page, 'Forward') })
    .last()
    .getByTestId('message-share-button')
    .click();
  await button(page, 'Send to Juno Brask, junobrask').click();
  await button(page, 'Send').click();
  await expect(page.getByText("You're out of messages")).toBeVisible();
  await button(page, 'Cancel').click();

  await button(page, 'Send to Maren Skov').click();
  await backend.fault({ operation: 'sendDmMessage', error: 'The line is busy.' });
  await pressUntil(button(page, 'Send'), page.getByText('The line is busy.'));
  await pressUntil(button(page, 'Send'), page.getByText('Sent', { exact: true }));
  await expect(page.getByTestId('send-to-screen')).toBeHidden();
  await page.goto(`${backend.url}/feed?activeTab=chats`);
  await expect(button(page, /^Maren Skov/)).toContainText('📎 Media');
  await expect(button(page, /^Juno Brask/)).toBeHidden();
});

test('a message that is forwarded closes nothing that was opened since', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: THREAD });
  await hold(page, bubble(page, 'Bring two cups.'));
  await button(page, 'Forward').last().click();
  await button(page, 'Send to Maren Skov').click();
  await backend.fault({ operation: 'sendDmMessage', delayMs: 4000 });
  await button(page, 'Send').click();
  await expect.poll(() => countRequests(backend, 'SendDmMessage')).toBe(1);
  await button(page, 'Go back').click();
  await pressUntil(button(page, 'Options'), button(page, 'Search'));
  await button(page, 'Search').click();
  const search = page.getByLabel('Search in conversation');
  await search.fill('umbrella');
  await expect(page.getByText('Sent', { exact: true })).toBeVisible();
  await expect(search).toHaveValue('umbrella');
});

test('who has left the options isn’t led to a profile', async ({ open, backend }) => {
  await backend.fault({ operation: 'GetProfile', delayMs: 3000, times: 9 });
  const page = await open({ as: BRANDON, path: THREAD });
  await button(page, 'Options').click();
  await button(page, 'Profile').click();
  const answer = page.waitForResponse((response) => {
    const { query = '', variables } = response.request().postDataJSON() ?? {};
    return query.includes('GetProfile') && variables.profileId === profileId('marenskov');
  });
  await pressUntil(button(page, 'Back').last(), page.getByLabel('Message input'));
  await answer;
  await page.waitForTimeout(500); // there is nothing to see of a page that stays away
  await expect(page.getByLabel('Message input')).toBeVisible();
});

test('a conversation is searched, muted and deleted', async ({ open }) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await button(page, /^Maren Skov/).click();
  await button(page, 'Options').click();
  await button(page, 'Search').click();
  await page.getByLabel('Search in conversation').fill('umbrella');
  await page
    .getByRole('button', { name: 'I left my umbrella at the venue in Frederikshavn.' })
    .last()
    .click();
  await expect(bubble(page, 'I left my umbrella at the venue in Frederikshavn.')).toBeInViewport();

  await pressUntil(button(page, 'Options'), button(page, 'Mute'));
  await button(page, 'Mute').click();
  await button(page, 'For 8 hours').click();
  await expect(button(page, 'Unmute')).toBeVisible();
  const otherPhone = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await expect(button(otherPhone, /Notifications muted$/)).toBeVisible();

  await button(page, 'Options').last().click();
  await button(page, 'Delete conversation').click();
  await page.getByRole('dialog', { name: 'Delete' }).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText("You don't have any messages yet.")).toBeVisible();
});

test('of two reports, only the one that was refused is sent again', async ({ open, backend }) => {
  const page = await open({ as: BRANDON, path: THREAD });
  await hold(page, bubble(page, 'Bring two cups.'));
  await button(page, 'Report').click();
  await backend.fault({ operation: 'CreateChatProfileReport', refuse: 'Not now.' });
  await button(page, 'Scam or fraud').click();
  await expect(page.getByText('Failed to submit report. Please try again.')).toBeVisible();
  await button(page, 'Scam or fraud').click();
  await expect(page.getByText('Report submitted')).toBeVisible();
  const requests = await backend.requests();
  const reports = requests.filter(({ operation }) => operation === 'CreateChatReport');
  expect(reports.map(({ variables }) => variables.input)).toEqual([
    expect.objectContaining({ messageSenderId: profileId('marenskov'), reason: ['scam_or_fraud'] }),
  ]);
});
