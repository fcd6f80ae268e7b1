import { setTimeout as pause } from 'node:timers/promises';
import type { Client } from './docstore/test/client';
import { type Platform, type Remote, startReactNative } from './docstore/test/clients';
import { startTestBackend, type TestBackend } from './testBackend';

jest.setTimeout(30_000);

let backend: TestBackend;
let platform: Platform;
let clientOf: (email: string) => Promise<Remote & { userId: string; profileId: string }>;
beforeAll(async () => {
  [backend, platform] = await Promise.all([startTestBackend(), startReactNative()]);
  const port = Number(new URL(backend.documentsUrl).port);
  clientOf = async (email) => {
    const { token, user } = await backend.signIn(email);
    return { ...(await platform.open(port, token)), userId: user.id, profileId: user.profileId };
  };
});
afterAll(async () => {
  await platform.close();
  await backend.stop();
});

test('a conversation is seen and changed by its two participants only', async () => {
  const [brandon, maren, freja] = await Promise.all(
    ['brandon@fan.test', 'maren@artist.test', 'freja@fan.test'].map(clientOf),
  );
  if (!brandon || !maren || !freja) throw new Error('Three people are needed');
  const participantIds = [brandon.profileId, maren.profileId].sort();
  const id = participantIds.join('_');

  await maren.run(({ db, query, collection, where, watch }, own) => {
    watch('own', query(collection(db, 'chats'), where('participantIds', 'array-contains', own)));
  }, maren.profileId);

  // The app looks for the conversation before it begins it.
  await brandon.run(
    async ({ db, doc, getDoc, setDoc }, { id, participantIds }) => {
      const conversation = doc(db, 'chats', id);
      if (!(await getDoc(conversation)).exists()) await setDoc(conversation, { participantIds });
    },
    { id, participantIds },
  );
  const seen = () => maren.run(({ seen }) => seen.own?.at(-1)?.documents.map(([found]) => found));
  for (let tries = 0; tries < 100 && !(await seen())?.length; tries++) await pause(20);
  expect(await seen()).toContain(id);

  await backend.control('documents', {
    path: `chats/${id}/messages/1`,
    data: { text: 'Hello', senderId: maren.profileId, read: false, timestamp: { time: 'now' } },
  });
  const reach = async (
    { db, doc, getDocs, getDoc, collection, updateDoc, setDoc, codeOf }: Client,
    id: string,
  ) => [
    await codeOf(getDoc(doc(db, 'chats', id))),
    await codeOf(getDocs(collection(db, 'chats', id, 'messages'))),
    await codeOf(updateDoc(doc(db, 'chats', id, 'messages', '1'), { reaction: '👏' })),
    await codeOf(updateDoc(doc(db, 'chats', id, 'messages', '1'), { text: 'Changed' })),
    await codeOf(setDoc(doc(db, 'chats', id, 'messages', '2'), { text: 'Not by the server' })),
    await codeOf(updateDoc(doc(db, 'chats', id), { participantIds: [] })),
    await codeOf(updateDoc(doc(db, 'chats', id, 'messages', '1'), { senderId: 'somebody-else' })),
  ];
  const [yes, no] = ['no error', 'permission-denied'];
  expect(await brandon.run(reach, id)).toEqual([yes, yes, yes, no, no, no, no]);
  expect(await maren.run(reach, id)).toEqual([yes, yes, yes, no, no, no, no]);
  expect(await freja.run(reach, id)).toEqual([no, no, no, no, no, no, no]);
});

test('nobody begins the conversation of two others, or learns from a query what they have', async () => {
  const [brandon, freja] = await Promise.all([clientOf('brandon@fan.test'), clientOf('freja@fan.test')]);
  await backend.control('documents', {
    path: 'notifications/secret',
    data: { userId: brandon.userId, message: 'Secret' },
  });
  const codes = await freja.run(
    async ({ db, doc, getDocs, getCountFromServer, query, collection, where, setDoc, codeOf }, ids) => {
      const { own, others, brandon } = ids;
      const messages = (text: string) =>
        query(collection(db, 'notifications'), where('userId', '==', brandon), where('message', '==', text));
      return [
        await codeOf(setDoc(doc(db, 'chats', others.join('_')), { participantIds: [own] })),
        // The answer must not tell which of the two there is.
        await codeOf(getDocs(messages('Secret'))),
        await codeOf(getDocs(messages('Nothing'))),
        await codeOf(getCountFromServer(messages('Nothing'))),
        await codeOf(getDocs(collection(db, 'chats'))),
        await codeOf(getDocs(query(collection(db, 'chats'), where('participantIds', 'array-contains', own)))),
      ];
    },
    {
      own: freja.profileId,
      others: [brandon.profileId, 'somebody-new'].sort(),
      brandon: brandon.userId,
    },
  );
  const no = 'permission-denied';
  expect(codes).toEqual([no, no, no, no, no, 'no error']);
});

test('a notification reaches its addressee, who can mark it as read', async () => {
  const [brandon, freja] = await Promise.all([clientOf('brandon@fan.test'), clientOf('freja@fan.test')]);
  await backend.control('documents', {
    path: 'notifications/1',
    data: { userId: brandon.userId, isActive: true, isRead: false, createdAt: { time: 'now' } },
  });
  const reach = async (
    { db, doc, getDocs, query, collection, where, updateDoc, deleteDoc, serverTimestamp, codeOf }: Client,
    userId: string,
  ) => [
    await codeOf(getDocs(query(collection(db, 'notifications'), where('userId', '==', userId)))),
    await codeOf(updateDoc(doc(db, 'notifications/1'), { isRead: true, updatedAt: serverTimestamp() })),
    await codeOf(updateDoc(doc(db, 'notifications/1'), { isRead: 'a long text' })),
    await codeOf(updateDoc(doc(db, 'notifications/1'), { updatedAt: 'a long text' })),
    await codeOf(updateDoc(doc(db, 'notifications/1'), { message: 'Changed' })),
    await codeOf(deleteDoc(doc(db, 'notifications/1'))),
  ];
  const [yes, no] = ['no error', 'permission-denied'];
  expect(await brandon.run(reach, brandon.userId)).toEqual([yes, yes, no, no, no, no]);
  expect(await freja.run(reach, brandon.userId)).toEqual([no, no, no, no, no, no]);
});

test('a new listener or a write fails when it is ordered, and once', async () => {
  const brandon = await clientOf('brandon@fan.test');
  await backend.control('documents', {
    path: 'notifications/2',
    data: { userId: brandon.userId, isRead: false },
  });
  await backend.control('faults', { operation: '*', drop: true }); // leaves documents alone
  await backend.control('faults', { operation: 'Listen notifications', refuse: true });
  await backend.control('faults', { operation: 'Write notifications', refuse: 'Not now' });
  const codes = await brandon.run(
    async ({ db, doc, getDocs, query, collection, where, updateDoc, codeOf }, userId) => {
      const list = () =>
        codeOf(getDocs(query(collection(db, 'notifications'), where('userId', '==', userId))));
      const read = () => codeOf(updateDoc(doc(db, 'notifications/2'), { isRead: true }));
      return [await list(), await list(), await read(), await read()];
    },
    brandon.userId,
  );
  expect(codes).toEqual(['permission-denied', 'no error', 'permission-denied', 'no error']);

  for (const order of [
    { operation: 'Listen chat', refuse: true },
    { operation: 'Write chats', delayMs: 5 },
  ]) {
    expect((await backend.post('/dev/faults', order)).status).toBe(400);
  }
  await backend.control('reset', {});
});
