export const Common = {};
