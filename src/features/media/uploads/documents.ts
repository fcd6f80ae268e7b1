/**
 * The GraphQL texts for uploading images, songs or videos, and chat attachments. The first two
 * kinds have a pair: one mutation asks for an address to put the file to, the other confirms it
 * afterwards.
 */
export const GET_IMAGE_UPLOAD_URL_MUTATION = /* GraphQL */ `
  mutation GetImageUploadUrl($input: ImageUploadUrlInput!) {
    getImageUploadUrl(input: $input) {
      uploadUrl
      key
      publicUrl
    }
  }
`;

export const CONFIRM_IMAGE_UPLOAD_MUTATION = /* GraphQL */ `
  mutation ConfirmImageUpload($input: ConfirmImageUploadInput!) {
    confirmImageUpload(input: $input) {
      success
      key
      publicUrl
    }
  }
`;

/**
 * The `mediaId` given here is what the confirmation has to name.
 */
export const GENERATE_MEDIA_UPLOAD_URL_MUTATION = /* GraphQL */ `
  mutation GenerateMediaUploadUrl($input: MediaUploadUrlInput!) {
    generateMediaUploadUrl(input: $input) {
      mediaId
      uploadUrl
      objectKey
      expiresIn
    }
  }
`;

export const CONFIRM_MEDIA_UPLOAD_MUTATION = /* GraphQL */ `
  mutation ConfirmMediaUpload($input: ConfirmMediaUploadInput!) {
    confirmMediaUpload(input: $input) {
      success
      mediaId
      status
    }
  }
`;

/**
 * Gives the `publicUrl` along with the upload address, before the file is sent.
 */
export const GET_CHAT_ATTACHMENT_UPLOAD_URL_MUTATION = /* GraphQL */ `
  mutation GetChatAttachmentUploadUrl($input: ChatAttachmentUploadUrlInput!) {
    getChatAttachmentUploadUrl(input: $input) {
      uploadUrl
      key
      publicUrl
    }
  }
`;
