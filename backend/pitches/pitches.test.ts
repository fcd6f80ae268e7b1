/*
 * Drives the pitches through a running test backend, by the same GraphQL documents that the app
 * sends. Tests sign in as a brand or an artist, ask, and compare either the data or the error
 * text. The backend is started once and shared, and its data is reset before each test, so the
 * expected titles and counts are those of the sample data plus whatever the test itself has done.
 * Most tests read the open pitches back to see what a change has led to.
 */
import {
  GET_ARTIST_APPLICATIONS_QUERY,
  GET_PITCH_APPLICATIONS_QUERY,
} from '../../src/features/marketplace/applications/documents';
import {
  CREATE_PITCH_MUTATION,
  GET_BRAND_PITCH_STATS_QUERY,
  GET_BRAND_PITCHES_BY_PROFILE_ID_QUERY,
  GET_OPEN_PITCHES_QUERY,
  GET_PITCH_QUESTIONS_QUERY,
  UPDATE_PITCH_MUTATION,
} from '../../src/features/marketplace/pitches/documents';
import {
  GET_LIBRARY_PITCHES_QUERY,
  SAVE_CONTENT_MUTATION,
} from '../../src/features/reactions/saves/documents';
import { startTestBackend, type TestBackend } from '../testBackend';

/**
 * Assigned in beforeAll, so it can be used inside tests and helpers but not while the file is
 * being loaded, for example in the rows of test.each.
 */
let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
// Without this, a pitch published or changed by one test would shift the lists and counts that the
// next one expects.
beforeEach(() => backend.control('reset', {}));
afterAll(() => backend.stop());

type Person = Awaited<ReturnType<TestBackend['signIn']>>;
const DAY = 86_400_000;

const kystlinje = () => backend.signIn('kystlinje@brand.test');

/**
 * Uploads in two steps, as a client does: the mutation hands out a key and an address, then the
 * bytes are put to that address. The key is what a pitch input takes as its cover. The content
 * type of the PUT is the one the mutation was told.
 */
async function pictureOf({ token }: Person): Promise<string> {
  const query = `mutation { getImageUploadUrl(input: { mimeType: "image/png", filename: "a.png", isPublic: true }) { key uploadUrl } }`;
  const { data } = await (await backend.post('/graphql', { query }, token)).json();
  const { key, uploadUrl } = data.getImageUploadUrl;
  await fetch(uploadUrl, { method: 'PUT', headers: { 'Content-Type': 'image/png' }, body: 'picture' });
  return key;
}

/**
 * A valid input, from which the refusal cases below replace one field at a time. The blanks around
 * the title are there to be trimmed, and the deadline is counted from the moment of the call, so
 * it always lies a day ahead.
 */
const pitchBy = async (brand: Person) => ({
  b2bProfileId: brand.user.profileId,
  title: '  Songs for the late shift ',
  category: 'Music',
  endAt: new Date(Date.now() + DAY).toISOString(),
  description: 'Quiet ones.',
  honorariumAmount: 1500.5,
  questions: [{ question: 'When do you sleep?', required: true }],
  coverImageKey: await pictureOf(brand),
});

const openPitches = async (person: Person, asked: { category?: string; searchTitle?: string } = {}) => {
  const { data } = await person.ask(GET_OPEN_PITCHES_QUERY, { profileId: person.user.profileId, ...asked });
  return data.getOpenPitches;
};

test('a published pitch is the first of the open ones, found by title, brand and category', async () => {
  const brand = await kystlinje();
  const maren = await backend.signIn('maren@artist.test');
  const { data } = await brand.ask(CREATE_PITCH_MUTATION, { input: await pitchBy(brand) });
  const id = data.createPitch.pitchId;

  // Being first shows the order by creation: the pitch just made is newer than the sample ones.
  // The title comes back without its outer blanks.
  expect((await openPitches(maren))[0]).toMatchObject({
    id,
    title: 'Songs for the late shift',
    honorariumAmount: 1500.5,
    honorariumCurrency: 'dkk',
    isBookmarked: false,
  });
  // The first search is the brand's name in capitals, the second a part of the title in small
  // letters: neither case nor position matters.
  for (const asked of [{ searchTitle: 'KYSTLINJE' }, { searchTitle: 'late shift' }, { category: 'Music' }]) {
    expect((await openPitches(maren, asked))[0]?.id).toBe(id);
  }
  expect(await openPitches(maren, { category: 'Content' })).toEqual([]);
});

