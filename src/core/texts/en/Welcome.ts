export const Welcome = {} as const;
