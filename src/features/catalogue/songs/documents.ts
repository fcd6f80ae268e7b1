export const GET_SONGS_BY_ARTIST_QUERY = /* GraphQL */ `
  query GetSongsByArtist($profileId: ID!, $userId: ID) {
    getSongsByArtist(profileId: $profileId, userId: $userId) {
      id
      userId
      profileId
      mediaId
      title
      mainArtist
      genreId
      isrc
      artWorkKey
      artWorkUrl
      duration
      isExclusive
      isPublished
      createdAt
      updatedAt
    }
  }
`;

export const DELETE_SONG_MUTATION = /* GraphQL */ `
  mutation DeleteSong($songId: ID!, $profileId: ID!) {
    deleteSong(songId: $songId, profileId: $profileId) {
      success
      message
    }
  }
`;

export const CREATE_SONG_MUTATION = /* GraphQL */ `
  mutation CreateSong($input: CreateSongInput!) {
    createSong(input: $input) {
      success
      message
      data {
        id
        profileId
        mediaId
        title
        mainArtist
        genreId
        isrc
        artWorkKey
        artWorkUrl
        isExclusive
        isPublished
        createdAt
        updatedAt
      }
    }
  }
`;

export const UPDATE_SONG_MUTATION = /* GraphQL */ `
  mutation UpdateSong($songId: ID!, $input: UpdateSongInput!) {
    updateSong(songId: $songId, input: $input) {
      success
      message
      data {
        id
        profileId
        mediaId
        title
        mainArtist
        genreId
        isrc
        artWorkKey
        artWorkUrl
        isExclusive
        isPublished
        createdAt
        updatedAt
      }
    }
  }
`;
