/**
 * Supplies the Danish welcome texts and the choice to start or skip the tour. The \n in the
 * general title sets the name on its own line; the brand title has no such break. The brand group
 * repeats the actions, so a new label has to be entered twice.
 */
export const Welcome = {
  title: 'Velkommen til\nTolvenrik',
  subtitle:
    'En ny måde at komme tættere på de kunstnere, du elsker. Oplev eksklusivt indhold, støt kunstnere direkte, og kom tættere på musikken.',
  actions: { startTour: 'Start rundvisning', skip: 'Spring over' },
  brand: {
    title: 'Velkommen til Tolvenrik',
    subtitle:
      'Opbyg dit fællesskab, del din musik, og få direkte kontakt med dine største støtter. Lad os tage en hurtig rundvisning i appen.',
    actions: { startTour: 'Start rundvisning', skip: 'Spring over' },
  },
};
