import { refusal } from '../graphql/refusals';
import type { QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { brandNameOf, isOwnPitch, newestFirst, requireOwnPitch } from '../pitches/pitches';
import { requireOwnProfile } from '../profiles/ownership';
import { applicationsTo, SECTIONS } from './applications';

export const pitchApplicationQueries = {
  getPitchApplications(_, { pitchId, status, limit, cursor }, context) {
    const { database, origin } = context;
    const pitches = pitchId
      ? [requireOwnPitch(context, pitchId)]
      : database.pitches.filter((pitch) => isOwnPitch(context, pitch));
    const all = applicationsTo(context, pitches);
    // Looked for before the filter: the last row can have another status by now.
    const last = cursor ? all.findIndex(({ id }) => id === cursor) : -1;
    if (cursor && last < 0) throw refusal('This list has changed. Please load it again.');
    return all
      .slice(last + 1)
      .filter((application) => status === 'all' || application.status === status)
      .slice(0, Math.max(0, limit ?? all.length))
      .map((application) => {
        const artist = database.profiles.get(application.profileId);
        return {
          id: application.id,
          artistName: artist?.fullName || artist?.username || '',
          artistProfileImage: addressOf(artist?.picture ?? null, origin),
          pitchName: database.pitches.get(application.pitchId)?.title ?? '',
          submittedAt: application.submittedAt,
          status: application.status,
        };
      });
  },

  getArtistApplications(_, { profileId, filter }, context) {
    const { database, origin } = context;
    const { id } = requireOwnProfile(context, profileId);
    const own = database.pitchApplications.filter(
      (application) => application.profileId === id && (!filter || SECTIONS[application.status] === filter),
    );
    return newestFirst(own, ({ updatedAt }) => updatedAt).flatMap((application) => {
      const pitch = database.pitches.get(application.pitchId);
      if (!pitch) return [];
      return {
        id: application.id,
        status: application.status,
        pitchId: pitch.id,
        pitchTitle: pitch.title,
        coverImage: addressOf(pitch.cover, origin),
        endAt: pitch.endAt,
        invitationDeadline: application.invitationDeadline,
        brandFullName: brandNameOf(context, pitch),
        createdAt: application.submittedAt,
        updatedAt: application.updatedAt,
      };
    });
  },
} satisfies QueryResolvers;
