import { profileId } from '../../../backend/seed/accounts';
import { seededDatabase } from '../../../backend/seed/seed';
import { expect, test } from '../road';

const BRANDON = 'brandon@fan.test';
const CHAT = [profileId('brandon'), profileId('marenskov')].sort().join('_');
const THREAD = `/direct-message?id=${CHAT}`;

test('a menu is gone to, what lies behind it is out of reach, and its button is gone back to', async ({
  start,
}) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.click(/^Post options for/);
  await phone.see('Report');
  await expect.poll(() => phone.readFrom).toBe('Options');
  await phone.seeNo(/^Post options for/);
  await phone.back();
  await phone.see(/^Post options for/);
  await expect.poll(() => phone.readFrom).toMatch(/^Post options for/);
});

test('a comment offers what others swipe for', async ({ start, backend }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await phone.press(/^Comment on post by Maren/);
  await phone.type('Add a comment...', 'So warm');
  await phone.press('Send comment');
  await phone.see('just now');
  await phone.perform('Delete', 'So warm');
  await phone.seeNo('So warm');
  const deleted = async () =>
    (await backend.requests()).some(({ operation }) => operation === 'DeleteComment');
  await expect.poll(deleted).toBe(true);

  await phone.perform('Report', 'Please tell me you recorded the hum.');
  await phone.see('Why are you reporting this?');
});

test('a conversation tells its news, and is pinned', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed?activeTab=chats' });
  expect(await phone.hear('Maren Skov')).toMatch(/^Maren Skov, Unread: 1, Bring two cups\., .* ago$/);
  await phone.perform('Pin', 'Maren Skov');
  await expect.poll(() => phone.hear('Maren Skov')).toContain('Pinned conversation');
});

test('a message says who wrote it, and offers its menu', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  expect(await phone.hear('Bring two cups.')).toBe('Maren Skov: Bring two cups.');
  await phone.perform('Message options', 'Bring two cups.');
  await phone.press('Copy');
  expect(phone.handset.clipboard).toBe('Bring two cups.');
});

test('a chosen amount says so', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: `/donation?id=${profileId('marenskov')}` });
  await phone.press(/^100/);
  await expect.poll(() => phone.hear(/^100/)).toContain('selected');
  expect(await phone.hear(/^50/)).not.toContain('selected');
});

test('the controls of a video stay for who listens', async ({ start }) => {
  const video = seededDatabase().videos.find(({ title }) => title === 'Takkernes tid');
  const phone = await start({ as: BRANDON, path: `/video-player?id=${video?.id}` });
  await phone.see('Pause video');
  await phone.seeNo('Pause video');
  phone.setScreenReader(true);
  await phone.see('Pause video');
  phone.passTime(10_000);
  await phone.see('Pause video');
});

test('who can’t see the red frames is told what a form lacks', async ({ start }) => {
  const phone = await start({ path: '/finish-sign-up' });
  await phone.press('Sign up');
  await expect.poll(() => phone.announced).toEqual(['Username is required. Location is required']);
  await phone.type('yourusername', 'nora');
  await phone.press('Sign up');
  await expect.poll(() => phone.announced.at(-1)).toBe('Location is required');
});

test('a tab tells that it holds something new', async ({ start }) => {
  const phone = await start({ as: BRANDON, path: '/feed' });
  await expect.poll(() => phone.hear('Chats')).toBe('Chats, Unread');
});

test('what arrives in the open conversation is said', async ({ start, backend }) => {
  const phone = await start({ as: BRANDON, path: THREAD });
  await phone.see('Bring two cups.');
  expect(phone.announced).toEqual([]);
  await backend.writeDocument(`chats/${CHAT}/messages/arrival`, {
    senderId: profileId('marenskov'),
    text: 'And the thermos.',
    timestamp: { time: 'now' },
    ...{ media: null, reaction: null, isUnsent: false, read: false, seen: false, replyTo: null },
  });
  await expect.poll(() => phone.announced).toEqual(['Maren Skov: And the thermos.']);

  // Nor is it said again when an answer to it is taken back.
  phone.expectFault(/Failed to send message/);
  await backend.fault({ operation: 'SendDmMessage', error: 'Buy a DM bundle' });
  await phone.type('Message input', 'I will.');
  await phone.press('Send message');
  await phone.see("You're out of messages");
  expect(phone.announced.filter((words) => words.startsWith('Maren Skov'))).toHaveLength(1);
});
