/**
 * Holds the English activity title as a readonly literal.
 */
export const Activity = {
  title: 'Activity',
} as const;
