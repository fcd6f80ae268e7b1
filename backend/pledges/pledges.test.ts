/*
 * Runs the app's own pledge documents against a test backend, from creating a pledge to ranking
 * the most supported ones. One backend serves the whole file and is reset before each test, so a
 * test may change or delete seeded pledges without touching the next. Results are mostly read back
 * with a query after the mutation, and refusals are read from the error that ask returns. The
 * expected sums, counts and orders rest on the seeded data.
 */
import {
  CREATE_PLEDGE_CONTRIBUTION_MUTATION,
  CREATE_PLEDGE_MUTATION,
  DELETE_PLEDGE_MUTATION,
  GET_PLEDGE_BY_ID_QUERY,
  GET_PLEDGE_CONTRIBUTORS_QUERY,
  GET_PLEDGES_BY_FAN_QUERY,
  GET_TOP_PLEDGES_QUERY,
  UPDATE_PLEDGE_MUTATION,
} from '../../src/features/pledges/documents';
import { profileId } from '../seed/accounts';
import { seedId } from '../seed/seedId';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
beforeEach(() => backend.control('reset', {}));
afterAll(() => backend.stop());

type Person = Awaited<ReturnType<TestBackend['signIn']>>;

/**
 * The seeded pledges are addressed by ids made from these texts, so a text changed here alone
 * would no longer lead to its pledge.
 */
const DAWN = seedId('pledge Tidevand Trio on the beach at dawn');
const POOL = seedId('pledge Kobolt Kor in a swimming pool');
const HALL = seedId('pledge Stormelg in the old slaughterhouse');

const pledgeOf = async ({ ask }: Person, pledgeId: string) =>
  (await ask(GET_PLEDGE_BY_ID_QUERY, { pledgeId })).data.getPledgeById;
const contributorsTo = async ({ ask }: Person, pledgeId: string, search?: string) => {
  const { data } = await ask(GET_PLEDGE_CONTRIBUTORS_QUERY, { pledgeId, search });
  return data.getPledgeContributors.map(({ username }) => username);
};
const contribute = ({ ask, user }: Person, pledgeId: string, amount: number) =>
  ask(CREATE_PLEDGE_CONTRIBUTION_MUTATION, { pledgeId, profileId: user.profileId, input: { amount } });

/**
 * Valid input that the tests vary. The blanks around the title show that it is trimmed, 1234.5
 * shows that a target keeps its decimals, and the date is counted from now so that it lies ahead
 * whenever the tests run.
 */
const written = (days = 1) => ({
  title: ' A waltz on the quay ',
  description: 'With a moon, if we can get one.',
  targetAmount: 1234.5,
  endDate: new Date(Date.now() + days * 86_400_000).toISOString(),
});

test('a pledge starts at nothing, and only its fan changes or deletes it', async () => {
  const brandon = await backend.signIn('brandon@fan.test');
  const freja = await backend.signIn('freja@fan.test');
  const fanProfileId = brandon.user.profileId;
  const sent = { ...written(), location: 'Nyhavn', artistProfileId: profileId('juno.brask.jazz') };
  await brandon.ask(CREATE_PLEDGE_MUTATION, { input: { ...sent, fanProfileId } });

  const { data } = await brandon.ask(GET_PLEDGES_BY_FAN_QUERY, { fanProfileId });
  // The mutation doesn't answer with an id, so it is taken from the fan's list, which has the
  // newest pledge first. With an empty list the id is '', and the comparison below fails.
  const [{ id: pledgeId } = { id: '' }] = data.getPledgesByFanProfileId;
  expect(await pledgeOf(freja, pledgeId)).toMatchObject({
    ...sent,
    title: 'A waltz on the quay',
    pledgedAmount: 0,
    status: 'active',
    fanUsername: 'brandon',
  });

  // Freja names her own profile, so she passes the check of who is acting, and it is the owner of
  // the pledge that decides.
  const asFreja = { pledgeId, fanProfileId: freja.user.profileId };
  expect((await freja.ask(DELETE_PLEDGE_MUTATION, asFreja)).error).toMatch('somebody else');
  expect((await freja.ask(UPDATE_PLEDGE_MUTATION, { ...asFreja, input: written() })).error).toMatch(
    'somebody else',
  );
});

