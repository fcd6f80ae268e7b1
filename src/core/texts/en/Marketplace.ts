/**
 * The title of the marketplace, as its one text.
 */
export const Marketplace = {
  title: 'Marketplace',
} as const;
