/*
 * Asks the Google Places web service for suggestions and coordinates. Both kinds of question go
 * through `ask`, which adds the key and hands back the parsed JSON unjudged. `fetchPlaceCoords`
 * turns a bad status into an error, while the autocomplete leaves the status to its caller.
 * `resolveCoords` chains them for a form: the chosen place, then the text, then 0, 0. The requests
 * of one such chain share a single time limit.
 */
import { getEnv } from '#/core/api/configuration';
import { messageOf } from '#/core/api/messageOf';

export interface PlacePrediction {
  /** The whole place as the service words it. */
  description: string;
  placeId: string;
  structuredFormatting?: { mainText: string; secondaryText: string };
}

/** In degrees. Both 0 means that nobody knows. */
export interface PlaceCoords {
  lat: number;
  lng: number;
}

/**
 * This very object is what `resolveCoords` returns when it finds nothing, so its result is for
 * reading, not for changing.
 */
export const DEFAULT_COORDS: Readonly<PlaceCoords> = { lat: 0, lng: 0 };

/**
 * Answers keep the service's own spelling with underscores; the exported types are what the rest
 * of the app sees.
 */
interface Answer {
  status: string;
  error_message?: string;
}

interface AutocompleteAnswer extends Answer {
  predictions: {
    description: string;
    place_id: string;
    structured_formatting?: { main_text: string; secondary_text: string };
  }[];
}

interface DetailsAnswer extends Answer {
  result?: { geometry?: { location?: PlaceCoords } };
}

const SERVICE_URL = 'https://maps.googleapis.com';
/**
 * The clock runs from the moment the signal is made, so it has to be made anew for a call or a
 * chain of calls, never once for the module.
 */
const timeLimit = () => AbortSignal.timeout(10_000);

/** The service's judgement stands in `status`: the caller reads it. */
export async function fetchGooglePlaceAutocomplete(input: string, limit = timeLimit()) {
  const answer = await ask<AutocompleteAnswer>('autocomplete', { input }, limit);
  return {
    ...answer,
    predictions: answer.predictions.map(
      ({ description, place_id, structured_formatting }): PlacePrediction => ({
        description,
        placeId: place_id,
        structuredFormatting: structured_formatting && {
          mainText: structured_formatting.main_text,
          secondaryText: structured_formatting.secondary_text,
        },
      }),
    ),
  };
}

export async function fetchPlaceCoords(placeId: string, limit = timeLimit()): Promise<PlaceCoords> {
  // `fields` restricts the answer to the one part that is read here.
  const answer = await ask<DetailsAnswer>('details', { place_id: placeId, fields: 'geometry' }, limit);
  const location = answer.result?.geometry?.location;
  // An OK without a location fails as well, so a caller never gets coordinates that are half
  // there.
  if (answer.status !== 'OK' || !location) {
    throw new Error(answer.error_message ?? 'Failed to fetch location coordinates');
  }
  return { lat: location.lat, lng: location.lng };
}

/**
 * The coordinates to save with a place: of the chosen one, else of the first that the text finds. Never fails and
 * never takes longer than the time limit: a form waits for it.
 */
export async function resolveCoords({
  placeId,
  text,
}: {
  placeId: string | null;
  text: string;
}): Promise<PlaceCoords> {
  // Made once for up to three requests: details of the chosen place, search by text, details of
  // what was found. If the first takes 7 of the 10 seconds, 3 remain for the others.
  const limit = timeLimit();
  if (placeId) {
    try {
      // The `await` matters: without it a rejection would leave the function past this `catch`,
      // and the text would not be tried.
      return await fetchPlaceCoords(placeId, limit);
    } catch (error) {
      console.error('Error fetching coords:', messageOf(error));
    }
  }
  // Blank text would find nothing, so it costs no request.
  if (!text.trim()) return DEFAULT_COORDS;
  try {
    const { predictions } = await fetchGooglePlaceAutocomplete(text.trim(), limit);
    const found = predictions[0]?.placeId;
    // The status isn't looked at: an answer with an empty list ends in the default whatever its
    // reason.
    return found ? await fetchPlaceCoords(found, limit) : DEFAULT_COORDS;
  } catch (error) {
    console.error('Error geocoding fallback address:', messageOf(error));
    return DEFAULT_COORDS;
  }
}

async function ask<Reply>(
  question: 'autocomplete' | 'details',
  parameters: Record<string, string>,
  limit: AbortSignal,
): Promise<Reply> {
  // Read for each request, so a missing key rejects before anything is sent; `resolveCoords` logs
  // that and falls back.
  const key = getEnv('GOOGLE_PLACE_API_KEY');
  if (!key) throw new Error('Google Places API key is not configured');

  const host = getEnv('GOOGLE_PLACE_API_URL') ?? SERVICE_URL;
  // `URLSearchParams` escapes what was typed, such as spaces and "&". The key is spread last, so
  // no parameter can replace it.
  const url = `${host}/maps/api/place/${question}/json?${new URLSearchParams({ ...parameters, key })}`;
  const response = await fetch(url, { signal: limit });
  return response.json();
}
