/*
 * Answers the queries and mutations about profiles: what a profile shows, its counts, its
 * notification switch and edits to it. Each call first gets the profile through a guard. Reading
 * takes a profile that the caller may see, the notification switch one that the caller owns, and
 * editing one that is also approved. The record that comes back is then read or changed in place,
 * and the answer is built from it.
 */
import { showInLists } from '../chat/participants';
import { countContent } from '../content/access';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type {
  MutationResolvers,
  Profile as ProfileAnswer,
  QueryResolvers,
} from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { hasAccess } from '../subscriptions/access';
import { checkFullName, checkSetup } from './changes';
import { isArtist, requireActingProfile, requireOwnProfile } from './ownership';
import { checkPlace } from './places';
import type { Profile } from './records';
import { checkUsername } from './usernames';

export const profileQueries = {
  getProfile: (_, { profileId }, context) =>
    profileAnswer(context, requireVisibleProfile(context, profileId)),
  getProfileStats(_, { profileId }, context) {
    const { userId } = requireVisibleProfile(context, profileId);
    const { follows, subscriptions, savedContent } = context.database;
    // Subscriptions hang on the user, so two profiles under one address show the same number here,
    // while follows and saved content are counted for the one profile.
    const paid = subscriptions.filter((subscription) => subscription.userId === userId);
    return {
      followingCount: follows.filter(({ followerId }) => followerId === profileId).length,
      subscriptionsCount: paid.filter(hasAccess).length,
      savedContentCount: savedContent.filter((saved) => saved.profileId === profileId).length,
    };
  },
  getArtistProfileStats(_, { profileId }, context) {
    requireVisibleProfile(context, profileId);
    const { follows, subscriptions } = context.database;
    const paid = subscriptions.filter(({ artistProfileId }) => artistProfileId === profileId);
    return {
      followersCount: follows.filter(({ artistId }) => artistId === profileId).length,
      subscribersCount: paid.filter(hasAccess).length,
      contentUploadsCount: countContent(context, profileId),
    };
  },
  getNotificationStatus: (_, { profileId }, context) =>
    notificationStatus(requireOwnProfile(context, profileId)),
} satisfies QueryResolvers;

export const profileMutations = {
  updateProfile(_, { input }, context) {
    const profile = requireActingProfile(context, input.profileId);
    const changes = checkSetup(context, profile, { ...input, genreIds: input.genres });
    // The own profile goes along so that sending the unchanged username again doesn't count as
    // taken.
    if (input.username != null) changes.username = checkUsername(context.database, input.username, profile);
    if (input.fullName != null) changes.fullName = checkFullName(input.fullName);
    // No location leaves the place as it is, but one with an empty name clears it, because
    // `checkPlace` then gives null.
    if (input.location) changes.place = checkPlace(input.location.name, input.location);
    // The new values are gathered first and written in one go, so a refused username or place
    // doesn't leave the profile half changed.
    Object.assign(profile, changes);
    // Has to follow the assignment: it is handed the profile itself and would otherwise work with
    // the old values.
    showInLists(context.documents, profile);
    return { success: true, message: 'Profile updated.', profile: profileAnswer(context, profile) };
  },
  updateNotificationStatus(_, { input }, context) {
    // Ownership is enough here, so an artist still waiting for approval can flip the switch.
    const profile = requireOwnProfile(context, input.profileId);
    profile.wantsNotifications = input.isEnableNotifications;
    return notificationStatus(profile);
  },
} satisfies MutationResolvers;

/** An artist who hasn't been let in yet can be seen by nobody else. */
export function requireVisibleProfile({ database, viewer }: RequestContext, profileId: string): Profile {
  const profile = database.profiles.get(profileId);
  // Both cases get the same refusal, so a caller can't tell a hidden profile from one that was
  // never there.
  if (!profile || (!profile.isApproved && profile.userId !== viewer.id)) {
    throw refusal("This profile doesn't exist.");
  }
  return profile;
}

function notificationStatus({ wantsNotifications }: Profile) {
  return { success: true, isEnableNotifications: wantsNotifications };
}

/**
 * In the answer `id` is the user's and `profileId` the profile's, so several profiles under one
 * address share an `id`. The email is filled in only for the owner.
 */
function profileAnswer({ database, origin, viewer }: RequestContext, profile: Profile) {
  const owner = database.users.get(profile.userId);
  return {
    id: profile.userId,
    profileId: profile.id,
    username: profile.username,
    fullName: profile.fullName,
    email: profile.userId === viewer.id ? viewer.email : null,
    locationId: profile.place?.name,
    locationName: profile.place?.name,
    profilePicture: addressOf(profile.picture, origin),
    category: owner?.role ?? 'fan',
    bio: profile.bio,
    link: profile.link,
    genres: profile.genreIds.flatMap((id) => database.genres.get(id)?.name ?? []),
    isVerified: isArtist(database, profile),
    // A field that is missing here doesn't compile, though the schema lets it be null.
  } satisfies Record<Exclude<keyof ProfileAnswer, '__typename'>, unknown>;
}
