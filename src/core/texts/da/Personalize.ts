export const Personalize = {};
