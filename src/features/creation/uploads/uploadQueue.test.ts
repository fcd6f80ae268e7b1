import { networkError, timeoutError } from '#/core/api/appError';
import { queryClient } from '#/core/query/queryClient';
import { clearSavedSession, endLapsedSession } from '#/core/session/sessionStore';
import { request } from '#/core/testing/queries';
import { signIn } from '#/core/testing/session';
import { deleteContent } from '#/features/catalogue/deleteContent';
import { CONTENT_ROOTS } from '#/features/catalogue/publishedLists';
import { discardJob, findKeptForm, markTold, useUploads } from './uploadJobs';
import type { UploadKind, UploadWork } from './uploadKind';
import { sendOff, UPLOAD_STATUS_SHOW_DELAY_MS, useUploadProgress } from './uploadQueue';

jest.mock('#/core/api/graphql');

interface Form {
  text: string;
}

type Ending = { resolve: () => void; reject: (error: Error) => void };

let running: { work: UploadWork<Form, string>; ending: Ending }[];
/** By what was sent: the ids under which it has arrived. */
let arrived: Record<string, string>;
const posts: UploadKind<Form, string> = {
  itemType: 'post',
  upload: (work) =>
    new Promise((resolve, reject) => {
      running.push({ work, ending: { resolve, reject } });
    }),
  findArrived: async (sent) => arrived[sent],
  withoutLostFiles: (form) => form,
};
const NEW = { profileId: 'maren', itemId: null };

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  running = [];
  arrived = {};
  signIn();
});
afterEach(() => {
  jest.restoreAllMocks();
  queryClient.clear();
});

const pause = () => jest.advanceTimersByTimeAsync(UPLOAD_STATUS_SHOW_DELAY_MS);
const phases = () => useUploads.getState().jobs.map(({ phase }) => phase);

/** Lets the job that runs now end, and the next one begin. */
async function end(error?: Error) {
  const last = running.at(-1);
  if (error) last?.ending.reject(error);
  else last?.ending.resolve();
  await pause();
}

async function send(text: string, target: { profileId: string; itemId: string | null } = NEW) {
  sendOff(posts, target, { text });
  await pause();
}

test('one job runs after the other, and a failure holds up nobody', async () => {
  await send('one');
  await send('two');
  await send('three');
  expect(running.map(({ work }) => work.form.text)).toEqual(['one']);
  await end(new Error('UPLOAD_FAILED'));
  expect(running).toHaveLength(2);
  await end();
  expect(running).toHaveLength(3);
  expect(phases()).toEqual(['error', 'success', 'uploading']);
});

test.each([
  ['the server’s reason', new Error('Not tonight.'), 'Not tonight.'],
  ['what failed instead of a code', new Error('UPLOAD_FAILED'), ''],
  ['why no answer came', networkError(null), 'Network error. Please check your connection.'],
])('the artist reads %s', async (_, error, errorMessage) => {
  await send('one');
  await end(error);
  expect(useUploads.getState().jobs).toMatchObject([{ phase: 'error', errorMessage }]);
});

test('the bar never falls, and waits for the last request', async () => {
  await send('one');
  const [{ work } = { work: undefined }] = running;
  const progress = () => useUploadProgress.getState().progress;
  work?.onProgress(0.5);
  work?.onProgress(0.2);
  expect(progress()).toBe(0.45);
  await work?.send(async () => {});
  expect(progress()).toBe(0.9);
  await end();
  expect(progress()).toBe(1);
});

test('what has failed is offered again, the oldest first, until it is sent off or discarded', async () => {
  const kept = () => findKeptForm(posts, NEW);
  expect(await kept()).toBeNull();
  for (const text of ['one', 'two']) {
    await send(text);
    await end(new Error());
  }
  markTold(useUploads.getState().jobs[0]?.id ?? 0);

  const first = await kept();
  expect(first?.form.text).toBe('one');
  expect(await findKeptForm(posts, { ...NEW, profileId: 'juno' })).toBeNull();
  expect(await findKeptForm(posts, { ...NEW, itemId: 'post' })).toBeNull();
  sendOff(posts, NEW, { text: 'one, again' }, first?.former);
  expect((await kept())?.form.text).toBe('two');
  discardJob((await kept())?.former ?? 0);
  expect(await kept()).toBeNull();
});

