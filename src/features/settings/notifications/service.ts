import { graphqlRequest } from '#/core/api/graphql';
import { requireNoRefusal } from '#/core/api/requireSuccess';
import { GET_NOTIFICATION_STATUS_QUERY, UPDATE_NOTIFICATION_STATUS_MUTATION } from './documents';

/** Whether the back end sends notifications to the profile. */
export async function getNotificationStatus(profileId: string): Promise<boolean> {
  const { getNotificationStatus: answer } = await graphqlRequest(GET_NOTIFICATION_STATUS_QUERY, {
    profileId,
  });
  return requireNoRefusal(answer).isEnableNotifications;
}

export async function updateNotificationStatus(
  profileId: string,
  isEnableNotifications: boolean,
): Promise<void> {
  const input = { profileId, isEnableNotifications };
  const { updateNotificationStatus: answer } = await graphqlRequest(UPDATE_NOTIFICATION_STATUS_MUTATION, {
    input,
  });
  requireNoRefusal(answer);
}
