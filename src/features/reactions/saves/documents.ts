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

export const GET_LIBRARY_SONGS_QUERY = /* GraphQL */ `
  query GetLibrarySongs($profileId: ID!) {
    getLibrarySongs(profileId: $profileId) {
      message
      songs {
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
        songUrl
        songUrlExpiresIn
        isExclusive
        isPublished
        createdAt
        updatedAt
        savedAt
      }
    }
  }
`;

export const GET_LIBRARY_ALBUMS_QUERY = /* GraphQL */ `
  query GetLibraryAlbums($profileId: ID!) {
    getLibraryAlbums(profileId: $profileId) {
      message
      albums {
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
        savedAt
      }
    }
  }
`;

export const GET_LIBRARY_VIDEOS_QUERY = /* GraphQL */ `
  query GetLibraryVideos($profileId: ID!) {
    getLibraryVideos(profileId: $profileId) {
      message
      videos {
        id
        userId
        profileId
        mediaId
        title
        description
        coverImageUrl
        coverImageKey
        isExclusive
        isPublished
        videoUrl
        videoUrlExpiresIn
        createdAt
        updatedAt
        savedAt
      }
    }
  }
`;

export const GET_LIBRARY_POSTS_QUERY = /* GraphQL */ `
  query GetLibraryPosts($profileId: ID!) {
    getLibraryPosts(profileId: $profileId) {
      message
      posts {
        id
        userId
        profileId
        text
        images
        isExclusive
        isPublished
        createdAt
        updatedAt
        savedAt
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

export const SAVE_CONTENT_MUTATION = /* GraphQL */ `
  mutation SaveContent($profileId: ID!, $contentId: ID!, $contentType: SavedContentType!) {
    saveContent(profileId: $profileId, contentId: $contentId, contentType: $contentType) {
      id
      userId
      profileId
      contentId
      contentType
      createdAt
    }
  }
`;

export const UNSAVE_CONTENT_MUTATION = /* GraphQL */ `
  mutation UnsaveContent($profileId: ID!, $contentId: ID!, $contentType: SavedContentType!) {
    unsaveContent(profileId: $profileId, contentId: $contentId, contentType: $contentType) {
      success
      message
    }
  }
`;
