/*
 * Answers the app's questions about competitions and their entries, and makes the changes to both.
 * Two ways of withholding are at work: rankedEntries throws when a competition isn't open to the
 * caller, while competitionAnswer still answers and leaves the closed fields null. Creating and
 * updating settle first whose profile acts, then check what was sent, and write last; news goes
 * out after the new row is in the table. Entries, claps and comments are rows of their own, so
 * deletions have to clear them explicitly.
 */
import { randomUUID } from 'node:crypto';
import { findContent, listContent, mayOpen } from '../content/access';
import { changedContent, newContent, requireOwnContent } from '../content/changes';
import { deleteContent } from '../content/deletion';
import { deleteReactions, requireOpenContent } from '../content/reachable';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { toggleLikeOf } from '../likes/resolvers';
import { addressOf } from '../media/addresses';
import { ownFileKey } from '../media/ownFiles';
import { notify } from '../notifications/notify';
import { notifyFollowers } from '../notifications/publishing';
import { requireActingArtist, requireActingProfile, requireSessionProfile } from '../profiles/ownership';
import {
  checkDays,
  checkDescription,
  checkEntryFile,
  checkEntryMethods,
  checkShortInfo,
  checkTitle,
} from './checks';
import { isOverEverywhere, isOverSomewhere } from './deadline';
import { entrantOf, entriesOf, entryMedia, findEntry, playableAddress, rankedEntries } from './entries';
import type { Competition } from './records';

export const competitionQueries = {
  getCompetitionList: (_, { profileId }, context) =>
    listContent(context, context.database.competitions, profileId).map((competition) => ({
      ...competition,
      participants: entrantsOf(context, competition),
    })),

  // Null stands for a competition that doesn't exist and for one the caller may not know of, such
  // as another artist's draft. An exclusive one is still answered, with parts held back.
  getCompetitionDetail(_, { competitionId }, context) {
    const competition = findContent(context, context.database.competitions, competitionId);
    return competition && competitionAnswer(context, competition);
  },

  // serialNo is the place in the ranking, from 1, so it can change with every clap. Don't use it
  // to identify an entry; that is what id is for.
  getCompetitionEntries: (_, { competitionId }, context) =>
    rankedEntries(context, competitionId).map(({ entry, ...counts }, index) => ({
      id: entry.id,
      serialNo: index + 1,
      ...entrantOf(context, entry),
      ...entryMedia(context, entry),
      ...counts,
    })),

  // An entry keeps no time of change, so updatedAt repeats createdAt.
  getCompetitionEntryDetail(_, { competitionId, entryId }, context) {
    const found = findEntry(context, competitionId, entryId);
    if (!found) return null;
    const { entry, ...counts } = found;
    const entrant = entrantOf(context, entry);
    return {
      id: entry.id,
      competitionId,
      createdAt: entry.createdAt,
      updatedAt: entry.createdAt,
      participantName: entrant.fullName || entrant.username,
      ...entrant,
      ...entryMedia(context, entry),
      ...counts,
    };
  },

  // Null until the last day is over at UTC+14, and when nobody has entered. With endDate
  // 2027-01-15 the first answer comes at 10:00 UTC on that day. The ranking is asked for first, so
  // a caller without access gets the refusal, not null.
  getCompetitionWinner(_, { competitionId }, context) {
    const [first] = rankedEntries(context, competitionId);
    const competition = context.database.competitions.get(competitionId);
    if (!first || !competition || !isOverSomewhere(competition.endDate)) return null;
    const { entry, ...counts } = first;
    const { profileId, fullName, username, profileUrl } = entrantOf(context, entry);
    return { entryId: entry.id, profileId, name: fullName || username, imageUrl: profileUrl, ...counts };
  },
} satisfies QueryResolvers;

