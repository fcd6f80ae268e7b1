export const LocationPicker = {};
