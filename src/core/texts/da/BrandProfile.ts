/**
 * Holds the Danish profile title for brands, a single text without placeholders.
 */
export const BrandProfile = {
  title: 'Profil',
};
