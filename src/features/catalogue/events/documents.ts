export const GET_EVENTS_BY_PROFILE_ID_QUERY = /* GraphQL */ `
  query GetEventsByProfileId($artistProfileId: ID!) {
    getEventsByProfileId(artistProfileId: $artistProfileId) {
      id
      title
      address
      date
      time
      isExclusive
      coverImage
    }
  }
`;

export const DELETE_EVENT_MUTATION = /* GraphQL */ `
  mutation DeleteEvent($eventId: ID!, $profileId: ID!) {
    deleteEvent(eventId: $eventId, profileId: $profileId) {
      success
      message
    }
  }
`;
