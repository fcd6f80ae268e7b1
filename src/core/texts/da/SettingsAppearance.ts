export const SettingsAppearance = {};