// Each row spoils one field. ' ab ' has four characters but two once trimmed; 'soon' parses to
// NaN, which counts as not lying ahead; 'music' fails because categories are compared exactly; -1
// is not zero, so it reaches the price check instead of becoming null.
test.each([
  ['a title of two letters', { title: ' ab ' }, /at least 3 characters/],
  ['a title of 201 letters', { title: 'a'.repeat(201) }, /at most 200 characters/],
  ['a deadline that has passed', { endAt: new Date(Date.now() - 1000).toISOString() }, /must lie ahead/],
  ['a deadline that is none', { endAt: 'soon' }, /must lie ahead/],
  ['an unknown category', { category: 'music' }, /categories/],
  ['less than nothing', { honorariumAmount: -1 }, /honorarium/],
  ['no cover', { coverImageKey: undefined }, /cover/],
  [`somebody else's picture`, { coverImageKey: 'uploads/images/profiles/marenskov.jpg' }, /your uploads/],
  ['an empty question', { questions: [{ question: ' ', required: true }] }, /a question/],
])('%s is refused', async (_, wrong, message) => {
  const brand = await kystlinje();
  // Compared with the list after the refusal, to show that no half-checked pitch was stored.
  const before = await openPitches(brand);
  const { error } = await brand.ask(CREATE_PITCH_MUTATION, {
    input: { ...(await pitchBy(brand)), ...wrong },
  });
  expect(error).toMatch(message);
  expect(await openPitches(brand)).toEqual(before);
});

test('only brands publish', async () => {
  const maren = await backend.signIn('maren@artist.test');
  // The artist names a profile and a picture of their own, so what is left to refuse is the role.
  const { error } = await maren.ask(CREATE_PITCH_MUTATION, { input: await pitchBy(maren) });
  expect(error).toMatch('Only brands');
});

test('a change takes the whole pitch: only a missing cover stays, and questions keep their ids', async () => {
  const brand = await kystlinje();
  const pitch = (await openPitches(brand)).find(({ title }) => title === 'Songs for slow mornings');
  if (!pitch) throw new Error('The pitch is missing');
  const pitchId = pitch.id;
  const questions = async () =>
    (await brand.ask(GET_PITCH_QUESTIONS_QUERY, { pitchId })).data.getPitchQuestions;
  // Takes the second question and later sends it back alone with a new one, so its id must be kept
  // by id and wording rather than by its place in the list.
  const [, second] = await questions();
  if (!second) throw new Error('The question is missing');
  const input = { pitchId, title: 'Songs for slow days', category: 'Music', description: '' };

  await brand.ask(UPDATE_PITCH_MUTATION, {
    input: { ...input, questions: [second, { question: 'And at night?', required: true }] },
  });
  expect(await questions()).toEqual([second, expect.objectContaining({ question: 'And at night?' })]);
  // The same input without questions removes them all: leaving them out means none, not unchanged.
  await brand.ask(UPDATE_PITCH_MUTATION, { input });
  expect(await questions()).toEqual([]);
  // The input named neither a cover nor a deadline, and both are still the former ones.
  const changed = (await openPitches(brand)).find(({ id }) => id === pitchId);
  expect(changed).toMatchObject({
    title: 'Songs for slow days',
    coverImage: pitch.coverImage,
    endAt: pitch.endAt,
  });

  const other = await backend.signIn('lydhavn@brand.test');
  expect((await other.ask(UPDATE_PITCH_MUTATION, { input })).error).toMatch('another brand');
});

