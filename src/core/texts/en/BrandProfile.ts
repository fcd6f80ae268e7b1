/**
 * Holds the English profile title for brands, typed as a literal.
 */
export const BrandProfile = {
  title: 'Profile',
} as const;
