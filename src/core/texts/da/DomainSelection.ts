/**
 * Supplies the Danish tagline and the labels for choosing between fan, artist and brand.
 */
export const DomainSelection = {
  tagline: 'Musikfællesskabet, hvor kunstnere og deres største fans mødes',
  actions: { fan: 'Fan', artist: 'Kunstner', brand: 'Brand' },
};
