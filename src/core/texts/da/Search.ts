/**
 * Supplies Danish texts for searching, filtering results by tab and managing recent searches.
 * Clearing everything has a confirmation title and message, while removing one entry has only a
 * label. searchPrompt suits a search not yet made, noResults one that found nothing.
 */
export const Search = {
  placeholder: 'Søg',
  cancel: 'Annuller',
  noResults: 'Ingen resultater fundet',
  searchPrompt: 'Søg efter kunstnere, sange, albums og videoer',
  recentSearches: 'Seneste søgninger',
  clearAll: 'Ryd alle',
  clearAllConfirmTitle: 'Ryd seneste søgninger?',
  clearAllConfirmMessage: 'Alle dine seneste søgninger bliver fjernet fra historikken.',
  removeRecent: 'Fjern fra seneste søgninger',
  tabs: {
    all: 'Alt',
    artists: 'Kunstnere',
    albums: 'Albums',
    songs: 'Sange',
    videos: 'Videoer',
  },
  accessibility: {
    goBack: 'Gå tilbage',
    clearText: 'Ryd tekst',
    cancelSearch: 'Annuller søgning',
  },
};
