export const SettingsAppearance = {} as const;
