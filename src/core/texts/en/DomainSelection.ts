/**
 * Supplies the English tagline and the fan, artist and brand labels.
 */
export const DomainSelection = {
  tagline: 'The music community where artists and their biggest fans meet',
  actions: { fan: 'Fan', artist: 'Artist', brand: 'Brand' },
} as const;
