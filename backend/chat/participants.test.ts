/*
 * Calls the two resolvers directly on seeded data, without a server, and checks that a picture
 * removed from the profile also goes from the copy that the conversation document keeps for its
 * list.
 */
import { accountMutations } from '../accounts/resolvers';
import type { RequestContext } from '../graphql/context';
import { profileMutations } from '../profiles/resolvers';
import { profileId } from '../seed/accounts';
import { seedDocuments, seededDatabase } from '../seed/seed';
import { emptyDocuments } from '../testDocuments';

const ARTIST = profileId('marenskov');
const CHAT = `chats/${[ARTIST, profileId('brandon')].sort().join('_')}`;

test.each([
  ['an edit', profileMutations.updateProfile],
  ['a set-up', accountMutations.artistSetup],
])('a picture that %s changes shows in the lists of whom one writes to', (_, change) => {
  const database = seededDatabase();
  const documents = emptyDocuments();
  seedDocuments(documents, database);
  const viewer = database.users.find(({ email }) => email === 'maren@artist.test');
  const shown = () => documents.get(CHAT)?.participantAvatars;
  expect(shown()).toMatchObject({ [ARTIST]: expect.stringContaining('uploads/') });

  const context = { database, documents, origin: 'http://here', viewer } as RequestContext;
  // An empty address takes the picture away; the conversation's copy must follow, though nothing
  // here writes to it.
  change({}, { input: { profileId: ARTIST, profileUrl: '' } }, context);
  expect(shown()).toMatchObject({ [ARTIST]: '' });
});
