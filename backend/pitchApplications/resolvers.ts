/*
 * Carries an application from sending to completion, and shows it to the brand and to the artist.
 * Brand steps get the pitch and application from `requireApplicationTo`, change the status through
 * `moveTo`, and then mostly notify. The artist's steps begin with the profile they act as. Stored
 * statuses are in small letters and leave through `asTold` in capitals, so comparisons inside use
 * the small ones.
 */
import { randomUUID } from 'node:crypto';
import { checkList } from '../checks';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { ownFileKey } from '../media/ownFiles';
import { notifyOfApplication } from '../notifications/pitches';
import {
  brandNameOf,
  honorariumOf,
  isOpen,
  isOwnPitch,
  newestFirst,
  requireOwnPitch,
  requirePitch,
} from '../pitches/pitches';
import { requireActingProfile, requireOwnProfile } from '../profiles/ownership';
import { applicationsTo, SECTIONS } from './applications';
import type { PitchApplication } from './records';
import { checkAnswers, checkInvitationDeadline, moveTo, requireApplicationTo } from './steps';

export const pitchApplicationQueries = {
  getPitchApplications(_, { pitchId, status, limit, cursor }, context) {
    const { database, origin } = context;
    // One pitch must be the viewer's own, or `requireOwnPitch` stops the query. Without an id, all
    // their own pitches are taken together.
    const pitches = pitchId
      ? [requireOwnPitch(context, pitchId)]
      : database.pitches.filter((pitch) => isOwnPitch(context, pitch));
    const all = applicationsTo(context, pitches);
    // Looked for before the filter: the last row can have another status by now.
    const last = cursor ? all.findIndex(({ id }) => id === cursor) : -1;
    // Without this, a cursor that is no longer found would leave `last` at -1 and send the first
    // page again as if it were the next.
    if (cursor && last < 0) throw refusal('This list has changed. Please load it again.');
    // The cursor's row is skipped: found at index 4, the page starts at 5, and without a cursor at
    // 0. The status filter comes before the limit, so a page of 20 holds 20 matching rows if there
    // are that many. No limit means all the rest.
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
          status: asTold(application),
        };
      });
  },

  getPitchApplicationDetails(_, { applicationId }, context) {
    const { database, objects, origin, viewer } = context;
    const application = database.pitchApplications.get(applicationId);
    // A missing application and a missing pitch both end in null, and the check below means that
    // `application` exists from here on.
    const pitch = application && database.pitches.get(application.pitchId);
    if (!pitch) return null;
    const artist = database.profiles.get(application.profileId);
    // Open to the owner of the artist's profile and to the brand. When that profile is gone, its
    // owner can't match, and only the brand gets through.
    if (artist?.userId !== viewer.id && !isOwnPitch(context, pitch)) {
      throw refusal('This application is between the brand and the artist.');
    }
    const { id, submittedAt, updatedAt, answers, attachments, invitationDeadline } = application;
    const artistPicture = addressOf(artist?.picture ?? null, origin);
    return {
      id,
      pitchId: pitch.id,
      artistName: artist?.fullName || artist?.username || '',
      artistAvatar: artistPicture,
      artistProfileId: artist?.id,
      artistUserId: artist?.userId,
      artistProfileUrl: artistPicture,
      isVerified: artist?.isApproved === true,
      artistUsername: artist?.username,
      address: artist?.place?.name,
      status: asTold(application),
      submittedAt,
      updatedAt,
      pitchName: pitch.title,
      brandName: brandNameOf(context, pitch),
      brandImage: addressOf(database.profiles.get(pitch.profileId)?.picture ?? null, origin),
      pitchImage: addressOf(pitch.cover, origin),
      ...honorariumOf(context, pitch, artist?.id),
      questions: answers,
      // An artist can also send what only subscribers see elsewhere.
      attachments: attachments.map((key) => objects.signedAddress(origin, key).url),
      invitationDeadline,
    };
  },

  getArtistApplications(_, { profileId, filter = 'active' }, context) {
    const { database, origin } = context;
    const { id } = requireOwnProfile(context, profileId);
    // Each state belongs to one section, so an application appears under exactly one filter;
    // without a filter the active ones are shown.
    const own = database.pitchApplications.filter(
      (application) => application.profileId === id && SECTIONS[application.status] === filter,
    );
    // Ordered by the last change, unlike the brand's list, which goes by the time of sending.
    // Applications whose pitch is gone are dropped.
    return newestFirst(own, ({ updatedAt }) => updatedAt).flatMap((application) => {
      const pitch = database.pitches.get(application.pitchId);
      if (!pitch) return [];
      return {
        id: application.id,
        status: asTold(application),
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

/** Apps know the words in any letters: some servers write them so. */
const asTold = ({ status }: PitchApplication) => status.toUpperCase();

export const pitchApplicationMutations = {
  applyToPitch(_, { input }, context) {
    const { pitchApplications } = context.database;
    const { id: profileId } = requireActingProfile(context, input.profileId);
    if (context.viewer.role !== 'artist') throw refusal('Only artists can apply.');
    const pitch = requirePitch(context, input.pitchId);
    // Counts per profile and whatever the status, so a rejected or declined application also
    // blocks a new one. It comes before the check for an open pitch: who has applied to a pitch
    // that is now closed is told that they have applied.
    if (pitchApplications.find((row) => row.pitchId === pitch.id && row.profileId === profileId)) {
      throw refusal('You have applied to this pitch already.');
    }
    if (!isOpen(pitch)) throw refusal('This pitch takes no more applications.');
    const now = new Date().toISOString();
    // The answers and pictures are checked while this object is built, before `add` is called. A
    // throw from either leaves no half-made application and sends no notice.
    const application = pitchApplications.add({
      id: randomUUID(),
      pitchId: pitch.id,
      profileId,
      status: 'submitted',
      answers: checkAnswers(pitch, input.answers),
      attachments: checkList('pictures', input.attachmentKeys ?? [], 10).map((key) =>
        ownFileKey(context, key),
      ),
      submittedAt: now,
      updatedAt: now,
      invitationDeadline: null,
    });
    notifyOfApplication(context, 'applied', pitch, application);
    return { success: true, message: 'The application is sent.', applicationId: application.id };
  },

  shortlistApplication(_, { input }, context) {
    const { pitch, application } = requireApplicationTo(context, input);
    // The steps below share this order: `moveTo` throws when the present status doesn't allow the
    // new one, so no notice goes out for a step that was refused.
    moveTo(application, 'shortlisted');
    notifyOfApplication(context, 'shortlisted', pitch, application);
    return { success: true, message: 'The artist is on the shortlist.' };
  },

  rejectApplication(_, { input }, context) {
    const { pitch, application } = requireApplicationTo(context, input);
    moveTo(application, 'rejected');
    notifyOfApplication(context, 'rejected', pitch, application);
    return { success: true, message: 'The application is rejected.' };
  },

  sendInvitation(_, { input }, context) {
    const { pitch, application } = requireApplicationTo(context, input);
    // Checked before the move, so a bad deadline leaves the status alone. It is stored after the
    // move, so a refused move leaves the old deadline alone.
    const deadline = checkInvitationDeadline(input.invitationDeadline);
    moveTo(application, 'invited');
    application.invitationDeadline = deadline;
    notifyOfApplication(context, 'invited', pitch, application);
    return { success: true, message: 'The artist is invited.' };
  },

  completeApplication(_, { input }, context) {
    // The one brand step here that sends no notice.
    moveTo(requireApplicationTo(context, input).application, 'completed');
    return { success: true, message: 'The collaboration is completed.' };
  },

  respondToInvitation(_, { input }, context) {
    const { id: profileId } = requireActingProfile(context, input.profileId);
    const application = context.database.pitchApplications.get(input.applicationId);
    // An unknown application and one of another profile get the same answer, so it doesn't tell
    // which ids exist.
    if (application?.profileId !== profileId) throw refusal("This invitation doesn't exist any more.");
    const isOver = Date.parse(application.invitationDeadline ?? '') <= Date.now();
    // Applies while the status is still `invited`. In any other state the deadline is ignored, and
    // `moveTo` decides and names the state. A deadline equal to the present moment is already
    // over.
    if (application.status === 'invited' && isOver) throw refusal('This invitation has expired.');
    const accepts = input.response === 'ACCEPT';
    moveTo(application, accepts ? 'confirmed' : 'declined');
    const pitch = requirePitch(context, application.pitchId);
    // Keeps the fee as it is at this moment. The brand can change the pitch later without changing
    // what this artist agreed to.
    if (accepts) application.agreedHonorarium = pitch.honorarium;
    notifyOfApplication(context, accepts ? 'accepted' : 'declined', pitch, application);
    return { success: true, message: accepts ? 'The collaboration is confirmed.' : 'The offer is declined.' };
  },
} satisfies MutationResolvers;
