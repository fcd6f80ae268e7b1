export const SettingsNotifications = {} as const;
