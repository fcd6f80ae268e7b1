/**
 * An empty section that contributes no Danish texts for requesting payouts.
 */
export const SettingsRequestPayout = {};
