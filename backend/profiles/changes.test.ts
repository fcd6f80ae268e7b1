/*
 * Checks that a refused change leaves a profile exactly as it was, and that unseen signs are taken
 * out of a name. The refused requests carry valid fields next to the wrong one, and the profile is
 * read with the same query before and after. The backend isn't reset between the tests, so a
 * change that succeeds, such as the new name in the last one, stays for whatever runs later.
 */
import { GET_PROFILE_QUERY, UPDATE_PROFILE_MUTATION } from '../../src/features/profiles/documents';
import { startTestBackend, type TestBackend } from '../testBackend';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

/**
 * The bio is valid and differs from the stored one, so it would show up in the comparison if
 * fields were saved one by one.
 */
const ARTIST_SETUP = `mutation ($profileId: ID!) {
  artistSetup(input: { profileId: $profileId, bio: "Changed", VALUE }) { success }
}`;

// Written into the text, as numbers without an end can't be sent in any other way.
test.each([
  ['subscriptionAmount: -1', 'The price must be a whole number'],
  ['subscriptionAmount: 1e999', 'The price must be a whole number'],
  ['bundles: [{ name: "Ten", messageCount: 1e999, price: 50 }]', 'The number of messages must be'],
  ['bundles: [{ name: "Ten", messageCount: 2.5, price: 50 }]', 'The number of messages must be'],
  ['bundles: [{ name: "Ten", messageCount: 10, price: -50 }]', 'The price of a bundle must be'],
  ['bundles: [{ name: " ", messageCount: 10, price: 50 }]', 'Please enter a name for the bundle.'],
  [`link: "${'x'.repeat(501)}"`, 'A link can have 500 characters at most.'],
  ['genreIds: ["none"]', 'One of these genres no longer exists.'],
  ['profileUrl: "https://other.test/me.png"', "This file isn't one of your uploads."],
])('%s: refused, and nothing else of the set-up is saved', async (value, message) => {
  const { ask, token, user } = await backend.signIn('maren@artist.test');
  const { profileId } = user;
  const before = await ask(GET_PROFILE_QUERY, { profileId });
  // 1e999 is too large for a number and is read as Infinity. As a JSON variable it would turn into
  // null and never reach the check.
  const query = ARTIST_SETUP.replace('VALUE', value);
  const { errors } = await (
    await backend.post('/graphql', { query, variables: { profileId } }, token)
  ).json();
  expect(errors[0].message).toContain(message);
  expect(await ask(GET_PROFILE_QUERY, { profileId })).toEqual(before);
});

test('a profile is changed as a whole or not at all', async () => {
  const { ask, user } = await backend.signIn('brandon@fan.test');
  const { profileId } = user;
  const before = await ask(GET_PROFILE_QUERY, { profileId });
  const input = { profileId, bio: 'Changed', fullName: 'Changed', username: 'maren' };
  // The username is overridden for this request only. The next one goes back to "maren", so that
  // the location is what gets refused: a latitude ends at 90.
  expect((await ask(UPDATE_PROFILE_MUTATION, { input: { ...input, username: 'marenskov' } })).error).toMatch(
    'taken',
  );
  const nowhere = { name: 'Nowhere', latitude: 100, longitude: 0 };
  expect((await ask(UPDATE_PROFILE_MUTATION, { input: { ...input, location: nowhere } })).error).toMatch(
    'no place',
  );
  expect(await ask(GET_PROFILE_QUERY, { profileId })).toEqual(before);
});

test("a name has no signs that nobody sees and that make it look like somebody else's", async () => {
  const { ask, user } = await backend.signIn('brandon@fan.test');
  const { profileId } = user;
  // The right-to-left override, the blank without width and the control character must go. The
  // joiner inside the astronaut must stay, or the emoji would fall apart into a woman and a
  // rocket.
  await ask(UPDATE_PROFILE_MUTATION, { input: { profileId, fullName: '\u202Ene\u200Brd\u0007 Ærø 👩‍🚀' } });
  expect((await ask(GET_PROFILE_QUERY, { profileId })).data.getProfile?.fullName).toBe('nerd Ærø 👩‍🚀');
});
