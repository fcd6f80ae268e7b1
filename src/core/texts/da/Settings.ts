export const Settings = {};
