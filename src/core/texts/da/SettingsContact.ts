export const SettingsContact = {};
