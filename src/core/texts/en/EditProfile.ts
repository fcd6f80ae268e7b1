/**
 * Holds no texts: in the dictionary an empty record gives a group name but no key.
 */
export const EditProfile = {} as const;
