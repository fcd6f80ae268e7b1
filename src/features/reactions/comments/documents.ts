export const GET_COMMENTS_QUERY = /* GraphQL */ `
  query GetComments($contentId: ID!, $type: CommentContentType!) {
    getComments(contentId: $contentId, type: $type) {
      id
      profileId
      contentId
      type
      username
      avatar
      role
      text
      createdAt
      updatedAt
      replyCount
    }
  }
`;

export const GET_COMMENT_REPLIES_QUERY = /* GraphQL */ `
  query GetCommentReplies($commentId: ID!) {
    getCommentReplies(commentId: $commentId) {
      id
      profileId
      username
      avatar
      role
      text
      createdAt
      updatedAt
    }
  }
`;

export const CREATE_COMMENT_MUTATION = /* GraphQL */ `
  mutation CreateComment($input: CreateCommentInput!) {
    createComment(input: $input) {
      success
      data {
        id
        profileId
        text
      }
    }
  }
`;

export const DELETE_COMMENT_MUTATION = /* GraphQL */ `
  mutation DeleteComment($commentId: ID!, $profileId: ID!) {
    deleteComment(commentId: $commentId, profileId: $profileId) {
      statusCode
      success
      message
    }
  }
`;

export const CREATE_COMMENT_REPLY_MUTATION = /* GraphQL */ `
  mutation CreateCommentReply($input: CreateCommentReplyInput!) {
    createCommentReply(input: $input) {
      success
      data {
        id
      }
    }
  }
`;

export const DELETE_COMMENT_REPLY_MUTATION = /* GraphQL */ `
  mutation DeleteCommentReply($replyId: ID!, $profileId: ID!) {
    deleteCommentReply(replyId: $replyId, profileId: $profileId) {
      statusCode
      success
      message
    }
  }
`;
