export const GET_NOTIFICATION_STATUS_QUERY = /* GraphQL */ `
  query GetNotificationStatus($profileId: ID!) {
    getNotificationStatus(profileId: $profileId) {
      success
      message
      isEnableNotifications
    }
  }
`;

export const UPDATE_NOTIFICATION_STATUS_MUTATION = /* GraphQL */ `
  mutation UpdateNotificationStatus($input: UpdateNotificationStatusInput!) {
    updateNotificationStatus(input: $input) {
      success
      message
      isEnableNotifications
    }
  }
`;
