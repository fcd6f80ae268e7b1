import type { ApiGetProfileQuery, ApiUpdateProfileMutation } from '#/core/api/operations.generated';
import type { UserProfile } from './records';

type AnsweredProfile =
  ApiGetProfileQuery['getProfile'] | NonNullable<ApiUpdateProfileMutation['updateProfile']['profile']>;

/** `askedFor` is the id of a profile, or of the user it belongs to: it counts where the answer names none. */
export function mapProfile(answer: AnsweredProfile, askedFor: string): UserProfile {
  const profileId = answer.profileId || askedFor;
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
