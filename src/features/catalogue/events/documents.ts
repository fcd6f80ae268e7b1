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

export const GET_NEARBY_EVENTS_QUERY = /* GraphQL */ `
  query GetNearbyEvents($latitude: Float, $longitude: Float, $radiusKm: Float, $limit: Int) {
    getNearbyEvents(latitude: $latitude, longitude: $longitude, radiusKm: $radiusKm, limit: $limit) {
      id
      title
      artistName
      address
      distanceKm
      date
      time
      isExclusive
      coverImage
    }
  }
`;

export const GET_EVENT_BY_ID_QUERY = /* GraphQL */ `
  query GetEventById($eventId: ID!) {
    getEventById(eventId: $eventId) {
      id
      profileId
      title
      ticketPurchaseLinks
      date
      time
      address
      venueName
      eventDetails
      artistName
      artistPicture
      coverImage
    }
  }
`;

export const CREATE_EVENT_MUTATION = /* GraphQL */ `
  mutation CreateEvent($input: CreateEventInput!) {
    createEvent(input: $input) {
      success
      message
      data {
        id
        userId
        profileId
        title
        date
        time
        venueName
        address
        latitude
        longitude
        eventDetails
        ticketPurchaseLinks
        images
        isExclusive
        isPublished
        createdAt
        updatedAt
      }
    }
  }
`;

export const UPDATE_EVENT_MUTATION = /* GraphQL */ `
  mutation UpdateEvent($eventId: ID!, $input: UpdateEventInput!) {
    updateEvent(eventId: $eventId, input: $input) {
      success
      message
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
