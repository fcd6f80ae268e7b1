import type { PostType } from '#/core/constants/postTypes';
import { getTabAfterUpload } from './useArtistProfileTab';

const job = (itemType: PostType, phase: 'uploading' | 'success' | 'error', profileId = 'own') => ({
  id: 1,
  itemType,
  phase,
  profileId,
});

test.each([
  ['a song that has arrived', job('song', 'success'), job('song', 'uploading'), 'songs'],
  ['a song that is still on its way', job('song', 'uploading'), job('song', 'uploading'), null],
  ['a song that had arrived before', job('song', 'success'), job('song', 'success'), null],
  ['a song that has failed', job('song', 'error'), job('song', 'uploading'), null],
  ['a post', job('post', 'success'), job('post', 'uploading'), null],
  ["another profile's song", job('song', 'success', 'other'), job('song', 'uploading', 'other'), null],
])('%s', (_, now, before, tab) => {
  expect(getTabAfterUpload([now], [before], 'own')).toBe(tab);
});
