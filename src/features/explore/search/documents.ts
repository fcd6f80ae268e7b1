export const SEARCH_QUERY = /* GraphQL */ `
  query Search($input: SearchInput!) {
    search(input: $input) {
      artists {
        id
        username
        fullName
        profilePicture
        tier
        isTrending
      }
      songs {
        id
        profileId
        title
        mainArtist
        artWorkUrl
        artistUsername
        isExclusive
        isPublished
      }
      videos {
        id
        title
        description
        coverImageUrl
        artistName
        isExclusive
        isPublished
      }
      albums {
        id
        title
        description
        artWorkUrl
        mainArtists
        isExclusive
        isPublished
      }
      posts {
        id
        text
        images
        authorName
        authorUsername
        authorAvatar
        isExclusive
      }
      events {
        id
        title
        address
        date
        time
        isExclusive
        coverImage
        artistName
      }
    }
  }
`;
