export const GET_GENRES_QUERY = /* GraphQL */ `
  query GetGenres {
    getGenres {
      id
      name
      imageUrl
    }
  }
`;
