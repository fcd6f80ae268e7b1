export const CONTENT_LIKERS_QUERY = /* GraphQL */ `
  query ContentLikers($contentId: ID!, $type: LikeContentType!) {
    contentLikers(contentId: $contentId, type: $type) {
      profileId
      fullName
      username
      profileUrl
      isVerified
      role
      isFollowing
    }
  }
`;

export const POST_LIKE_STATS_QUERY = /* GraphQL */ `
  query PostLikeStats($contentId: ID!, $type: LikeContentType!) {
    contentLikers(contentId: $contentId, type: $type) {
      profileId
    }
  }
`;

export const TOGGLE_LIKE_MUTATION = /* GraphQL */ `
  mutation ToggleLike($contentId: ID!, $type: LikeContentType!, $profileId: ID!) {
    toggleLike(contentId: $contentId, type: $type, profileId: $profileId) {
      success
      message
      liked
      count
    }
  }
`;
