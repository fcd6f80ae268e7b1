import { randomUUID } from 'node:crypto';
import { checkFilledText } from '../checks';
import type { MutationResolvers } from '../graphql/resolvers.generated';
import { requireOwnProfile } from '../profiles/ownership';

/** Letters, whole ones: this only keeps out what nobody has written. */
const LONGEST_MESSAGE = 100_000;

export const supportMutations = {
  createContact(_, { input }, context) {
    // Also from an artist who waits to be let in.
    const { id: profileId, userId } = requireOwnProfile(context, input.profileId);
    const text = checkFilledText('a message', input.text, LONGEST_MESSAGE);
    const createdAt = new Date().toISOString();
    const message = context.database.supportMessages.add({
      id: randomUUID(),
      userId,
      profileId,
      text,
      createdAt,
    });
    return {
      success: true,
      message: 'Support has your message.',
      contact: { ...message, status: 'OPEN', updatedAt: createdAt },
    };
  },
} satisfies MutationResolvers;
