import * as SecureStore from 'expo-secure-store';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { settled } from '#/core/testing/session';
import { hydrateSavedOnboarding, useOnboardingStore } from './onboardingStore';

test('a restart goes on at the saved step; a step of another version counts as none', async () => {
  await SecureStore.setItemAsync(
    SECURE_STORE_KEYS.ONBOARDING,
    '{"state":{"currentStep":"dancing"},"version":0}',
  );
  await hydrateSavedOnboarding();
  expect(useOnboardingStore.getState()).toMatchObject({ currentStep: null, readFailed: false });

  await SecureStore.setItemAsync(
    SECURE_STORE_KEYS.ONBOARDING,
    '{"state":{"currentStep":"genres"},"version":0}',
  );
  await hydrateSavedOnboarding();
  await settled();
  expect(useOnboardingStore.getState()).toMatchObject({ currentStep: 'genres', hasHydrated: true });
});
