/*
 * Reads and replaces an artist's bundles of messages. Both ways end in `answerOf`, so a client
 * gets the same shape from the query and from the mutation.
 */
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { requireActingArtist } from '../profiles/ownership';
import type { Profile } from '../profiles/records';
import { requireVisibleProfile } from '../profiles/resolvers';
import { replacedBundles } from './bundles';

export const messageBundleQueries = {
  getArtistMessageBundles: (_, { profileId }, context) => answerOf(requireVisibleProfile(context, profileId)),
} satisfies QueryResolvers;

export const messageBundleMutations = {
  updateArtistMessageBundles(_, { input }, context) {
    const profile = requireActingArtist(context, input.profileId);
    // A refusal throws before the assignment, so the stored list stays as it was.
    profile.messageBundles = replacedBundles(profile, input.bundles);
    return answerOf(profile);
  },
} satisfies MutationResolvers;

/**
 * Retired bundles remain on the profile for the messages bought from them, but are left out here.
 */
function answerOf({ id: profileId, messageBundles }: Profile) {
  const bundles = messageBundles
    .filter(({ isRetired }) => !isRetired)
    .map((bundle) => ({ ...bundle, profileId, currency: 'DKK' }));
  return { success: true, bundles };
}
