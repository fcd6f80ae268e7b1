export const GET_TRENDING_ARTISTS_QUERY = /* GraphQL */ `
  query GetTrendingArtists($limit: Int) {
    getTrendingArtists(limit: $limit) {
      id
      userId
      username
      fullName
      profilePictureUrl
      isTrending
    }
  }
`;
