/**
 * An empty section that contributes no Danish payment history texts.
 */
export const SettingsPaymentHistory = {};
