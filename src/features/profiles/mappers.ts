import type { ApiGetProfileQuery, ApiUpdateProfileMutation } from '#/core/api/operations.generated';
import type { UserProfile } from './records';

type AnsweredProfile =
  ApiGetProfileQuery['getProfile'] | NonNullable<ApiUpdateProfileMutation['updateProfile']['profile']>;

export function mapProfile(answer: AnsweredProfile): UserProfile {
  const profileId = answer.profileId || answer.id;
  return {
    ...answer,
    id: profileId,
    profileId,
    userId: answer.id,
    email: answer.email ?? '',
    locationId: answer.locationId ?? '',
    locationName: answer.locationName ?? '',
    profilePicture: answer.profilePicture ?? '',
    bio: answer.bio ?? '',
    link: answer.link ?? '',
  };
}
