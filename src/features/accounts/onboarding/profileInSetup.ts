import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { getOnboardingProfileId } from '#/core/session/onboardingProfileId';
import { useSessionStore } from '#/core/session/sessionStore';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';

const KEY = SECURE_STORE_KEYS.PROFILE_IN_SETUP;

/**
 * A further artist profile that somebody sets up while they are signed in as another one. Without this record the
 * set-up would write over the profile in use.
 */
export const saveProfileInSetup = (profileId: string): Promise<void> =>
  secureStoreStorage.setItem(KEY, profileId);

export const getProfileInSetup = (): Promise<string | null> => secureStoreStorage.getItem(KEY);

/** To be called when the profile's application has been sent, and when it becomes the profile in use. */
export const clearProfileInSetup = (): Promise<void> => secureStoreStorage.removeItem(KEY);

/** The profile that the set-up screens fill in, or null when there is none yet. */
export async function getProfileToSetUp(): Promise<string | null> {
  return (
    (await getProfileInSetup()) ||
    useSessionStore.getState().session?.user.profileId ||
    (await getOnboardingProfileId()) ||
    null
  );
}
