/**
 * Wording for a choice of genres, asked in three ways: what a listener likes, what an artist plays
 * and whom a brand looks for. The artist and brand groups repeat the keys title and subtitle,
 * while the button labels are shared.
 */
export const Genres = {
  title: 'What are you into?',
  subtitle: 'Choose your favorite genres to help us personalize your feed and recommendations.',
  artist: {
    title: "What's your sound?",
    subtitle: 'Select the genres that best describe your music.',
  },
  brand: {
    title: 'What kind of artists are you looking for?',
    subtitle: 'Help us match you with artists that fit your campaigns.',
  },
  actions: { continue: 'Continue', done: 'Done' },
} as const;
