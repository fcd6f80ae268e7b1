/*
 * Holds the suggestions for a search field and lets the last search win. Every search and every
 * clearing raises a shared count; a search remembers its own number and stores its answer if that
 * is still the latest. `findPlaces` turns failures into a state with an error, so a search doesn't
 * reject when the service fails.
 */
import { useRef, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { fetchGooglePlaceAutocomplete, type PlacePrediction } from './googlePlaces';

interface Suggestions {
  places: PlacePrediction[];
  loading: boolean;
  error: string | null;
}

const NOTHING: Suggestions = { places: [], loading: false, error: null };

/** The suggestions for what was typed last. An answer to anything older, or from before a clearing, is dropped. */
export function useGooglePlaces() {
  const [suggestions, setSuggestions] = useState(NOTHING);
  // A ref, not state: a search that began in an earlier render has to see the number as it is now.
  const latestSearch = useRef(0);

  const clearPlaces = () => {
    latestSearch.current += 1;
    setSuggestions(NOTHING);
  };

  /** Resolves with the answer, unless it came too late. */
  const searchPlaces = async (text: string): Promise<Suggestions | null> => {
    if (!text.trim()) {
      clearPlaces();
      return null;
    }

    latestSearch.current += 1;
    const search = latestSearch.current;
    // The old places stay in view until the answer comes; just the error goes at once.
    setSuggestions(({ places }) => ({ places, loading: true, error: null }));
    const found = await findPlaces(text);
    // If "Ode" was search 1 and "Aar" has made the count 2, the answer to "Ode" ends here, and
    // loading stays on for "Aar".
    if (search !== latestSearch.current) return null;
    setSuggestions(found);
    return found;
  };

  return { ...suggestions, searchPlaces, clearPlaces };
}

async function findPlaces(text: string): Promise<Suggestions> {
  try {
    const { status, error_message, predictions } = await fetchGooglePlaceAutocomplete(text);
    // Finding nothing is a proper answer: an empty list without an error.
    if (status === 'ZERO_RESULTS') return NOTHING;
    if (status !== 'OK') throw new Error(error_message ?? 'Failed to fetch places');
    return { places: predictions, loading: false, error: null };
  } catch (error) {
    // An error without words still needs a text, since a blank one would look like no error.
    return { places: [], loading: false, error: messageOf(error) || 'An error occurred' };
  }
}
