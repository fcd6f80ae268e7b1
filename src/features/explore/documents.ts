/**
 * GraphQL queries for tracks, albums, videos and competitions, kept as plain strings. Each takes
 * one optional limit, since Int without "!" may be null or left out. No field has an alias, so the
 * answer's keys are spelled exactly as here, and code that reads them depends on that spelling.
 */
export const GET_TRENDING_TRACKS_QUERY = /* GraphQL */ `
  query GetTrendingTracks($limit: Int) {
    getTrendingTracks(limit: $limit) {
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
      isTrending
      createdAt
      updatedAt
    }
  }
`;

/**
 * The key is artworkKey here but artWorkKey for tracks, so the two answers can't share one record
 * type unchanged. Songs come nested in their album, with their own exclusive and published flags.
 */
export const GET_RECENT_RELEASED_ALBUMS_QUERY = /* GraphQL */ `
  query GetRecentReleasedAlbums($limit: Int) {
    getRecentReleasedAlbums(limit: $limit) {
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
      likeCount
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

export const GET_RECOMMENDED_VIDEOS_QUERY = /* GraphQL */ `
  query GetRecommendedVideos($limit: Int) {
    getRecommendedVideos(limit: $limit) {
      id
      title
      description
      coverImageUrl
      videoUrl
      userId
      profileId
      artistName
      artistAvatar
      createdAt
    }
  }
`;

/**
 * Asks for isExclusive and hasAccess separately, so neither has to be derived from the other.
 */
export const GET_CURRENT_COMPETITIONS_QUERY = /* GraphQL */ `
  query GetCurrentCompetitions($limit: Int) {
    getCurrentCompetitions(limit: $limit) {
      id
      profileId
      title
      shortInfo
      startDate
      endDate
      isExclusive
      hasAccess
      imageUrl
      artistName
      artistUsername
    }
  }
`;
