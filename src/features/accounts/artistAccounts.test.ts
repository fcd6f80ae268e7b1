/*
 * Checks the change between the artist profiles of one person: whether a profile is used at once
 * or set up first, and what is left when a set-up is given up, a person signs out or storage
 * fails. Each test starts with the profile 'in use' and a finished onboarding. It queues the
 * server's answer, then reads the session, the saved step and the profile in set-up.
 */
import { queryClient } from '#/core/query/queryClient';
import { getOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { clearSavedSession, useSessionStore } from '#/core/session/sessionStore';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import { request } from '#/core/testing/queries';
import { settled, signIn } from '#/core/testing/session';
import { resolveProfileId } from '#/features/profiles/service';
import { activateArtistAccount, leaveArtistProfileSetup, selectArtistAccount } from './artistAccounts';
import { getSavedOnboardingStep, setSavedOnboardingStep } from './onboarding/onboardingStore';
import { getProfileToSetUp } from './onboarding/profileInSetup';
import { getSavedArtistGenreIds, saveArtistGenreIds } from './onboarding/setupDrafts';

jest.mock('#/core/api/graphql');

/**
 * Answers a single request, so it has to be called before each selection.
 */
const answerWithBio = (bio: string | null) =>
  request.mockResolvedValueOnce({ getProfile: { id: 'user', username: 'anna', bio } });
const profileInUse = () => useSessionStore.getState().session?.user.profileId;

beforeEach(() => {
  setSavedOnboardingStep('complete');
  signIn({ role: 'artist', profileId: 'in use' });
});

// Both count as no bio: `selectArtistAccount` trims it, so null must have become text by then, and
// blanks alone don't suffice.
test.each([null, '  '])(
  'a profile with the bio %j is set up beside the one in use, then activated',
  async (bio) => {
    answerWithBio(bio);
    expect(await selectArtistAccount('new')).toEqual({ requiresSetup: true });
    expect(getSavedOnboardingStep()).toBe('notifications');

    // Screens that look up the profile in use on the way change nothing.
    expect(await resolveProfileId()).toBe('in use');
    expect(await getProfileToSetUp()).toBe('new');

    // The last step of the set-up does this. Until then the session stays with 'in use'.
    await activateArtistAccount((await getProfileToSetUp()) ?? '');
    expect(profileInUse()).toBe('new');
    expect(await getOnboardingProfileId()).toBe('new');
  },
);

test('a profile with a bio is in use at once, and ends the set-up of another', async () => {
  setSavedOnboardingStep('tutorial');
  answerWithBio('Songs.');
  expect(await selectArtistAccount('finished')).toEqual({ requiresSetup: false });
  expect(profileInUse()).toBe('finished');
  // No set-up was under way, so the step is left alone.
  expect(getSavedOnboardingStep()).toBe('tutorial');

  // Begins a set-up for 'new', which moves the step to 'notifications'. The next selection finds
  // it half-way and completes the onboarding.
  answerWithBio('');
  await selectArtistAccount('new');
  answerWithBio('Songs.');
  await selectArtistAccount('in use');
  // With no set-up left, the answer falls back to the profile in use.
  expect(await getProfileToSetUp()).toBe('in use');
  expect(getSavedOnboardingStep()).toBe('complete');
});

// The step before leaving, the step after it, and the profile that is then to be set up. At
// 'complete' the function returns early and 'new' stays.
test.each([
  ['notifications', 'complete', 'in use'],
  // Somebody who adds an artist account has no step, and its application may go on.
  ['complete', 'complete', 'new'],
] as const)(
  'who goes back to the app at the step "%s" goes on at "%s", with the profile %s',
  async (step, next, id) => {
    answerWithBio('');
    await selectArtistAccount('new');
    // Overwrites the 'notifications' that the selection has just saved.
    setSavedOnboardingStep(step);
    await leaveArtistProfileSetup();
    expect(getSavedOnboardingStep()).toBe(next);
    expect(await getProfileToSetUp()).toBe(id);
  },
);

test('the genres of a set-up that was left half-way are not those of the next profile', async () => {
  // Saved before the selection, as if chosen for an earlier profile. Beginning a set-up clears
  // them.
  await saveArtistGenreIds(['jazz']);
  answerWithBio('');
  await selectArtistAccount('new');
  expect(await getSavedArtistGenreIds()).toEqual([]);
});

test('nobody is led into a set-up after they have left', async () => {
  answerWithBio('');
  // Not awaited: the selection has noted who is signed in before it waits for the profile, and the
  // sign-out falls in between.
  const selection = selectArtistAccount('new');
  await clearSavedSession();
  await expect(selection).rejects.toThrow('Request was canceled.');
  // The 'complete' from `beforeEach` went with the session, and no 'notifications' was written
  // after it.
  expect(getSavedOnboardingStep()).toBeNull();
});

test("a change of profile that can't be stored changes nothing; one that can makes everything stale", async () => {
  queryClient.setQueryData(['anything'], 'of the profile before');
  const isStale = () => queryClient.getQueryState(['anything'])?.isInvalidated;
  // Fails one write only, so the second attempt below goes through. The new profile id is stored
  // before the session changes, which is why the failure leaves both the session and the queries
  // as they were.
  jest.spyOn(secureStoreStorage, 'setItem').mockRejectedValueOnce(new Error('No space'));
  await expect(activateArtistAccount('other')).rejects.toThrow('No space');
  expect([profileInUse(), isStale()]).toEqual(['in use', false]);
  await activateArtistAccount('other');
  // `activateArtistAccount` doesn't wait for the refresh of the queries, so the test has to.
  await settled();
  expect([profileInUse(), isStale()]).toEqual(['other', true]);
});
