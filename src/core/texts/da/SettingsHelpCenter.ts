export const SettingsHelpCenter = {};
