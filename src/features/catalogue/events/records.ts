import type { ApiGetEventsByProfileIdQuery } from '#/core/api/operations.generated';
import { QUERY_KEYS } from '#/core/constants/queryKeys';

/** An event as its artist's list tells of it. Day and time are those on a clock at the venue. */
export type ArtistEventSummary = ApiGetEventsByProfileIdQuery['getEventsByProfileId'][number];

export const EVENT_QUERY_KEYS = {
  all: [QUERY_KEYS.EVENTS] as const,
  byProfile: (profileId: string | null) => [QUERY_KEYS.EVENTS, QUERY_KEYS.PROFILE, profileId] as const,
};
