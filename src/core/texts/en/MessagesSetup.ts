/**
 * No texts here, so a typed key below this group can't exist.
 */
export const MessagesSetup = {} as const;
