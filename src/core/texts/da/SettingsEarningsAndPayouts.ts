/**
 * An empty section that contributes no Danish texts about earnings or payouts.
 */
export const SettingsEarningsAndPayouts = {};
