import { randomUUID } from 'node:crypto';
import { checkText } from '../checks';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { ownFileKey } from '../media/ownFiles';
import { applicationsTo } from '../pitchApplications/applications';
import { requireActingProfile, requireOwnProfile } from '../profiles/ownership';
import { checkCategory, checkDeadline, checkHonorarium, checkQuestions, checkTitle } from './checks';
import { brandNameOf, isOpen, newestFirst, pitchSummary, requireOwnPitch, requirePitch } from './pitches';

export const pitchQueries = {
  getOpenPitches(_, { profileId, category, searchTitle }, context) {
    const { id } = requireOwnProfile(context, profileId);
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
    return newestFirst(pitches, ({ createdAt }) => createdAt).map((pitch) => pitchSummary(context, pitch));
  },

  getPitchQuestions: (_, { pitchId }, context) => requirePitch(context, pitchId).questions,

  getBrandPitchStats(_, { b2bProfileId }, context) {
    const { id } = requireOwnProfile(context, b2bProfileId);
    const pitches = context.database.pitches.filter(({ profileId }) => profileId === id);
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
} satisfies MutationResolvers;

function requireBrand(context: RequestContext, profileId: string) {
  const profile = requireActingProfile(context, profileId);
  if (context.viewer.role !== 'brand') throw refusal('Only brands can publish pitches.');
  return profile;
}