// An artist asks here, not the brand: these lists are open to other accounts too. Both are ordered
// by creation, newest first.
test("a brand's pitches are active until their deadline, then past", async () => {
  const { user } = await kystlinje();
  const maren = await backend.signIn('maren@artist.test');
  const titles = async (filter: 'ACTIVE' | 'PAST') => {
    const asked = { b2bProfileId: user.profileId, filter };
    const { data } = await maren.ask(GET_BRAND_PITCHES_BY_PROFILE_ID_QUERY, asked);
    return data.getBrandPitchesByProfileId.map(({ title }) => title);
  };
  expect(await titles('ACTIVE')).toEqual(['Songs for slow mornings', 'Concert on the quay']);
  expect(await titles('PAST')).toEqual(['A jingle for the harbour kiosk']);
});

test('applications and their numbers are told to the brand alone, page by page', async () => {
  const brand = await kystlinje();
  const maren = await backend.signIn('maren@artist.test');
  const asked = { status: 'all', limit: 10 };
  // The cursor is the id of the last row already received. Without one, the spread adds nothing
  // and the first page is returned.
  const page = async (cursor?: string | null) =>
    (await brand.ask(GET_PITCH_APPLICATIONS_QUERY, { ...asked, ...(cursor && { cursor }) })).data
      .getPitchApplications;

  const first = await page();
  const rest = await page(first.at(-1)?.id);
  // 16 applications at 10 a page give 10 and 6. The set of ids then proves that the pages don't
  // overlap: one row told twice would leave 15.
  expect([first.length, rest.length]).toEqual([10, 6]);
  expect(new Set([...first, ...rest].map(({ id }) => id)).size).toBe(16);
  const b2bProfileId = brand.user.profileId;
  expect((await brand.ask(GET_BRAND_PITCH_STATS_QUERY, { b2bProfileId })).data.getBrandPitchStats).toEqual({
    totalActivePitches: 2,
    totalApplications: 16,
    totalShortlisted: 3,
  });

  const [pitch] = await openPitches(maren);
  // Without a pitch, somebody who has none gets an empty list; naming a pitch of another brand is
  // an error instead.
  expect((await maren.ask(GET_PITCH_APPLICATIONS_QUERY, asked)).data.getPitchApplications).toEqual([]);
  expect((await maren.ask(GET_PITCH_APPLICATIONS_QUERY, { ...asked, pitchId: pitch?.id })).error).toMatch(
    'another brand',
  );
  expect((await maren.ask(GET_BRAND_PITCH_STATS_QUERY, { b2bProfileId })).error).toMatch('somebody else');
});

// `as const` keeps the filters as literal types, which the query's variables need; plain strings
// would be too wide.
test.each([
  ['active', ['Songs for slow mornings']],
  ['opportunities', ['Concert on the quay']],
  ['history', []],
] as const)('an artist finds under "%s": %j', async (filter, titles) => {
  const { ask, user } = await backend.signIn('maren@artist.test');
  const { data } = await ask(GET_ARTIST_APPLICATIONS_QUERY, { profileId: user.profileId, filter });
  expect(data.getArtistApplications.map(({ pitchTitle }) => pitchTitle)).toEqual(titles);
});

test('a saved pitch is in the library, and marked in the lists', async () => {
  const maren = await backend.signIn('maren@artist.test');
  const { profileId } = maren.user;
  const [pitch] = await openPitches(maren);
  if (!pitch) throw new Error('There is no pitch');
  await maren.ask(SAVE_CONTENT_MUTATION, { profileId, contentId: pitch.id, contentType: 'PITCH' });
  const { data } = await maren.ask(GET_LIBRARY_PITCHES_QUERY, { profileId });
  // The library row must equal the one from the open list in all but the two fields that saving
  // changes.
  expect(data.getLibraryPitches.pitches).toEqual([
    { ...pitch, isBookmarked: true, savedAt: expect.any(String) },
  ]);
  expect((await openPitches(maren))[0]?.isBookmarked).toBe(true);
});
