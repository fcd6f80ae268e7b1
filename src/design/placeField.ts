import { useState } from 'react';
import {
  fetchPlaceCoords,
  type PlaceCoords,
  type PlacePrediction,
  resolveCoords,
} from '#/core/places/googlePlaces';

interface Place {
  text: string;
  /** The chosen suggestion. Null for a text that was only typed. */
  placeId: string | null;
  coords: PlaceCoords | null;
}

const typedPlace = (text: string): Place => ({ text, placeId: null, coords: null });

/**
 * The place of a form, for `<LocationPicker {...place.field} />`. Place id and coordinates always belong to the text
 * that is shown: any other text forgets them, and a late answer for another place is dropped.
 */
export function usePlaceField(initialText = '') {
  const [place, setPlace] = useState(() => typedPlace(initialText));
  const [isSearchDown, setIsSearchDown] = useState(false);

  const hold = (coords: PlaceCoords, { text, placeId }: Place) => {
    if (coords.lat === 0 && coords.lng === 0) return;
    setPlace((now) => (now.text === text && now.placeId === placeId ? { ...now, coords } : now));
  };

  const choose = ({ description, placeId }: PlacePrediction) => {
    const chosen = { text: description, placeId, coords: null };
    setPlace(chosen);
    // A failure costs nothing yet: saving asks again.
    fetchPlaceCoords(placeId).then(
      (coords) => hold(coords, chosen),
      () => {},
    );
  };

  return {
    ...place,
    /** For forms that want one of the suggestions. While there can't be any, a typed text is as good. */
    isChosen: place.placeId !== null || (isSearchDown && place.text.trim() !== ''),
    field: {
      value: place.text,
      // The picker reports a chosen place's text as well: that is no new text.
      onChange: (text: string) => setPlace((now) => (now.text === text ? now : typedPlace(text))),
      onPlaceSelect: choose,
      onSearched: setIsSearchDown,
    },
    /** Shows a saved text, when its record has arrived or the form starts again. */
    fill: (text: string) => setPlace(typedPlace(text)),
    /** For saving: what is known, or else is found within ten seconds, or {0, 0}. */
    resolveCoords: async (): Promise<PlaceCoords> => {
      if (place.coords) return place.coords;
      const coords = await resolveCoords(place);
      hold(coords, place);
      return coords;
    },
  };
}
