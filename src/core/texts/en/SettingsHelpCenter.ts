export const SettingsHelpCenter = {} as const;
