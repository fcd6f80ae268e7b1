export const SettingsPaymentMethods = {} as const;
