export const DELETE_EVENT_MUTATION = /* GraphQL */ `
  mutation DeleteEvent($eventId: ID!, $profileId: ID!) {
    deleteEvent(eventId: $eventId, profileId: $profileId) {
      success
      message
    }
  }
`;
