export const LocationPicker = {} as const;
