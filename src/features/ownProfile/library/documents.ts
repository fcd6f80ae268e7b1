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

export const GET_LIBRARY_PITCHES_QUERY = /* GraphQL */ `
  query GetLibraryPitches($profileId: ID!) {
    getLibraryPitches(profileId: $profileId) {
      message
      pitches {
        id
        brandName
        title
        category
        honorariumAmount
        honorariumCurrency
        endAt
        coverImage
        isBookmarked
        savedAt
      }
    }
  }
`;
