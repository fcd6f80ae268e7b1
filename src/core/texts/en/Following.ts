export const Following = {} as const;
