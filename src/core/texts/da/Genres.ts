/**
 * Supplies Danish texts for choosing genres. The top-level title and subtitle ask about taste, the
 * artist pair about one's own sound and the brand pair about artists wanted; the actions are
 * shared.
 */
export const Genres = {
  title: 'Hvad er du til?',
  subtitle: 'Vælg dine yndlingsgenrer, så vi kan tilpasse dit feed og dine anbefalinger.',
  artist: {
    title: 'Hvad er din lyd?',
    subtitle: 'Vælg de genrer, der bedst beskriver din musik.',
  },
  brand: {
    title: 'Hvilken slags kunstnere leder du efter?',
    subtitle: 'Hjælp os med at matche dig med kunstnere, der passer til dine kampagner.',
  },
  actions: { continue: 'Fortsæt', done: 'Færdig' },
};
