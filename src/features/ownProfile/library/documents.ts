export const MY_LIBRARY_COUNTS_QUERY = /* GraphQL */ `
  query MyLibraryCounts($profileId: ID!) {
    myLibraryCounts(profileId: $profileId) {
      message
      counts {
        SONG
        VIDEO
        ALBUM
        PLEDGE
        POST
        PITCH
        total
      }
    }
  }
`;
