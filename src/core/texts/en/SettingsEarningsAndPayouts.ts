/**
 * An empty record: no text can be looked up below it.
 */
export const SettingsEarningsAndPayouts = {} as const;
