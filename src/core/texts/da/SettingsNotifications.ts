export const SettingsNotifications = {};
