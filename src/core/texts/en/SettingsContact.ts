export const SettingsContact = {} as const;
