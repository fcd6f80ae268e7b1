// No fragment is on the type of the whole page: servers have no common name for it.
const FEED_ITEM_FRAGMENTS = /* GraphQL */ `
  fragment PostItem on FeedPost {
    id
    type
    profileId
    text
    images
    isExclusive
    isBookmarked
    counts {
      likeCount
      commentCount
    }
    createdAt
    updatedAt
    artistName
    artistPicture
  }
  fragment EventItem on FeedEvent {
    id
    type
    profileId
    title
    date
    time
    address
    venueName
    eventDetails
    ticketPurchaseLinks
    coverImage
    isExclusive
    isBookmarked
    counts {
      likeCount
      commentCount
    }
    createdAt
    artistName
    artistPicture
  }
  fragment SongItem on FeedSong {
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
  }
  fragment AlbumItem on FeedAlbum {
    id
    type
    profileId
    title
    description
    artworkKey
    artWorkUrl
    mainArtists
    genreId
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
  }
  fragment VideoItem on FeedVideo {
    id
    type
    profileId
    title
    description
    coverImageKey
    coverImageUrl
    videoUrl
    videoUrlExpiresIn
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
  }
  fragment CompetitionItem on FeedCompetition {
    id
    type
    profileId
    title
    shortInfo
    description
    startDate
    endDate
    coverImage
    isExclusive
    isBookmarked
    counts {
      likeCount
      commentCount
    }
    createdAt
    updatedAt
    artistName
    artistPicture
    participantAvatars
    entryCount
  }
`;

// `<const>` in front, because the type generator passes over a text with `as const` behind it. Null asks for the first page.
export const GET_FEED_QUERY = <const>/* GraphQL */ `
  query GetFeed($profileId: ID!, $limit: Int, $cursor: String = null) {
    getFeed(profileId: $profileId, limit: $limit, cursor: $cursor) {
      success
      message
      data {
        items {
          ...PostItem
          ...EventItem
          ...SongItem
          ...AlbumItem
          ...VideoItem
          ...CompetitionItem
        }
        pagination {
          limit
          hasMore
          nextCursor
        }
      }
    }
  }
  ${FEED_ITEM_FRAGMENTS}
`;

export const GET_DISCOVER_FEED_QUERY = <const>/* GraphQL */ `
  query GetDiscoverFeed($limit: Int, $cursor: String = null) {
    getDiscoverFeed(limit: $limit, cursor: $cursor) {
      success
      message
      data {
        items {
          ...PostItem
          ...EventItem
          ...SongItem
          ...AlbumItem
          ...VideoItem
          ...CompetitionItem
        }
        pagination {
          limit
          hasMore
          nextCursor
        }
      }
    }
  }
  ${FEED_ITEM_FRAGMENTS}
`;
