/**
 * Wording for a link from an event to its details.
 */
export const Events = {
  seeDetails: 'See details',
} as const;
