import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { clearSavedSession } from '#/core/session/sessionStore';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import { signIn } from '#/core/testing/session';
import {
  getSavedArtistGenreIds,
  getSavedArtistSetupDraft,
  getSavedNotificationPreference,
  saveArtistGenreIds,
  saveArtistSetupDraft,
  saveNotificationPermissionStatus,
} from './setupDrafts';

test.each([
  ['["a",1,null,"b"]', ['a', 'b'], null],
  ['{"bio":"Songs.","profileId":"profile"}', [], { bio: 'Songs.' }],
  ['{"bio":"Songs.","profileId":"other"}', [], null],
  ['{"bio":"Songs.","genreIds":["a"]}', ['a'], { bio: 'Songs.', genreIds: ['a'] }],
  ['{"bio":1,"profileId":"profile"}', [], null],
  ['"text"', [], null],
  ['{', [], null],
  ['', [], null],
])('stored text %s is read as what it is good for', async (text, ids, draft) => {
  signIn({ profileId: 'profile' });
  await secureStoreStorage.setItem(SECURE_STORE_KEYS.ARTIST_GENRE_IDS, text);
  await secureStoreStorage.setItem(SECURE_STORE_KEYS.ARTIST_SETUP_DRAFT, text);
  expect(await getSavedArtistGenreIds()).toEqual(ids);
  expect(await getSavedArtistSetupDraft()).toEqual(draft);
});

test('genres and draft go with the person; what the phone allows stays', async () => {
  signIn();
  await saveArtistGenreIds(['a']);
  await saveArtistSetupDraft({ bio: 'Songs.', messagesEnabled: true });
  await saveNotificationPermissionStatus('granted');
  expect(await getSavedArtistSetupDraft()).toEqual({ bio: 'Songs.', messagesEnabled: true });

  await clearSavedSession();
  expect(await getSavedArtistGenreIds()).toEqual([]);
  expect(await getSavedArtistSetupDraft()).toBeNull();
  expect(await getSavedNotificationPreference()).toBe(true);
});
