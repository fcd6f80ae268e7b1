export const Personalize = {} as const;
