import * as SecureStore from 'expo-secure-store';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { endLapsedSession } from '#/core/session/sessionStore';
import { settled, signIn } from '#/core/testing/session';
import { findKeptForm, useUploads } from './uploadJobs';
import type { UploadKind } from './uploadKind';
import { resumeUploads } from './uploadQueue';

test('what was going up when the app ended has failed and is offered again, unless it has arrived', async () => {
  signIn();
  const target = { profileId: 'maren', itemId: null };
  const job = { ...target, itemType: 'post', phase: 'uploading', errorMessage: '', isTold: false };
  const jobs = [
    { ...job, id: 1, form: 'fog' },
    { ...job, id: 2, form: 'rain', sent: 'arrived' },
    { ...job, id: 3, form: 'snow', sent: 'lost' },
  ];
  await SecureStore.setItemAsync(
    SECURE_STORE_KEYS.UPLOADS,
    JSON.stringify({ state: { userId: 'anna', jobs }, version: 0 }),
  );

  // The app finds at once that the session has run out meanwhile.
  endLapsedSession();
  await settled();
  signIn();

  const posts: UploadKind<string, string> = {
    itemType: 'post',
    upload: async () => {},
    findArrived: async (sent) => (sent === 'arrived' ? 'post' : undefined),
    withoutLostFiles: (form) => form,
  };
  // Or only when it asks what has arrived.
  const refuse = async () => {
    endLapsedSession();
    throw new Error('Unauthorized');
  };
  await resumeUploads({ post: { findArrived: refuse } } as never);
  await settled();
  signIn();

  await resumeUploads({ post: posts } as never);
  expect(useUploads.getState().jobs.map(({ phase }) => phase)).toEqual(['error', 'success', 'error']);
  expect(await findKeptForm(posts, target)).toEqual({ form: 'fog', former: 1 });
});
