export const GET_POSTS_BY_ARTIST_PROFILE_QUERY = /* GraphQL */ `
  query GetPostByArtistProfile($profileId: ID!, $userId: ID) {
    getPostByArtistProfile(profileId: $profileId, userId: $userId) {
      id
      userId
      profileId
      text
      images
      isExclusive
      createdAt
      updatedAt
    }
  }
`;

export const GET_POST_BY_ID_QUERY = /* GraphQL */ `
  query GetPostById($postId: ID!, $userId: ID) {
    getPostById(postId: $postId, userId: $userId) {
      id
      userId
      profileId
      text
      images
      isExclusive
      createdAt
      updatedAt
    }
  }
`;

export const DELETE_POST_MUTATION = /* GraphQL */ `
  mutation DeletePost($postId: ID!, $profileId: ID!) {
    deletePost(postId: $postId, profileId: $profileId) {
      success
      message
    }
  }
`;

export const CREATE_POST_MUTATION = /* GraphQL */ `
  mutation CreatePost($input: CreatePostInput!) {
    createPost(input: $input) {
      success
      message
      data {
        id
        userId
        profileId
        text
        images
        isExclusive
        createdAt
        updatedAt
      }
    }
  }
`;

export const UPDATE_POST_MUTATION = /* GraphQL */ `
  mutation UpdatePost($postId: ID!, $input: UpdatePostInput!) {
    updatePost(postId: $postId, input: $input) {
      success
      message
      data {
        id
        userId
        profileId
        text
        images
        isExclusive
        createdAt
        updatedAt
      }
    }
  }
`;
