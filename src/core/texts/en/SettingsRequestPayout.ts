/**
 * A group without texts, so it has no key to translate.
 */
export const SettingsRequestPayout = {} as const;
