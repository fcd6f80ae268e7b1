/*
 * Answers the queries about pitches and carries out the changes a brand makes to them. Reads
 * filter the stored pitches by the clock and the question asked, sort them newest first and turn
 * them into summaries. Writes first establish whose pitch or profile it is, then run the input
 * through the checks, and only then touch the database. Stored pitches are live records: updating
 * and closing assign to the object that was looked up.
 */
import { randomUUID } from 'node:crypto';
import { checkText } from '../checks';
import { deleteReactions } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { ownFileKey } from '../media/ownFiles';
import { applicationsTo } from '../pitchApplications/applications';
import { requireActingProfile, requireOwnProfile } from '../profiles/ownership';
import { checkCategory, checkDeadline, checkHonorarium, checkQuestions, checkTitle } from './checks';
import {
  brandNameOf,
  honorariumOf,
  isOpen,
  isOwnPitch,
  newestFirst,
  pitchSummary,
  requireOwnPitch,
  requirePitch,
} from './pitches';

export const pitchQueries = {
  getOpenPitches(_, { profileId, category, searchTitle }, context) {
    const { id } = requireOwnProfile(context, profileId);
    // Lowercased like the texts it is compared with: ' Late Shift ' finds "Songs for the late
    // shift". One match among title, category and brand name is enough.
    const sought = searchTitle?.trim().toLowerCase() ?? '';
    const open = context.database.pitches.filter(
      (pitch) =>
        isOpen(pitch) &&
        (!category || pitch.category === category) &&
        [pitch.title, pitch.category, brandNameOf(context, pitch)].some((text) =>
          text.toLowerCase().includes(sought),
        ),
    );
    return newestFirst(open, ({ createdAt }) => createdAt).map((pitch) => pitchSummary(context, pitch, id));
  },

  getBrandPitchesByProfileId(_, { b2bProfileId, filter }, context) {
    const pitches = context.database.pitches.filter(
      (pitch) => pitch.profileId === b2bProfileId && (!filter || isOpen(pitch) === (filter === 'ACTIVE')),
    );
    // No reader's profile is passed, so the summaries show the fee the pitch offers and a null
    // bookmark.
    return newestFirst(pitches, ({ createdAt }) => createdAt).map((pitch) => pitchSummary(context, pitch));
  },

  getPitchById(_, { pitchId, profileId }, context) {
    const { database, origin } = context;
    // The profile is optional, but one that is named must be the caller's own, as it decides which
    // agreed fee is shown.
    const viewerProfileId = profileId ? requireOwnProfile(context, profileId).id : null;
    const pitch = database.pitches.get(pitchId);
    // An unknown pitch is null here, whereas getPitchQuestions refuses it.
    if (!pitch) return null;
    const brand = database.profiles.get(pitch.profileId);
    // Stays null for everybody but the brand, which leaves both counts below undefined: others
    // aren't told how many have applied.
    const applications = isOwnPitch(context, pitch) ? applicationsTo(context, [pitch]) : null;
    return {
      brandFullName: brand?.fullName,
      profileId: pitch.profileId,
      profileImage: addressOf(brand?.picture ?? null, origin),
      brandUsername: brand?.username ?? '',
      pitchCoverImage: addressOf(pitch.cover, origin),
      pitchTitle: pitch.title,
      category: pitch.category,
      ...honorariumOf(context, pitch, viewerProfileId),
      endAt: pitch.endAt,
      applicationCount: applications?.length,
      shortlistedApplicationCount: applications?.filter(({ status }) => status === 'shortlisted').length,
      description: pitch.description,
      isOwner: pitch.profileId === viewerProfileId,
    };
  },

  getPitchQuestions: (_, { pitchId }, context) => requirePitch(context, pitchId).questions,

  getBrandPitchStats(_, { b2bProfileId }, context) {
    const { id } = requireOwnProfile(context, b2bProfileId);
    const pitches = context.database.pitches.filter(({ profileId }) => profileId === id);
    // Taken from all pitches of the brand, ended and closed ones included, while
    // totalActivePitches counts only the open ones. The two numbers therefore don't describe the
    // same set.
    const applications = applicationsTo(context, pitches);
    return {
      totalActivePitches: pitches.filter(isOpen).length,
      totalApplications: applications.length,
      totalShortlisted: applications.filter(({ status }) => status === 'shortlisted').length,
    };
  },
} satisfies QueryResolvers;

export const pitchMutations = {
  createPitch(_, { input }, context) {
    const brand = requireBrand(context, input.b2bProfileId);
    if (!input.coverImageKey) throw refusal('Please add a cover image.');
    const now = new Date().toISOString();
    // The whole record is built before `add` is called, so a check that throws, say on the
    // deadline, leaves nothing stored.
    const { id } = context.database.pitches.add({
      id: randomUUID(),
      profileId: brand.id,
      title: checkTitle(input.title),
      category: checkCategory(input.category),
      honorarium: checkHonorarium(input.honorariumAmount),
      endAt: checkDeadline(input.endAt),
      description: checkText('the description', input.description, 5000),
      cover: ownFileKey(context, input.coverImageKey),
      questions: checkQuestions(input.questions),
      createdAt: now,
      updatedAt: now,
    });
    return { success: true, message: 'The pitch is published.', pitchId: id };
  },

  updatePitch(_, { input }, context) {
    const pitch = requireOwnPitch(context, input.pitchId);
    const { coverImageKey } = input;
    // All values are computed before the first is assigned: with a good title and a bad deadline,
    // the title stays as it was too. A missing deadline or cover keeps the held one, but a missing
    // honorarium becomes null and missing questions an empty list. The held questions are passed
    // along so that unchanged ones keep their ids.
    Object.assign(pitch, {
      title: checkTitle(input.title),
      category: checkCategory(input.category),
      honorarium: checkHonorarium(input.honorariumAmount),
      endAt: input.endAt ? checkDeadline(input.endAt, pitch.endAt) : pitch.endAt,
      description: checkText('the description', input.description, 5000),
      cover: coverImageKey ? ownFileKey(context, coverImageKey, [pitch.cover]) : pitch.cover,
      questions: checkQuestions(input.questions, pitch.questions),
      updatedAt: new Date().toISOString(),
    });
    return { success: true, message: 'The pitch is updated.', pitchId: pitch.id };
  },

  closePitch(_, { input }, context) {
    const pitch = requireOwnPitch(context, input.pitchId);
    // The deadline is left as it is; isClosed alone makes isOpen false, which moves the pitch from
    // the active ones to the past. Updating the pitch later doesn't touch this flag, so a new
    // deadline won't reopen it.
    Object.assign(pitch, { isClosed: true, updatedAt: new Date().toISOString() });
    return { success: true, message: 'The pitch takes no more applications.' };
  },

  deletePitch(_, { input }, context) {
    const { database } = context;
    const pitch = requireOwnPitch(context, input.pitchId);
    // The applications point to the pitch by its id and would be left without one. They are looked
    // up and removed while the pitch still exists, which itself goes last.
    for (const { id } of applicationsTo(context, [pitch])) database.pitchApplications.delete(id);
    deleteReactions(context, pitch.id);
    database.pitches.delete(pitch.id);
    return { success: true, message: 'The pitch is deleted, with its applications.' };
  },
} satisfies MutationResolvers;

function requireBrand(context: RequestContext, profileId: string) {
  const profile = requireActingProfile(context, profileId);
  // The role belongs to the signed-in account, not to the profile, so both have to be checked.
  if (context.viewer.role !== 'brand') throw refusal('Only brands can publish pitches.');
  return profile;
}
