/**
 * Wording for a searchable list of saved songs. The bookmark labels name the song through {title},
 * which tells the buttons in a list apart for a screen reader; the play and pause labels take no
 * parameter.
 */
export const SavedSongs = {
  title: 'Saved songs',
  empty: 'No saved songs yet',
  error: 'Unable to load saved songs.',
  search: { placeholder: 'Search' },
  accessibility: {
    back: 'Go back',
    save: 'Save song: {title}',
    unsave: 'Remove bookmark: {title}',
    play: 'Play song',
    pause: 'Pause song',
    locked: 'Locked song',
    exclusive: 'Exclusive song',
  },
} as const;
