/**
 * Wording for the first screen, which offers a tour or skips it. The brand group repeats the whole
 * shape, actions included, so "Welcome.brand" takes the same keys as "Welcome". The "\n" breaks
 * the shared title into two lines.
 */
export const Welcome = {
  title: 'Welcome to\nTolvenrik',
  subtitle:
    'A new way to connect with the artists you love. Discover exclusive content, support artists directly, and get closer to the music.',
  actions: { startTour: 'Start tour', skip: 'Skip' },
  brand: {
    title: 'Welcome to Tolvenrik',
    subtitle:
      'Build your community, share your music, and connect directly with your biggest supporters. Let’s take a quick tour of the app.',
    actions: { startTour: 'Start tour', skip: 'Skip' },
  },
} as const;
