export const GET_VIDEOS_BY_ARTIST_QUERY = /* GraphQL */ `
  query GetVideosByArtist($profileId: ID!, $userId: ID) {
    getVideosByArtist(profileId: $profileId, userId: $userId) {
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
    }
  }
`;

export const GET_VIDEO_BY_ID_QUERY = /* GraphQL */ `
  query GetVideoById($videoId: ID!) {
    getVideoById(videoId: $videoId) {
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
    }
  }
`;

export const DELETE_VIDEO_MUTATION = /* GraphQL */ `
  mutation DeleteVideo($videoId: ID!, $profileId: ID!) {
    deleteVideo(videoId: $videoId, profileId: $profileId) {
      success
      message
    }
  }
`;

export const CREATE_VIDEO_MUTATION = /* GraphQL */ `
  mutation CreateVideo($input: CreateVideoInput!) {
    createVideo(input: $input) {
      success
      message
      data {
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
      }
    }
  }
`;

export const UPDATE_VIDEO_MUTATION = /* GraphQL */ `
  mutation UpdateVideo($videoId: ID!, $input: UpdateVideoInput!) {
    updateVideo(videoId: $videoId, input: $input) {
      success
      message
      data {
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
      }
    }
  }
`;
