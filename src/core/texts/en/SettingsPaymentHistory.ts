/**
 * Without fields, this group adds no translation keys.
 */
export const SettingsPaymentHistory = {} as const;
