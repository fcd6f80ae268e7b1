/**
 * An empty group: TextPath of a record without fields is never.
 */
export const PayoutsSetup = {} as const;
