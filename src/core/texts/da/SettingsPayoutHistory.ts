/**
 * An empty section that contributes no Danish payout history texts.
 */
export const SettingsPayoutHistory = {};
