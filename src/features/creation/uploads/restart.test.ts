import * as SecureStore from 'expo-secure-store';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { signIn } from '#/core/testing/session';
import { findKeptForm, restoreUploads, type UploadKind, useUploadQueue } from './uploadQueue';

test('what was going up when the app ended is told as failed, and offered again', async () => {
  signIn();
  const target = { profileId: 'maren', itemId: null };
  const job = { ...target, id: 1, itemType: 'post', errorMessage: '', isTold: false };
  const jobs = [
    { ...job, form: 'fog', phase: 'uploading' },
    { ...job, id: 2, form: 'rain', phase: 'uploading', sent: 'photo' },
  ];
  await SecureStore.setItemAsync(SECURE_STORE_KEYS.UPLOADS, JSON.stringify({ state: { jobs }, version: 0 }));
  await restoreUploads();
  expect(useUploadQueue.getState().jobs).toMatchObject([
    { phase: 'error', isTold: false },
    { phase: 'error' },
  ]);

  const posts: UploadKind<string, string> = {
    itemType: 'post',
    upload: async () => {},
    findArrived: async (sent) => sent,
    withoutLostFiles: (form) => form,
  };
  expect(await findKeptForm(posts, target)).toEqual({ form: 'fog', former: 1 });
});
