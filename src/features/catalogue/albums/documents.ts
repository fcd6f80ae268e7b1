export const GET_ALBUMS_BY_ARTIST_QUERY = /* GraphQL */ `
  query GetAlbumsByArtist($profileId: ID!, $userId: ID) {
    getAlbumsByArtist(profileId: $profileId, userId: $userId) {
      id
      artistId
      profileId
      title
      description
      artworkKey
      artWorkUrl
      mainArtists
      genreId
      isExclusive
      isPublished
      createdAt
      updatedAt
    }
  }
`;

export const GET_ALBUM_BY_ID_QUERY = /* GraphQL */ `
  query GetAlbumById($albumId: ID!, $userId: ID) {
    getAlbumById(albumId: $albumId, userId: $userId) {
      id
      artistId
      profileId
      title
      description
      artworkKey
      artWorkUrl
      mainArtists
      genreId
      isExclusive
      isPublished
      createdAt
      updatedAt
      albumSongs {
        id
        albumId
        title
        mediaId
        isrc
        isExclusive
        isPublished
        createdAt
        updatedAt
        songUrl
        songUrlExpiresIn
      }
    }
  }
`;

export const DELETE_ALBUM_MUTATION = /* GraphQL */ `
  mutation DeleteAlbum($input: DeleteAlbumInput!) {
    deleteAlbum(input: $input) {
      success
      message
    }
  }
`;

export const CREATE_ALBUM_MUTATION = /* GraphQL */ `
  mutation CreateAlbum($input: CreateAlbumInput!) {
    createAlbum(input: $input) {
      success
      message
      data {
        id
        artistId
        profileId
        title
        description
        artworkKey
        artWorkUrl
        mainArtists
        genreId
        isExclusive
        isPublished
        createdAt
        updatedAt
      }
    }
  }
`;

export const UPDATE_ALBUM_MUTATION = /* GraphQL */ `
  mutation UpdateAlbum($albumId: ID!, $profileId: ID!, $input: UpdateAlbumInput!) {
    updateAlbum(albumId: $albumId, profileId: $profileId, input: $input) {
      success
      message
      data {
        id
        artistId
        profileId
        title
        description
        artworkKey
        artWorkUrl
        mainArtists
        genreId
        isExclusive
        isPublished
        createdAt
        updatedAt
      }
    }
  }
`;
