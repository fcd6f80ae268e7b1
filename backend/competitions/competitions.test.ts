/*
 * Runs competitions through a started backend with the same GraphQL documents that the app sends.
 * It covers the deadline, entries and claps, the winner, exclusive competitions, and creating and
 * changing one. The tests share one backend and its data, so they compare with a count taken
 * before or remove what they added. The helpers turn a refusal into a plain value: `enter` answers
 * its text, `entriesOf` an empty list. That lets one expectation check success and failure alike.
 */
import {
  CREATE_COMPETITION_MUTATION,
  CREATE_ENTRY_MUTATION,
  DELETE_ENTRY_MUTATION,
  GET_COMPETITION_DETAIL_QUERY,
  GET_COMPETITION_ENTRIES_QUERY,
  GET_COMPETITION_LIST_QUERY,
  GET_COMPETITION_WINNER_QUERY,
  TOGGLE_ENTRY_CLAP_MUTATION,
  UPDATE_COMPETITION_MUTATION,
} from '../../src/features/competitions/documents';
import { GENERATE_MEDIA_UPLOAD_URL_MUTATION } from '../../src/features/media/uploads/documents';
import { CREATE_COMMENT_MUTATION } from '../../src/features/reactions/comments/documents';
import { CONTENT_LIKERS_QUERY } from '../../src/features/reactions/likes/documents';
import { profileId } from '../seed/accounts';
import { dayFromToday } from '../seed/moments';
import { startTestBackend, type TestBackend } from '../testBackend';
import { isOverEverywhere, isOverSomewhere } from './deadline';

type Person = Awaited<ReturnType<TestBackend['signIn']>>;

let backend: TestBackend;
let brandon: Person;
let maren: Person;
// Started once for all tests, so what one of them stores is still there for the next.
beforeAll(async () => {
  backend = await startTestBackend();
  brandon = await backend.signIn('brandon@fan.test');
  maren = await backend.signIn('maren@artist.test');
});
afterAll(() => backend.stop());

async function competitionOf(artist: string, title: string): Promise<string> {
  const { data } = await brandon.ask(GET_COMPETITION_LIST_QUERY, { profileId: profileId(artist) });
  // Without a match the id is empty, and the test fails at its first use of it.
  return data.getCompetitionList.find((competition) => competition.title === title)?.id ?? '';
}

/**
 * Two steps, as in the app: ask for a target, then send the file there. The key is what entries
 * and competitions refer to.
 */
async function upload({ ask, user }: Person, type: 'AUDIO' | 'VIDEO'): Promise<string> {
  const mimeType = type === 'AUDIO' ? 'audio/mp4' : 'video/mp4';
  const input = { type, mimeType, filename: 'a.mp4', artistId: user.profileId };
  const { generateMediaUploadUrl: target } = (await ask(GENERATE_MEDIA_UPLOAD_URL_MUTATION, { input })).data;
  // The content isn't a real recording. Entries are judged by the type that is stored with the
  // file, so this header decides what it counts as.
  await fetch(target.uploadUrl, { method: 'PUT', headers: { 'Content-Type': mimeType }, body: 'a file' });
  return target.objectKey;
}

const enter = async ({ ask, user }: Person, competitionId: string, keys: object) => {
  const input = { competitionId, profileId: user.profileId, ...keys };
  // Either the refusal's text or the new entry's id. Tests for a refusal match the text, others go
  // on with the id.
  const { data, error } = await ask(CREATE_ENTRY_MUTATION, { input });
  return error ?? data.createEntry.data?.id ?? '';
};

const entriesOf = async ({ ask }: Person, competitionId: string) => {
  const { data, error } = await ask(GET_COMPETITION_ENTRIES_QUERY, { competitionId });
  return error ? [] : data.getCompetitionEntries;
};

// A day ends first where clocks are 14 hours ahead of UTC and last where they are 12 behind. So
// January 15 is over somewhere from 10:00 UTC on the same day, and everywhere from 12:00 UTC on
// the 16th. The rows stand a second before and right at each border.
test.each([
  ['2027-01-15T09:59:59Z', false, false],
  ['2027-01-15T10:00:00Z', true, false],
  ['2027-01-16T11:59:59Z', true, false],
  ['2027-01-16T12:00:00Z', true, true],
])('at %s January 15 is over somewhere: %p, everywhere: %p', (now, somewhere, everywhere) => {
  // Replaces `Date.now` alone; `new Date()` without arguments would still give the real time.
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(now));
  expect([isOverSomewhere('2027-01-15'), isOverEverywhere('2027-01-15')]).toEqual([somewhere, everywhere]);
  // The tests below depend on the real day, so the clock is given back.
  jest.restoreAllMocks();
});