test('only the answer was lost: what has arrived is not offered again', async () => {
  await send('one');
  await running[0]?.work.send(async () => {}, 'photo');
  await end(new Error('Request timed out'));
  expect((await findKeptForm(posts, NEW))?.form.text).toBe('one');
  // Without a connection nobody can tell, and the words are there all the same.
  const offline = { ...posts, findArrived: () => Promise.reject(new Error('No connection')) };
  expect((await findKeptForm(offline, NEW))?.form.text).toBe('one');
  arrived = { photo: 'post' };
  expect(await findKeptForm(posts, NEW)).toBeNull();
  expect(phases()).toEqual([]);
});

test('what arrives only after its form was opened again is changed, not made twice', async () => {
  await send('one');
  await running[0]?.work.send(async () => {}, 'photo');
  await end(new Error('Request timed out'));
  const kept = await findKeptForm(posts, NEW);
  arrived = { photo: 'post' };
  sendOff(posts, NEW, { text: 'one, corrected' }, kept?.former);
  await pause();
  expect(running[1]?.work).toMatchObject({ itemId: 'post', form: { text: 'one, corrected' } });
});

test('what arrives only while it is uploaded again is changed as well', async () => {
  await send('one');
  const publishing = running[0]?.work.send(() => Promise.reject(timeoutError()), 'photo');
  await expect(publishing).rejects.toThrow('timed out');
  await end(timeoutError());
  sendOff(posts, NEW, { text: 'one, corrected' }, (await findKeptForm(posts, NEW))?.former);
  await pause();
  expect(running[1]?.work.itemId).toBeNull();
  arrived = { photo: 'post' };
  const request = jest.fn(async () => {});
  await running[1]?.work.send(request, 'second photo');
  expect(request).toHaveBeenCalledWith('post');
});

test('a second edit begins where the first one ended, even before that has arrived', async () => {
  const item = { profileId: 'maren', itemId: 'post' };
  await send('first edit', item);
  expect(await findKeptForm(posts, item)).toEqual({ form: { text: 'first edit' } });
  await end(new Error());
  await send('second edit', item);
  expect(useUploads.getState().jobs.map(({ form }) => form)).toEqual([{ text: 'second edit' }]);
  await end();
  expect(await findKeptForm(posts, item)).toBeNull();
});

test('an edit that fails after a newer one was sent off is gone, whether the newer one arrives or not', async () => {
  const item = { profileId: 'maren', itemId: 'post' };
  const texts = () => useUploads.getState().jobs.map(({ form }) => (form as Form).text);
  await send('A', item);
  await send('B', item);
  await end(new Error('Too late'));
  expect(texts()).toEqual(['B']);
  await end(new Error('Too late'));
  expect((await findKeptForm(posts, item))?.form.text).toBe('B');
  await send('C', item);
  await end();
  expect(phases()).toEqual(['success']);
  expect(await findKeptForm(posts, item)).toBeNull();
});

test('signing out stops the job that runs before it publishes, and forgets all', async () => {
  await send('one');
  await send('two');
  await clearSavedSession();
  signIn({ id: 'juno' });
  const request = jest.fn();
  await expect(running[0]?.work.send(request)).rejects.toThrow();
  expect(request).not.toHaveBeenCalled();
  await end(new Error());
  await pause();
  expect(running).toHaveLength(1);
  expect(phases()).toEqual([]);
});

test('when only the session has run out, what was under way is offered to the same person, and to nobody else', async () => {
  const lapse = async () => {
    await send('one');
    endLapsedSession();
    await end(new Error('Unauthorized'));
  };
  await lapse();
  signIn();
  expect(phases()).toEqual(['error']);
  expect((await findKeptForm(posts, NEW))?.form.text).toBe('one');
  await lapse();
  signIn({ id: 'juno' });
  expect(phases()).toEqual([]);
});

test('after a failed edit, its thing is asked for anew: it may be gone', async () => {
  const list = [CONTENT_ROOTS.post, 'profile', 'maren'];
  queryClient.setQueryData(list, []);
  await send('one', { profileId: 'maren', itemId: 'a' });
  await end(new Error("This doesn't exist any more."));
  expect(queryClient.getQueryState(list)?.isInvalidated).toBe(true);
});

test('an edit of what has been deleted meanwhile is no failure to tell of', async () => {
  await send('one', { profileId: 'maren', itemId: 'a' });
  await send('two', { profileId: 'maren', itemId: 'b' });
  request.mockResolvedValueOnce({ deletePost: { success: true, message: '' } });
  await deleteContent({ id: 'a', postType: 'post' }, 'maren');
  await end(new Error("This doesn't exist any more."));
  expect(useUploads.getState().jobs).toMatchObject([{ itemId: 'b', phase: 'uploading' }]);
});
