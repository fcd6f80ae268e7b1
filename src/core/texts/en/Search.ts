/**
 * Wording for a search across artists, songs, albums and videos. Before a search there are the
 * prompt and the recent searches, which can be removed singly or all at once; clearing all has a
 * title and message to confirm it. clearText and cancelSearch stay separate labels, since one
 * empties the field and the other leaves the search.
 */
export const Search = {
  placeholder: 'Search',
  cancel: 'Cancel',
  noResults: 'No results found',
  searchPrompt: 'Search for artists, songs, albums and videos',
  recentSearches: 'Recent searches',
  clearAll: 'Clear all',
  clearAllConfirmTitle: 'Clear recent searches?',
  clearAllConfirmMessage: 'This will remove all recent searches from your history.',
  removeRecent: 'Remove from recent searches',
  tabs: {
    all: 'All',
    artists: 'Artists',
    albums: 'Albums',
    songs: 'Songs',
    videos: 'Videos',
  },
  accessibility: {
    goBack: 'Go back',
    clearText: 'Clear text',
    cancelSearch: 'Cancel search',
  },
} as const;
