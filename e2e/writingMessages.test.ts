import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { alertsIn, allowAlerts, pressAlert } from './alerts';
import { bubble, button, chooseFiles, expect, test, writeMessage } from './app';

// Mostly two people have their phones open.
test.describe.configure({ timeout: 60_000 });

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';
const PHOTO = 'backend/media/files/uploads/images/photos/three-cups.jpg';
const CONVERSATION = [profileId('brandon'), profileId('marenskov')].sort().join('_');
const THREAD = `/direct-message?id=${CONVERSATION}`;

/** These messages as they stand from top to bottom. */
async function orderOf(page: Page, names: string[]): Promise<string[]> {
  const boxes = await Promise.all(
    names.map((name) => page.getByRole('button', { name }).last().boundingBox()),
  );
  const heights = new Map(names.map((name, index) => [name, boxes[index]?.y ?? Number.NaN]));
  return [...names].sort((a, b) => (heights.get(a) ?? 0) - (heights.get(b) ?? 0));
}

test('a picture that can’t be opened doesn’t go out, the others do', async ({ open }) => {
  const page = await open({ as: BRANDON, path: THREAD });
  const pictures = [Buffer.from('no picture'), readFileSync(PHOTO)];
  await chooseFiles(
    button(page, 'Attach image or video'),
    pictures.map((buffer, index) => ({ name: `${index}.jpg`, mimeType: 'image/jpeg', buffer })),
  );
  await expect(page.getByText("This photo can't be opened. Please choose another one.")).toBeVisible();
  await expect(page.getByRole('img', { name: 'Attached media' })).toHaveCount(1);
});

test('messages arrive in the order written, however long each takes', async ({ open, backend }) => {
  const maren = await open({ as: MAREN, path: THREAD });
  const page = await open({ as: BRANDON, path: THREAD });
  await expect(page.getByText('Bring two cups.')).toBeVisible();

  await backend.fault({ operation: 'Upload', delayMs: 2000 });
  await chooseFiles(button(page, 'Attach image or video'), PHOTO);
  await button(page, 'Send message').click();
  const texts = ['This is where I swim', 'Each morning', 'Also in January'];
  for (const text of texts) {
    await backend.fault({ operation: 'sendDmMessage', delayMs: text === 'Each morning' ? 1000 : 1 });
    await writeMessage(page, text);
  }
  await expect(page.getByText('Seen ✓✓')).toBeVisible();
  for (const reader of [page, maren]) {
    await expect(bubble(reader, 'Also in January')).toBeVisible();
    const names = ['Also in January', 'Each morning', 'View image', 'This is where I swim'];
    expect(await orderOf(reader, names)).toEqual(['View image', ...texts]);
  }
});

test('a text that fails on a phone whose clock is slow stays, also after a deletion, and the list says so', async ({
  open,
  backend,
}) => {
  const page = await open({ as: BRANDON, path: '/feed?activeTab=chats' });
  await page.clock.setSystemTime(Date.now() - 600_000);
  await button(page, /^Maren Skov/).click();
  await button(page, 'Options').click();
  await button(page, 'Options').last().click();
  await button(page, 'Delete conversation').click();
  await page.getByRole('dialog', { name: 'Delete' }).getByRole('button', { name: 'Delete' }).click();
  await expect(page.getByText("You don't have any messages yet.")).toBeVisible();

  await page.goto(`${backend.url}${THREAD}`);
  await page.clock.setSystemTime(Date.now() - 600_000);
  await backend.fault({ operation: 'sendDmMessage', delayMs: 1500, error: 'The line is busy.' });
  await writeMessage(page, 'A new start');
  await page.getByLabel('Message input').fill('And');
  await expect(bubble(page, 'A new start')).toBeVisible();
  await expect(page.getByText('The line is busy.')).toBeVisible();
  await expect(button(page, 'Send again')).toBeVisible();
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Chats' }).click();
  await expect(button(page, /^Maren Skov/)).toContainText('Not sent');
});

test('what one writes is there at once, also before the conversations are', async ({ open, backend }) => {
  const page = await open({ as: BRANDON });
  await page.context().route(`${backend.documentsUrl}/**`, (route) => route.abort());
  await page.goto(`${backend.url}/direct-message?profileId=${profileId('marenskov')}`);
  await writeMessage(page, 'Hello there');
  await expect(bubble(page, 'Hello there')).toBeVisible();
  await page.context().unroute(`${backend.documentsUrl}/**`);
  await expect(page.getByText('Bring two cups.')).toBeVisible({ timeout: 30_000 });
  await expect(bubble(page, 'Hello there')).toHaveCount(1);
});

test('who reads further up sees what they write', async ({ open }) => {
  const page = await open({ as: BRANDON, path: THREAD, screen: { width: 360, height: 640 } });
  const newest = bubble(page, 'Bring two cups.');
  await expect(newest).toBeInViewport();
  await page.mouse.move(180, 300);
  await expect(async () => {
    await page.mouse.wheel(0, -400);
    await expect(newest).not.toBeInViewport({ timeout: 500 });
  }).toPass();
  await writeMessage(page, 'Three, actually');
  await expect(bubble(page, 'Three, actually')).toBeInViewport();
});

test('a message that comes while the options lie over the thread is told, and seen once that is pressed', async ({
  open,
}) => {
  const page = await open({ as: BRANDON, path: '/feed' });
  await allowAlerts(page);
  await page.getByRole('tab', { name: 'Chats' }).click();
  await button(page, /^Maren Skov/).click();
  await button(page, 'Options').click();
  await expect(page.getByText('Shared media')).toBeVisible();

  const maren = await open({ as: MAREN, path: THREAD });
  await writeMessage(maren, 'The boat is late');
  await expect.poll(() => alertsIn(page)).toEqual(['Maren Skov: The boat is late']);
  await expect(maren.getByText('Sent ✓')).toBeVisible();
  await pressAlert(page);
  await expect(bubble(page, 'The boat is late')).toBeVisible();
  await expect(maren.getByText('Seen ✓✓')).toBeVisible();
});

test('beside a long name, the time and the mute stay whole', async ({ open, backend }) => {
  const [me, maren] = [profileId('brandon'), profileId('marenskov')];
  await open();
  await backend.writeDocument(`chats/${CONVERSATION}`, {
    id: CONVERSATION,
    participantIds: [me, maren].sort(),
    participantNames: { [me]: 'Brandon', [maren]: 'Christoffer Bang-Mikkelsen af Nordhavn' },
    lastMessage: { text: 'Hej', senderId: maren, timestamp: { time: 'now' } },
    updatedAt: { time: 'now' },
    mutedBy: { [me]: true },
  });
  const page = await open({
    as: BRANDON,
    path: '/feed?activeTab=chats',
    language: 'da-DK',
    screen: { width: 360, height: 640 },
  });
  const row = page.getByRole('button', { name: /^Christoffer/ });
  const time = row.getByText('lige nu');
  await expect(time).toBeVisible();
  expect(await time.evaluate(({ scrollWidth, clientWidth }) => scrollWidth <= clientWidth)).toBe(true);
  const bell = await row.getByLabel('Notifikationer slået fra').boundingBox();
  expect(bell?.width).toBe(18);
  expect((bell?.x ?? 360) + 18).toBeLessThanOrEqual(344);
});
