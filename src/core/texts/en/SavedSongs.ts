export const SavedSongs = {
  title: 'Saved songs',
  empty: 'No saved songs yet',
  search: { placeholder: 'Search' },
  accessibility: {
    back: 'Go back',
    bookmark: 'Toggle bookmark',
    play: 'Play song',
    pause: 'Pause song',
  },
} as const;
