import type {
  ApiCreateEventMutation,
  ApiGetEventByIdQuery,
  ApiGetEventsByProfileIdQuery,
  ApiGetNearbyEventsQuery,
  ApiGetNearbyEventsQueryVariables,
} from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';
import type { ImageSource } from '#/core/images/imageSource';

/** An event as its artist's list tells of it. Day and time are those on a clock at the venue. */
export type ArtistEventSummary = ApiGetEventsByProfileIdQuery['getEventsByProfileId'][number];

/**
 * An event as its own page shows it. Of an exclusive one, the server tells only subscribers when and where it is.
 * Whether it is exclusive stands in the artist's list.
 */
export type ArtistEvent = NonNullable<ApiGetEventByIdQuery['getEventById']>;

/** An event as the server answers who has just published it. */
export type PublishedEvent = NonNullable<ApiCreateEventMutation['createEvent']['data']>;

export type NearbyEvent = ApiGetNearbyEventsQuery['getNearbyEvents'][number];

/** Around where, within how many kilometres, and how many at most. Each may be left out. */
export type NearbyEventsPlace = ApiGetNearbyEventsQueryVariables;

/** An event as a card of the explore tab. */
export interface ExploreEvent {
  id: string;
  title: string;
  artist: string;
  location: string;
  /** "Jun" and "7", in the phone's language. */
  month: string;
  day: string;
  image: ImageSource;
}

export const EVENT_QUERY_KEYS = {
  all: [QUERY_KEYS.EVENTS] as const,
  byProfile: (profileId: string | null) => [QUERY_KEYS.EVENTS, QUERY_KEYS.PROFILE, profileId] as const,
  detail: (eventId: string | null) => [QUERY_KEYS.EVENTS, 'detail', eventId] as const,
  nearby: (place: NearbyEventsPlace) => [QUERY_KEYS.EVENTS, 'nearby', place] as const,
};
