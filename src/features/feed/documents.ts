const FEED_ITEMS_FRAGMENT = /* GraphQL */ `
  fragment FeedItems on FeedItemPage {
    items {
      ... on FeedPost {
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
      ... on FeedEvent {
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
      ... on FeedSong {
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
      ... on FeedAlbum {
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
      ... on FeedVideo {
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
      ... on FeedCompetition {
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
    }
    pagination {
      limit
      hasMore
      nextCursor
    }
  }
`;

// `<const>` in front, because the type generator passes over a text with `as const` behind it.
export const GET_FEED_QUERY = <const>/* GraphQL */ `
  query GetFeed($profileId: ID!, $limit: Int, $cursor: String) {
    getFeed(profileId: $profileId, limit: $limit, cursor: $cursor) {
      success
      message
      data {
        ...FeedItems
      }
    }
  }
  ${FEED_ITEMS_FRAGMENT}
`;

export const GET_DISCOVER_FEED_QUERY = <const>/* GraphQL */ `
  query GetDiscoverFeed($limit: Int, $cursor: String) {
    getDiscoverFeed(limit: $limit, cursor: $cursor) {
      success
      message
      data {
        ...FeedItems
      }
    }
  }
  ${FEED_ITEMS_FRAGMENT}
`;
