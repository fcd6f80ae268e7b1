/**
 * Wording for a location search with suggestions. The 3 in minimumCharacters is plain text, not a
 * placeholder, so it has to change together with the threshold of the search. With a count of 4,
 * "found" reads "Suggestions: 4".
 */
export const LocationPicker = {
  placeholder: 'Location',
  clear: 'Clear location',
  loading: 'Loading...',
  minimumCharacters: 'Type at least 3 characters to search',
  found: 'Suggestions: {count}',
  noResults: 'No results found',
  unavailable: "Places can't be searched right now. What you type is enough.",
  startTyping: 'Start typing to search locations',
  close: 'Close location suggestions',
} as const;
