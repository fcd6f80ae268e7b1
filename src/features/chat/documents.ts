export const SEND_DM_MESSAGE_MUTATION = /* GraphQL */ `
  mutation SendDmMessage($recipientProfileId: ID!, $messageId: ID!, $input: DmMessageInput!) {
    sendDmMessage(recipientProfileId: $recipientProfileId, messageId: $messageId, input: $input) {
      messageId
      remainingCredits
    }
  }
`;