export const competitionMutations = {
  createCompetition(_, { input }, context) {
    const { id: profileId } = requireActingArtist(context, input.profileId);
    const fileOf = (key: string | null | undefined) => (key ? ownFileKey(context, key) : null);
    const { isExclusive, status } = input;
    // The whole row is built before add is called. If one of the checks or ownFileKey throws,
    // nothing has been stored and no follower is told.
    const competition = context.database.competitions.add({
      ...newContent(profileId, { isExclusive, isPublished: status === 'PUBLISHED' }),
      title: checkTitle(input.title),
      shortInfo: checkShortInfo(input.shortInfo),
      description: checkDescription(input.description),
      ...checkDays(input.startDate, input.endDate),
      entryMethods: checkEntryMethods(input.entryMethods),
      cover: fileOf(input.imageKey),
      feedPicture: fileOf(input.feedImageKey),
      video: fileOf(input.videoKey),
      audio: fileOf(input.audioKey),
    });
    notifyFollowers(context, 'competition', competition);
    return {
      success: true,
      message: 'The competition is out.',
      data: competitionAnswer(context, competition),
    };
  },

  updateCompetition(_, { competitionId, input }, context) {
    const held = requireOwnContent(context, context.database.competitions, competitionId, input.profileId);
    // Undefined means that a field wasn't sent, and keeps the held value. Null counts as sent and
    // goes to the check, so the two must not be merged with ??.
    const changed = <Sent, Value>(sent: Sent | undefined, value: Value, check: (sent: Sent) => Value) =>
      sent === undefined ? value : check(sent);
    // A null or empty key takes the file away. The held file is passed along to ownFileKey, as a
    // form may send back the key it already has.
    const fileOf = (sent: string | null | undefined, file: string | null) =>
      changed(sent, file, (key) => (key ? ownFileKey(context, key, [file]) : null));
    // Everything on the right is worked out before Object.assign writes, so a refusal halfway
    // leaves the competition as it was. The days are checked as a pair even if one was sent: with
    // 2027-01-10 to 2027-01-15 held and only endDate 2027-01-12 sent, checkDays gets 2027-01-10
    // and 2027-01-12. isPublished isn't passed on, so changedContent keeps it.
    Object.assign(held, {
      title: changed(input.title, held.title, (title) => checkTitle(title ?? '')),
      shortInfo: changed(input.shortInfo, held.shortInfo, (text) => checkShortInfo(text ?? '')),
      description: changed(input.description, held.description, (text) => checkDescription(text ?? '')),
      ...checkDays(
        changed(input.startDate, held.startDate, (day) => day ?? ''),
        changed(input.endDate, held.endDate, (day) => day ?? ''),
      ),
      entryMethods: changed(input.entryMethods, held.entryMethods, (sent) => checkEntryMethods(sent ?? [])),
      cover: fileOf(input.imageKey, held.cover),
      feedPicture: fileOf(input.feedImageKey, held.feedPicture),
      video: fileOf(input.videoKey, held.video),
      audio: fileOf(input.audioKey, held.audio),
      ...changedContent(held, { isExclusive: input.isExclusive }),
    });
    return { statusCode: 200, success: true, message: 'The competition is changed.' };
  },

  /** Its entries go too. */
  deleteCompetition(_, { competitionId, profileId }, context) {
    const { competitions } = context.database;
    // Read up front, because the ids are needed twice: for the reactions that deleteContent
    // clears, and for the entries' own rows below.
    const entries = entriesOf(context, competitionId);
    const answer = deleteContent(
      context,
      competitions,
      competitionId,
      callersProfile(context, profileId),
      () => entries.map(({ id }) => id),
    );
    if (!answer.success) return { statusCode: 404, ...answer };
    // Reached only after deleteContent has confirmed the owner. Moved above that check, this would
    // remove the entries of a competition that isn't the caller's.
    for (const { id } of entries) context.database.competitionEntries.delete(id);
    return { statusCode: 200, ...answer };
  },

  createEntry(_, { input }, context) {
    const { competitionId, imageKey, audioKey, videoKey } = input;
    const entrant = requireActingProfile(context, input.profileId);
    requireOpenContent(context, 'COMPETITION', competitionId);
    const competition = context.database.competitions.get(competitionId);
    // Entries are taken until the last day is over at UTC-12: with endDate 2027-01-15, until 12:00
    // UTC on 16 January.
    if (!competition || isOverEverywhere(competition.endDate)) throw refusal('This competition has ended.');
    const keys = { PHOTO: imageKey, AUDIO: audioKey, VIDEO: videoKey };
    // checkEntryFile gets all three keys and the methods this competition takes, and its answer
    // fills in file and method.
    const { id } = context.database.competitionEntries.add({
      id: randomUUID(),
      competitionId,
      profileId: entrant.id,
      ...checkEntryFile(context, keys, competition.entryMethods),
      createdAt: new Date().toISOString(),
    });
    notify(context, competition.profileId, {
      by: entrant,
      does: `takes part in your competition ${competition.title}`,
      type: 'competition',
      contentId: competitionId,
      data: { competitionId, competitionTitle: competition.title, competitionAction: 'entered' },
    });
    return { statusCode: 201, success: true, message: 'You take part.', data: { id } };
  },

  deleteEntry(_, { entryId, profileId }, context) {
    const { id } = requireActingProfile(context, callersProfile(context, profileId));
    const { competitionEntries } = context.database;
    // An unknown entry gives undefined here, which differs from any id, so it gets the same 404 as
    // somebody else's entry.
    if (competitionEntries.get(entryId)?.profileId !== id) {
      return { statusCode: 404, success: false, message: 'You have no such entry.' };
    }
    deleteReactions(context, entryId);
    competitionEntries.delete(entryId);
    return { statusCode: 200, success: true, message: 'The entry is deleted.' };
  },

  // A clap is a like whose contentId is the entry's id; rankedEntries counts those rows, so a clap
  // can change the ranking at once.
  toggleEntryClap(_, { input: { entryId, profileId } }, context) {
    const data = toggleLikeOf(context, { contentId: entryId, type: 'ENTRY', profileId });
    return { statusCode: 200, success: true, message: null, data };
  },
} satisfies MutationResolvers;

/**
 * When the app names no profile, the one of the session acts. This const stands below its users,
 * which works because the resolvers run only after the module has loaded.
 */
const callersProfile = (context: RequestContext, named: string) => named || requireSessionProfile(context).id;

function entrantsOf(context: RequestContext, { id }: Competition) {
  return entriesOf(context, id).map((entry) => ({
    id: entry.id,
    profileId: entry.profileId,
    avatar: entrantOf(context, entry).profileUrl,
  }));
}

/**
 * Title, days and cover go to whoever can see the competition. Description, video, audio and
 * entries are null unless mayOpen agrees, so a new field with paid content belongs behind isOpen
 * too.
 */
function competitionAnswer(context: RequestContext, competition: Competition) {
  const { id, profileId, title, shortInfo, startDate, endDate, isExclusive, entryMethods } = competition;
  const isOpen = mayOpen(context, competition);
  return {
    id,
    userId: context.database.profiles.get(profileId)?.userId ?? '',
    profileId,
    title,
    shortInfo,
    startDate,
    endDate,
    isExclusive,
    entryMethods,
    imageUrl: addressOf(competition.cover, context.origin),
    description: isOpen ? competition.description : null,
    videoUrl: isOpen ? playableAddress(context, competition.video) : null,
    audioUrl: isOpen ? playableAddress(context, competition.audio) : null,
    entries: isOpen ? entrantsOf(context, competition) : null,
  };
}
