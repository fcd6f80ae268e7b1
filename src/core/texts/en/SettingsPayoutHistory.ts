/**
 * A group without texts.
 */
export const SettingsPayoutHistory = {} as const;
