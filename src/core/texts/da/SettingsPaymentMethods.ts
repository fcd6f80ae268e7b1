export const SettingsPaymentMethods = {};
