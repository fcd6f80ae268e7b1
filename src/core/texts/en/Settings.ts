export const Settings = {} as const;
