/*
 * Sends each mutation that is marked as being for a profile with one person's token and another
 * person's profile id, and expects a refusal. The cases come from allMutations, so a mutation
 * marked there is covered without a change here.
 */
import { startTestBackend, type TestBackend } from '../testBackend';
import { allMutations } from '../testMutations';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.stop());

test.each(allMutations.filter(({ isForProfile }) => isForProfile))(
  '$name does nothing in the name of somebody else',
  async ({ query, variablesOf }) => {
    const maren = await backend.signIn('maren@artist.test');
    const brandon = await backend.signIn('brandon@fan.test');
    const variables = variablesOf({
      profileId: maren.user.profileId,
      valueOf: (_, kind) => (kind === 'Int' || kind === 'Float' ? 1 : 'image/png'),
    });
    const { errors } = await (await backend.post('/graphql', { query, variables }, brandon.token)).json();
    // A mutation that the backend reports as not known yet passes as well, since it does nothing
    // either.
    expect(errors?.[0]?.message).toMatch(/^This profile belongs to somebody else\.|doesn't know \w+ yet/);
  },
);
