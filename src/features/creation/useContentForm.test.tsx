import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { queryClient } from '#/core/query/queryClient';
import { clearSavedSession, endLapsedSession } from '#/core/session/sessionStore';
import { settle, wrapper } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { discardJob, useUploads } from './uploads/uploadJobs';
import type { UploadKind } from './uploads/uploadKind';
import { sendOff } from './uploads/uploadQueue';
import { useContentForm } from './useContentForm';

jest.mock('#/core/api/graphql');

interface Form {
  text: string;
  photos: readonly string[];
}

const EMPTY: Form = { text: '', photos: [] };
const SAVED: Form = { text: 'Fog', photos: ['pier'] };

const posts: UploadKind<Form> = {
  itemType: 'post',
  upload: () => Promise.reject(new Error('Not today.')),
  findArrived: async () => undefined,
  withoutLostFiles: (form) => form,
};

async function open(itemId: string | null, saved: Form | null = SAVED) {
  const load = () => Promise.resolve(saved);
  const { result } = await renderHook(
    () => useContentForm(posts, { profileId: 'maren', itemId }, { empty: EMPTY, load }),
    { wrapper },
  );
  await settle(() => {});
  return result;
}

async function failWith(form: Form) {
  sendOff(posts, { profileId: 'maren', itemId: null }, form);
  const isOver = () => useUploads.getState().jobs[0]?.phase === 'error';
  while (!isOver()) await new Promise((resolve) => setTimeout(resolve, 50));
}

test.each<[string, string | null, Partial<Form>, boolean]>([
  ['a new one is as it was', null, {}, false],
  ['a new one has only blanks', null, { text: ' ' }, false],
  ['a new one has a photo', null, { photos: ['pier'] }, true],
  ['an edited one is as it was', 'p', {}, false],
  ['an edited one has changed, and back', 'p', { text: 'Fog ', photos: ['pier'] }, false],
  ['an edited one has lost its photo', 'p', { photos: [] }, true],
])('closing asks only when something would be lost: %s', async (_, itemId, changes, asks) => {
  const form = await open(itemId);
  await settle(() => form.current.change(changes));
  expect(form.current.hasUnsavedChanges).toBe(asks);
});

test('what was deleted on another phone leaves the lists here', async () => {
  queryClient.setQueryData(['posts'], [{ id: 'p' }, { id: 'q' }]);
  expect((await open('p', null)).current.form).toBeUndefined();
  expect(queryClient.getQueryData(['posts'])).toEqual([{ id: 'q' }]);
  queryClient.clear();
});

test('closing asks before it gives up what has failed', async () => {
  signIn();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await failWith(SAVED);
  const form = await open(null);
  expect(form.current).toMatchObject({ form: SAVED, hasUnsavedChanges: true });
  for (const { id } of useUploads.getState().jobs) discardJob(id);
  jest.restoreAllMocks();
});

test('an open form isn’t mixed with one that fails meanwhile, whatever is asked for anew', async () => {
  signIn();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const form = await open(null);
  await settle(() => form.current.change({ text: 'Rain' }));
  await failWith(SAVED);
  await settle(() => void queryClient.invalidateQueries());
  expect(form.current.form).toEqual({ text: 'Rain', photos: [] });
  jest.restoreAllMocks();
});

test('what stands in a form when the app is put away is kept until the form is closed', async () => {
  signIn();
  let changeState = (_state: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    changeState = listener;
    return { remove: () => {} };
  });
  const form = await open(null);
  const kept = () => useUploads.getState().jobs.map((job) => (job.form as Form).text);
  changeState('background');
  expect(kept()).toEqual([]);
  for (const text of ['Fog', 'Fog and rain', '', 'Fog']) {
    await settle(() => form.current.change({ text }));
    changeState('background');
    expect(kept()).toEqual(text ? [text] : []);
  }
  form.current.discard();
  changeState('background');
  expect(kept()).toEqual([]);
  jest.restoreAllMocks();
});

test('half a form outlives a session that runs out, but not a sign-out', async () => {
  const kept = () => useUploads.getState().jobs.map((job) => (job.form as Form).text);
  signIn();
  const form = await open(null);
  await settle(() => form.current.change({ text: 'Fog' }));
  await settle(endLapsedSession);
  signIn();
  expect(kept()).toEqual(['Fog']);
  await settle(clearSavedSession);
  expect(kept()).toEqual([]);
});
