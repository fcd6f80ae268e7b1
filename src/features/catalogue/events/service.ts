import { graphqlRequest } from '#/core/api/graphql';
import type { ApiCreateEventInput, ApiUpdateEventInput } from '#/core/api/operations.generated';
import { requireSuccess } from '#/core/api/requireSuccess';
import { withoutEmpty } from '#/core/api/withoutEmpty';
import {
  CREATE_EVENT_MUTATION,
  GET_EVENT_BY_ID_QUERY,
  GET_EVENTS_BY_PROFILE_ID_QUERY,
  GET_NEARBY_EVENTS_QUERY,
  UPDATE_EVENT_MUTATION,
} from './documents';
import type {
  ArtistEvent,
  ArtistEventSummary,
  NearbyEvent,
  NearbyEventsPlace,
  PublishedEvent,
} from './records';

export async function getEventsByProfileId(artistProfileId: string): Promise<ArtistEventSummary[]> {
  const answer = await graphqlRequest(GET_EVENTS_BY_PROFILE_ID_QUERY, { artistProfileId });
  return answer.getEventsByProfileId;
}

export async function getNearbyEvents(place: NearbyEventsPlace): Promise<NearbyEvent[]> {
  return (await graphqlRequest(GET_NEARBY_EVENTS_QUERY, place)).getNearbyEvents;
}

export async function getEventById(eventId: string): Promise<ArtistEvent | null> {
  return (await graphqlRequest(GET_EVENT_BY_ID_QUERY, { eventId })).getEventById;
}

/** Null when the server doesn't tell what it has made. */
export async function createEvent(event: ApiCreateEventInput): Promise<PublishedEvent | null> {
  const input = { ...withoutEmpty(event), ticketPurchaseLinks: event.ticketPurchaseLinks };
  const { createEvent: answer } = await graphqlRequest(CREATE_EVENT_MUTATION, { input });
  return requireSuccess(answer).data;
}

/** What the input leaves out stays as it is. */
export async function updateEvent(eventId: string, input: ApiUpdateEventInput): Promise<void> {
  requireSuccess((await graphqlRequest(UPDATE_EVENT_MUTATION, { eventId, input })).updateEvent);
}
