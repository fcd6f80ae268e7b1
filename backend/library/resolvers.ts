import { randomUUID } from 'node:crypto';
import { findReachable, requireContent } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers, SavedContentType } from '../graphql/resolvers.generated';
import { pitchSummary, requirePitch } from '../pitches/pitches';
import { requireActingProfile, requireOwnProfile } from '../profiles/ownership';

export const libraryQueries = {
  myLibraryCounts(_, { profileId }, context) {
    const { id } = requireOwnProfile(context, profileId);
    const saved = context.database.savedContent.filter((row) => row.profileId === id);
    const count = (type: 'SONG' | 'VIDEO' | 'ALBUM' | 'POST' | 'EVENT') =>
      saved.filter(({ contentId }) => findReachable(context, type, contentId)).length;
    const counts = {
      SONG: count('SONG'),
      VIDEO: count('VIDEO'),
      ALBUM: count('ALBUM'),
      PLEDGE: 0,
      POST: count('POST') + count('EVENT'),
      PITCH: saved.filter(({ contentId }) => context.database.pitches.get(contentId)).length,
    };
    const total = Object.values(counts).reduce((sum, of) => sum + of, 0);
    return { message: null, counts: { ...counts, total } };
  },

  getLibraryPitches(_, { profileId }, context) {
    const { id } = requireOwnProfile(context, profileId);
    const { savedContent, pitches } = context.database;
    const saved = savedContent.filter((row) => row.profileId === id).reverse();
    return {
      message: null,
      pitches: saved.flatMap(({ contentId }) => {
        const pitch = pitches.get(contentId);
        return pitch ? pitchSummary(context, pitch, id) : [];
      }),
    };
  },
} satisfies QueryResolvers;

export const libraryMutations = {
  saveContent(_, { profileId, contentId, contentType }, context) {
    const { savedContent } = context.database;
    const { id, userId } = requireActingProfile(context, profileId);
    requireSavable(context, contentType, contentId);
    const saved =
      savedContent.find((row) => row.profileId === id && row.contentId === contentId) ??
      savedContent.add({ id: randomUUID(), profileId: id, contentId, savedAt: new Date().toISOString() });
    return { ...saved, userId, contentType, createdAt: saved.savedAt };
  },

  unsaveContent(_, { profileId, contentId }, context) {
    const { savedContent } = context.database;
    const { id } = requireActingProfile(context, profileId);
    const saved = savedContent.find((row) => row.profileId === id && row.contentId === contentId);
    if (saved) savedContent.delete(saved.id);
    return { success: true, message: 'It is no longer saved.' };
  },
} satisfies MutationResolvers;

function requireSavable(context: RequestContext, type: SavedContentType, id: string): void {
  if (type === 'PITCH') return void requirePitch(context, id);
  if (type === 'PLEDGE') throw refusal("This doesn't exist any more.");
  const isEvent = type === 'POST' && context.database.events.get(id) !== null;
  requireContent(context, isEvent ? 'EVENT' : type, id);
}
