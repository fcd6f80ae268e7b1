/**
 * Holds the texts of two queries that ask for the songs to play around a given one, either from a
 * profile or from an album. Both give items of the same shape under `data`, each with its
 * `position`, beside `success` and `message`.
 */
export const GET_PLAY_SONG_LISTS_QUERY = /* GraphQL */ `
  query GetPlaySongLists($profileId: ID!, $songId: ID!) {
    getPlaySongLists(profileId: $profileId, songId: $songId) {
      success
      message
      data {
        items {
          id
          type
          profileId
          title
          mainArtist
          genreId
          isrc
          artWorkKey
          artWorkUrl
          isExclusive
          isPublished
          isBookmarked
          counts {
            likeCount
            commentCount
          }
          createdAt
          updatedAt
          artistName
          artistPicture
          songUrl
          songUrlExpiresIn
          position
        }
      }
    }
  }
`;

/**
 * Only `$shuffle` may be left out. The item fields repeat those above, so a field that is added to
 * one query has to be added to the other as well.
 */
export const GET_PLAY_ALBUM_LISTS_QUERY = /* GraphQL */ `
  query GetPlayAlbumLists($profileId: ID!, $albumId: ID!, $songId: ID!, $shuffle: Boolean) {
    getPlayAlbumLists(profileId: $profileId, albumId: $albumId, songId: $songId, shuffle: $shuffle) {
      success
      message
      data {
        items {
          id
          type
          profileId
          title
          mainArtist
          genreId
          isrc
          artWorkKey
          artWorkUrl
          isExclusive
          isPublished
          isBookmarked
          counts {
            likeCount
            commentCount
          }
          createdAt
          updatedAt
          artistName
          artistPicture
          songUrl
          songUrlExpiresIn
          position
        }
      }
    }
  }
`;
