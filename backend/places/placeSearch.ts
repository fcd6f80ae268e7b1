/*
 * Answers autocomplete and details requests for places, in JSON, from the table of known places.
 * The path picks an entry of SERVICES, whose operation name goes to the log and to the faults, and
 * whose answer is a plain object that the handler sends. A fault comes before the check of the
 * key, and that before the real answer.
 */
import type { FaultList } from '../control/faults';
import type { RequestLog } from '../control/requestLog';
import { type Handler, HttpError, sendJson } from '../http/exchange';
import { findPlace, searchPlaces } from './placeList';

const MAX_PREDICTIONS = 5;

/** The two requests of the place search service that the app makes. */
export function servePlaceSearch(faults: FaultList, log: RequestLog): Handler {
  return async ({ response, url: { pathname, searchParams } }) => {
    const service = SERVICES[pathname];
    // Thrown before the log and the faults are touched, so an unknown path leaves no trace in
    // either.
    if (!service) throw new HttpError(404, 'The place search has no such path.');
    // Taking the key out here keeps it from the log and from the answers.
    const { key, ...variables } = Object.fromEntries(searchParams);
    log.add(service.operation, variables);

    const fault = faults.take([service.operation]);
    // When strike resolves to true, the request ends here and nothing more may be sent. Otherwise
    // the fault's message, if it has one, replaces the answer.
    if (fault && (await fault.strike(response))) return;
    const message = fault?.error ?? fault?.refuse;
    if (message) sendJson(response, { status: 'UNKNOWN_ERROR', error_message: message });
    else if (!key) sendJson(response, { status: 'REQUEST_DENIED', error_message: 'The key is missing.' });
    else sendJson(response, service.answer(variables));
  };
}

const SERVICES: Record<string, { operation: string; answer(query: Record<string, string>): object }> = {
  '/maps/api/place/autocomplete/json': {
    operation: 'PlaceAutocomplete',
    answer({ input = '' }) {
      // Blanks hold no words, and a search without words matches the whole table, so they are
      // turned away first.
      if (!input.trim()) return { status: 'INVALID_REQUEST', predictions: [] };
      const predictions = searchPlaces(input)
        .slice(0, MAX_PREDICTIONS)
        .map(([id, { name, area }]) => ({
          description: `${name}, ${area}`,
          place_id: id,
          structured_formatting: { main_text: name, secondary_text: area },
        }));
      return { status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions };
    },
  },
  '/maps/api/place/details/json': {
    operation: 'PlaceDetails',
    answer({ place_id = '' }) {
      const place = findPlace(place_id);
      if (!place) return { status: 'NOT_FOUND' };
      const location = { lat: place.latitude, lng: place.longitude };
      return { status: 'OK', result: { geometry: { location } } };
    },
  },
};