test('an entry is one own file of a kind that is taken; it can be clapped for and taken back', async () => {
  const voices = await competitionOf('koboltkor', 'Be the twentieth voice');
  const [sound, clip] = [await upload(brandon, 'AUDIO'), await upload(brandon, 'VIDEO')];
  // This competition takes sound, so a video is turned down for its kind.
  expect(await enter(brandon, voices, { videoKey: clip })).toMatch("doesn't take entries of this kind");
  // The same video under the key for sound: the kind is allowed now, but the stored type gives it
  // away.
  expect(await enter(brandon, voices, { audioKey: clip })).toMatch("isn't what it is entered as");
  // Each file would fit its key; two at once are the problem.
  expect(await enter(brandon, voices, { audioKey: sound, videoKey: clip })).toMatch('one photo');
  // Right kind and right type, but uploaded by Maren, so only the owner is wrong.
  expect(await enter(brandon, voices, { audioKey: await upload(maren, 'AUDIO') })).toMatch('your uploads');

  // The seed may have entries already, so the test compares with this number.
  const before = await entriesOf(brandon, voices);
  const entryId = await enter(brandon, voices, { audioKey: sound });
  const clap = async ({ ask, user }: Person) => {
    const input = { entryId, profileId: user.profileId };
    return (await ask(TOGGLE_ENTRY_CLAP_MUTATION, { input })).data.toggleEntryClap.data;
  };
  const clappers = async () => {
    // Entries use the same query for likers as other content, with their own type.
    const { data } = await brandon.ask(CONTENT_LIKERS_QUERY, { contentId: entryId, type: 'ENTRY' });
    return data.contentLikers?.map(({ profileId }) => profileId);
  };
  // Nobody: null would say that it can't be told.
  expect(await clappers()).toEqual([]);
  // Maren claps, not the one who entered. The answer holds the new state and the new count.
  expect(await clap(maren)).toEqual({ liked: true, count: 1 });
  const entries = await entriesOf(brandon, voices);
  expect(entries).toHaveLength(before.length + 1);
  // Numbers run from 1 in the order of the answer, without gaps: three entries have 1, 2, 3.
  expect(entries.map(({ serialNo }) => serialNo)).toEqual(entries.map((_, index) => index + 1));
  const claps = entries.map(({ clapsCount }) => clapsCount);
  // Most claps first. The sorted copy keeps ties as they are, so equal counts don't matter here.
  expect(claps).toEqual([...claps].sort((a, b) => b - a));
  expect(await clappers()).toEqual([maren.user.profileId]);

  const remove = async ({ ask }: Person) =>
    (await ask(DELETE_ENTRY_MUTATION, { entryId, profileId: '' })).data.deleteEntry.success;
  // Maren first: her attempt must fail and leave the entry there, so that Brandon can take back
  // his own afterwards.
  expect(await remove(maren)).toBe(false);
  expect(await remove(brandon)).toBe(true);
  expect(await entriesOf(brandon, voices)).toHaveLength(before.length);
});

test('after the end the favourite has won, and nothing more is taken', async () => {
  const ferry = await competitionOf('marenskov', 'Draw the ferry');
  // The list has the most claps first, so the first entry should be the winner.
  const [first, second] = await entriesOf(brandon, ferry);
  const { data } = await brandon.ask(GET_COMPETITION_WINNER_QUERY, { competitionId: ferry });
  expect(data.getCompetitionWinner).toMatchObject({ entryId: first?.id, clapsCount: first?.clapsCount });
  // Strictly more, so that the seed has one clear favourite. Without a second entry, Infinity
  // makes the test fail instead of proving nothing.
  expect(first?.clapsCount).toBeGreaterThan(second?.clapsCount ?? Infinity);

  const own = { profileId: brandon.user.profileId };
  const ended = 'This competition has ended.';
  const entryId = first?.id ?? '';
  // The key belongs to no upload. That the answer is still about the end shows that the deadline
  // is checked before the file.
  expect(await enter(brandon, ferry, { imageKey: 'a' })).toBe(ended);
  expect((await brandon.ask(TOGGLE_ENTRY_CLAP_MUTATION, { input: { ...own, entryId } })).error).toBe(ended);
  // Comments on an entry close together with its competition.
  const comment = { ...own, contentId: entryId, type: 'ENTRY' as const, text: 'Late' };
  expect((await brandon.ask(CREATE_COMMENT_MUTATION, { input: comment })).error).toBe(ended);

  const voices = await competitionOf('koboltkor', 'Be the twentieth voice');
  const open = await brandon.ask(GET_COMPETITION_WINNER_QUERY, { competitionId: voices });
  // Whether today is over somewhere depends on the hour at which the test runs, so the expected
  // answer is computed: no winner before that moment, one after it.
  expect(open.data.getCompetitionWinner === null).toBe(!isOverSomewhere(dayFromToday(0)));
});

