import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';

const KEY = SECURE_STORE_KEYS.ONBOARDING_PROFILE_ID;

/** The profile being set up: the person's profile id until the session has one. */
export const getOnboardingProfileId = (): Promise<string | null> => secureStoreStorage.getItem(KEY);

export const saveOnboardingProfileId = (profileId: string): Promise<void> =>
  secureStoreStorage.setItem(KEY, profileId);

export const clearOnboardingProfileId = (): Promise<void> => secureStoreStorage.removeItem(KEY);
