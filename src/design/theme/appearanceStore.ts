/*
 * Holds the choice between light and dark in a persisted store, and gives out its hook and the
 * function that loads the saved value.
 */
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { createPersistedStore } from '#/core/storage/persistedStore';

interface Appearance {
  /** Null until the user chooses: the app then follows the system. */
  darkModeEnabled: boolean | null;
}

const { useStore, hydrate } = createPersistedStore({
  key: SECURE_STORE_KEYS.APPEARANCE,
  name: 'Appearance',
  initial: { darkModeEnabled: null } as Appearance,
  // Checks what was stored. Null inside the object is a valid value, no choice yet; a returned
  // null means that the stored data doesn't fit, as with the text 'true'.
  restore: ({ darkModeEnabled }): Appearance | null =>
    typeof darkModeEnabled === 'boolean' || darkModeEnabled === null ? { darkModeEnabled } : null,
  actions: (set) => ({ setDarkModeEnabled: (darkModeEnabled: boolean) => set({ darkModeEnabled }) }),
});

export const useAppearanceStore = useStore;
export const hydrateSavedAppearance = hydrate;