test('a change takes away what it leaves out, but for the cover, and an ended pledge keeps its date', async () => {
  const brandon = await backend.signIn('brandon@fan.test');
  const before = await pledgeOf(brandon, POOL);
  // The date goes back just as it was read, which is what lets a pledge that has ended pass the
  // check.
  const input = { ...written(), endDate: before?.endDate ?? '' };
  await brandon.ask(UPDATE_PLEDGE_MUTATION, {
    pledgeId: POOL,
    fanProfileId: brandon.user.profileId,
    input,
  });
  // The input has no location, artist or image: the first two are cleared and the cover stays. The
  // 600 come from contributions, which a change of the pledge doesn't touch.
  expect(await pledgeOf(brandon, POOL)).toMatchObject({
    location: null,
    artistProfileId: null,
    coverImage: before?.coverImage,
    endDate: before?.endDate,
    pledgedAmount: 600,
  });
});

// Each row spoils one field of otherwise valid input, so the refusal must come from that field.
// The patterns with [^,]+$ also prove that the message has no comma. " nine char " has nine
// characters once trimmed, one too few, and the year 275760 is a date that JavaScript can still
// parse, but far beyond ten years ahead.
test.each([
  [{ title: ' ' }, /^Field 'title': [^,]+$/],
  [{ description: ' nine char ' }, /^Field 'description': [^,]+$/],
  [{ targetAmount: 0 }, /^Field 'targetAmount': [^,]+$/],
  [{ endDate: new Date(Date.now() - 1000).toISOString() }, /^Field 'endDate': [^,]+$/],
  [{ endDate: 'soon' }, /^Field 'endDate': [^,]+$/],
  [{ endDate: '+275760-09-13T00:00:00.000Z' }, /^Field 'endDate': [^,]+$/],
  [{ artistProfileId: profileId('frejalund') }, /artist/],
  [{ imageKey: 'uploads/images/profiles/frejalund.jpg' }, /your uploads/],
])('%j is refused', async (wrong, message) => {
  const { ask, user } = await backend.signIn('brandon@fan.test');
  const input = { ...written(), ...wrong, fanProfileId: user.profileId };
  expect((await ask(CREATE_PLEDGE_MUTATION, { input })).error).toMatch(message);
});

test('somebody has one contribution to a pledge, also to an ended one, and the sum is exact', async () => {
  const freja = await backend.signIn('freja@fan.test');
  // Sent one after the other, as each replaces the one before: only 300.2 counts in the end, and
  // 600 + 300.2 makes 900.2. Added up instead, they would make 1100.3.
  for (const amount of [200, 0.1, 300.2]) await contribute(freja, POOL, amount);
  expect((await pledgeOf(freja, POOL))?.pledgedAmount).toBe(900.2);
  expect(await contributorsTo(freja, POOL)).toHaveLength(4);
  // 0.001 is above 0 as sent, but rounds to 0. None of these three refusals may change the
  // contribution that is there, as the sum below shows.
  expect((await contribute(freja, POOL, 0.001)).error).toMatch('above 0');
  expect((await contribute(freja, POOL, -5)).error).toMatch('above 0');
  expect((await contribute(freja, POOL, 999_999_999)).error).toMatch('at most');
  expect((await pledgeOf(freja, POOL))?.pledgedAmount).toBe(900.2);
});

test('contributors are found by either name, and go with their pledge', async () => {
  const freja = await backend.signIn('freja@fan.test');
  expect(await contributorsTo(freja, DAWN)).toHaveLength(12);
  // The username has no blank, so "linnea b" can only match the full name. The blank in front and
  // the capitals show that the search is trimmed and ignores case.
  expect(await contributorsTo(freja, DAWN, ' LINNEA b')).toEqual(['linneaberg']);
  await freja.ask(DELETE_PLEDGE_MUTATION, { pledgeId: DAWN, fanProfileId: freja.user.profileId });
  expect(await pledgeOf(freja, DAWN)).toBeNull();
  // Asking for the contributors of a deleted pledge gives an empty list, while contributing to it
  // is refused.
  expect(await contributorsTo(freja, DAWN)).toEqual([]);
  expect((await contribute(freja, DAWN, 5)).error).toMatch("doesn't exist any more");
});

test('the top are those that run, most support first', async () => {
  const freja = await backend.signIn('freja@fan.test');
  const top = async () => (await freja.ask(GET_TOP_PLEDGES_QUERY)).data.getTopPledges.map(({ id }) => id);
  expect(await top()).toEqual([DAWN, HALL]);
  // Enough to lift the second above the first, which shows that the order follows the sums at the
  // time of asking.
  await contribute(freja, HALL, 5000);
  expect(await top()).toEqual([HALL, DAWN]);
});
