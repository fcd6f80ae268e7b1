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
