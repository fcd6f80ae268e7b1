/*
 * Runs each mutation again and again, each time with one text far too long or one number far below
 * zero, and then searches the whole database for that value. The other values are ordinary ones,
 * so that a mutation gets as far as the value in question. Whether it refuses or shortens is left
 * open: the result of `execute` isn't looked at, only what has been stored.
 */
import { execute, parse } from 'graphql';
import { SessionTokens } from './accounts/sessionTokens';
import { createDocumentStore } from './docstore';
import { schema } from './graphql/schema';
import { ObjectStore } from './media/objectStore';
import { profilesOf } from './profiles/ownership';
import { seededDatabase } from './seed/seed';
import { allMutations } from './testMutations';

const KEY = Buffer.from('key');
const objects = new ObjectStore(KEY);
/**
 * Refuses everybody everything, since these cases look at the database alone.
 */
const documents = createDocumentStore({
  authorise: () => null,
  canQuery: () => false,
  canRead: () => false,
  canWrite: () => false,
});

const ENDLESS = 'x'.repeat(100_001);
/**
 * Searched for as text in the JSON of all tables, so it has to be a number that nothing else there
 * contains.
 */
const BELOW_ZERO = -123_456_789;

/** Each text and each number of each change once, with all else as it should be. */
const values = allMutations.flatMap((mutation) => mutation.values.map((value) => ({ ...mutation, value })));

test.each(values)('$name: $value has a limit', async ({ query, variablesOf, value }) => {
  const database = seededDatabase();
  const viewer = database.users.find(({ email }) => email === 'maren@artist.test');
  const [profile] = viewer ? profilesOf(database, viewer) : [];
  if (!viewer || !profile) throw new Error('Maren Skov is missing');

  /** Something of the viewer's where there is any: "albumId" is looked for in the albums. */
  const idFor = (name: string) => {
    // Cuts the ending and adds an "s": "albumId" and "albumIds" both become "albums". A name that
    // fits no table falls back to the posts.
    const title = `${name.replace(/(?:Ids?|ids|s)$/, '')}s`;
    const table = Object.entries(database).find(([known]) => known === title)?.[1];
    const rows: { id: string; profileId?: string }[] = Array.from(table ?? database.posts);
    // The viewer's own row first, so that a change isn't turned down for its owner before it
    // reaches the value.
    return (rows.find(({ profileId }) => profileId === profile.id) ?? rows[0])?.id;
  };
  const variableValues = variablesOf({
    profileId: profile.id,
    // Names the value under test as one to be sent, so that it isn't left out where it is
    // optional.
    sends: (name) => name === value,
    valueOf(name, type) {
      if (type === 'ID') return idFor(name);
      if (type === 'String') return name === value ? ENDLESS : 'something';
      return name === value ? BELOW_ZERO : 10;
    },
  });
  const contextValue = { database, documents, objects, tokens: new SessionTokens(KEY), origin: '', viewer };
  await execute({ schema, document: parse(query), variableValues, contextValue });

  // The tables are turned into arrays first, because JSON would not write out the rows of a Map or
  // another iterable.
  const stored = JSON.stringify(Object.values(database).map((table) => Array.from(table)));
  expect(stored.includes(ENDLESS) || stored.includes(String(BELOW_ZERO))).toBe(false);
});
