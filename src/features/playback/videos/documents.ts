export const GET_PLAY_VIDEO_LISTS_QUERY = /* GraphQL */ `
  query GetPlayVideoLists($profileId: ID!, $videoId: ID!) {
    getPlayVideoLists(profileId: $profileId, videoId: $videoId) {
      success
      message
      data {
        items {
          id
          profileId
          title
          coverImageUrl
          videoUrl
          isBookmarked
          counts {
            likeCount
            commentCount
          }
          artistName
          position
        }
      }
    }
  }
`;