test('who hasn’t subscribed gets a teaser of an exclusive one, and can’t take part', async () => {
  const competitionId = await competitionOf('amaradelorme', 'Dance on your stairs');
  const detailFor = async ({ ask }: Person) =>
    (await ask(GET_COMPETITION_DETAIL_QUERY, { competitionId })).data.getCompetitionDetail;
  const aisha = await backend.signIn('aisha@fan.test');
  // Aisha has subscribed and reads the description; this shows that the nulls below are held back
  // and not simply empty.
  expect(await detailFor(aisha)).toMatchObject({ description: expect.stringContaining('staircase') });
  // Title and picture stay visible as the teaser, while description and entries are null and not
  // an error.
  expect(await detailFor(brandon)).toMatchObject({
    title: 'Dance on your stairs',
    imageUrl: expect.any(String),
    description: null,
    entries: null,
  });

  const subscribersOnly = 'This is for subscribers only.';
  // Taken from Aisha's list, because Brandon's is refused. He gets a real id this way, and only
  // the missing subscription stands between him and the clap.
  const [entry] = await entriesOf(aisha, competitionId);
  expect((await brandon.ask(GET_COMPETITION_ENTRIES_QUERY, { competitionId })).error).toBe(subscribersOnly);
  // Here too the key is no upload: the subscription is asked for before the file is looked at.
  expect(await enter(brandon, competitionId, { imageKey: 'a' })).toBe(subscribersOnly);
  const clap = ({ ask, user }: Person) =>
    ask(TOGGLE_ENTRY_CLAP_MUTATION, { input: { entryId: entry?.id ?? '', profileId: user.profileId } });
  expect((await clap(brandon)).error).toBe(subscribersOnly);
  // The same request from a subscriber succeeds, so the refusal above was about the person and not
  // about the entry.
  expect((await clap(aisha)).data.toggleEntryClap.success).toBe(true);
});

test('an artist starts a competition; in a change, what is absent stays and an empty text clears', async () => {
  const [clip, sound] = [await upload(maren, 'VIDEO'), await upload(maren, 'AUDIO')];
  const own = { profileId: maren.user.profileId };
  // From today on, so that the competition is running while it is tested.
  const days = { startDate: dayFromToday(0), endDate: dayFromToday(3) };
  const words = { title: 'Whistle it', shortInfo: 'Ten seconds', description: 'Any song.' };
  const entryMethods = ['AUDIO' as const];
  // These belong to the competition itself. `entryMethods` limits what people hand in, so a video
  // is fine here although only sound is taken.
  const files = { videoKey: clip, audioKey: sound };
  const input = { ...own, ...words, ...days, ...files, entryMethods, status: 'PUBLISHED' };
  // Ends yesterday and starts today. Everything else is valid, so only the order of the days can
  // be refused.
  const wrong = { ...input, endDate: dayFromToday(-1) };
  expect((await maren.ask(CREATE_COMPETITION_MUTATION, { input: wrong })).error).toMatch('last day');
  const created = await maren.ask(CREATE_COMPETITION_MUTATION, { input });
  const competitionId = created.data.createCompetition.data?.id ?? '';

  // Three cases in one change: the title is replaced, the sound is cleared, and the rest isn't
  // mentioned. Below, the short info, the days and the video must still be as they were created.
  const change = { ...own, title: 'Hum it', audioKey: '' };
  await maren.ask(UPDATE_COMPETITION_MUTATION, { competitionId, input: change });
  // Read as Brandon, so that the change is seen by somebody other than the artist.
  const { data } = await brandon.ask(GET_COMPETITION_DETAIL_QUERY, { competitionId });
  expect(data.getCompetitionDetail).toMatchObject({
    ...days,
    title: 'Hum it',
    shortInfo: 'Ten seconds',
    entryMethods,
    videoUrl: expect.stringContaining(clip),
    audioUrl: null,
  });
});
