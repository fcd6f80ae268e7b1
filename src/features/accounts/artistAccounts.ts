import { canceledError } from '#/core/api/appError';
import { ROUTES } from '#/core/navigation/routes';
import { refreshQueries } from '#/core/query/refreshQueries';
import { saveOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { rememberPerson } from '#/core/session/personLeaves';
import { updateSavedUser } from '#/core/session/sessionStore';
import { getProfile } from '#/features/profiles/service';
import {
  completeSavedOnboarding,
  getOnboardingResumeRoute,
  getSavedOnboardingStep,
  ONBOARDING_STEPS,
  setSavedOnboardingStep,
} from './onboarding/onboardingStore';
import { clearProfileInSetup, getProfileInSetup, saveProfileInSetup } from './onboarding/profileInSetup';
import { clearSavedArtistGenreIds } from './onboarding/setupDrafts';

// One person can own several artist profiles. The session acts as one of them.

/**
 * Goes over to another of the person's artist profiles, or first to its set-up when it has no bio yet. An answer that
 * comes when it is no longer wanted changes nothing.
 */
export async function selectArtistAccount(
  profileId: string,
  isWanted: () => boolean = () => true,
): Promise<{ requiresSetup: boolean }> {
  const isStillHere = rememberPerson();
  const { bio } = await getProfile(profileId);
  if (!isStillHere() || !isWanted()) throw canceledError();
  const requiresSetup = !bio.trim();
  if (requiresSetup) {
    await beginArtistProfileSetup(profileId);
  } else {
    const leavesSetup = (await getProfileInSetup()) !== null;
    await activateArtistAccount(profileId);
    // The steps of a set-up that was left half-way would write over this profile.
    if (leavesSetup) completeSavedOnboarding();
  }
  return { requiresSetup };
}

/** The session stays with the profile in use until the last step of the set-up activates this one. */
export async function beginArtistProfileSetup(profileId: string): Promise<void> {
  const isStillHere = rememberPerson();
  await saveProfileInSetup(profileId);
  // They may have been chosen for another profile, whose set-up was left half-way.
  await clearSavedArtistGenreIds();
  if (!isStillHere()) throw canceledError();
  setSavedOnboardingStep(ONBOARDING_STEPS.NOTIFICATIONS);
}

/** Who goes back to the app from the set-up of a further profile gives it up. The next start would lead there again. */
export async function leaveArtistProfileSetup(): Promise<void> {
  const step = getSavedOnboardingStep();
  if (step === null || getOnboardingResumeRoute(step) === ROUTES.FEED) return;
  const isStillHere = rememberPerson();
  const isFurtherProfile = Boolean(await getProfileInSetup());
  if (!isFurtherProfile || !isStillHere()) return;
  completeSavedOnboarding();
  await clearProfileInSetup();
}

/** What is on the screen belongs to the profile before, so all of it is asked for again. */
export async function activateArtistAccount(profileId: string): Promise<void> {
  const isStillHere = rememberPerson();
  await saveOnboardingProfileId(profileId);
  await clearProfileInSetup();
  if (!isStillHere()) throw canceledError();
  updateSavedUser({ profileId });
  void refreshQueries();
}
