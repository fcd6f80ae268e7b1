export const Common = {} as const;
