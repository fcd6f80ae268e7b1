/**
 * Asks for the artists of one genre. The id is required; the limit may be left out.
 */
export const GET_ARTISTS_BY_GENRE_QUERY = /* GraphQL */ `
  query GetArtistsByGenre($genreId: ID!, $limit: Int) {
    getArtistsByGenre(genreId: $genreId, limit: $limit) {
      id
      userId
      email
      username
      fullName
      bio
      profilePicture
      profilePictureUrl
      tier
      isActive
      createdAt
    }
  }
`;
