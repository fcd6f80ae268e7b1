import { createDocumentStore } from '../index';

const ROOT = 'projects/p/databases/d/documents';

const store = createDocumentStore({
  authorise: () => ({ user: 'somebody', endsAt: Number.POSITIVE_INFINITY }),
  canQuery: () => true,
  canRead: () => true,
  canWrite: (_user, path) => !path.startsWith('private/'),
});
let url: string;
beforeAll(async () => {
  url = `http://localhost:${await store.start(0)}`;
});
afterAll(() => store.stop());

/** Opens a call and answers with what comes back: on its channel or, for one that is refused, at once. */
async function call(method: 'Listen' | 'Write', messages: unknown[], form: Record<string, string> = {}) {
  const body = new URLSearchParams({ count: String(messages.length), ofs: '0', ...form });
  for (const [index, message] of messages.entries()) {
    body.set(`req${index}___data__`, typeof message === 'string' ? message : JSON.stringify(message));
  }
  const channel = `${url}/google.firestore.v1.Firestore/${method}/channel?VER=8`;
  const opened = await (await fetch(channel, { method: 'POST', body })).text();
  const [, id] = /"c","([^"]+)"/.exec(opened) ?? [];
  return id ? (await fetch(`${channel}&SID=${id}&AID=0&TYPE=xmlhttp&CI=1`)).text() : opened;
}

test.each([['Infinity'], ['100000000'], ['-1'], ['1.5'], ['many']])(
  '%s messages are refused',
  async (count) => {
    expect(await call('Listen', [], { count })).toContain('is no number of messages');
  },
);

const deep = (levels: number): object =>
  levels === 0 ? { nullValue: null } : { mapValue: { fields: { inner: deep(levels - 1) } } };

test.each([
  [{ oddValue: 1 }],
  [{}],
  [null],
  [{ stringValue: 'a', integerValue: 1 }],
  [{ stringValue: 1 }],
  [{ integerValue: 'one' }],
  [{ timestampValue: 'yesterday' }],
  [{ timestampValue: '2026-12-24T02:00:00+01:00' }],
  [{ timestampValue: 'Thu, 24 Dec 2026 01:00:00 GMT' }],
  [{ timestampValue: '2026-02-30T00:00:00Z' }],
  [{ timestampValue: '0000-01-01T00:00:00Z' }],
  [{ arrayValue: { values: [{ oddValue: 1 }] } }],
  [{ mapValue: { fields: { inner: 1 } } }],
  [{ toString: 1 }],
  [deep(30)],
])('%j is no value', async (value) => {
  const writes = [{ update: { name: `${ROOT}/values/1`, fields: { value } } }];
  expect(await call('Write', [{}, { writes }])).toContain('INVALID_ARGUMENT');
  const structuredQuery = {
    from: [{ collectionId: 'values' }],
    where: { fieldFilter: { op: 'EQUAL', field: { fieldPath: 'value' }, value } },
  };
  const addTarget = { targetId: 2, query: { parent: ROOT, structuredQuery } };
  expect(await call('Listen', [{ database: 'd', addTarget }])).toContain('INVALID_ARGUMENT');
  expect(store.get('values/1')).toBe(null);
});

const many = (count: number) =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => [`f${index}`, { nullValue: null }]));
const filter = (op: string) => ({
  fieldFilter: { op, field: { fieldPath: 'a' }, value: { nullValue: null } },
});
const listenTo = (query: object) => ({
  database: 'd',
  addTarget: {
    targetId: 2,
    query: { parent: ROOT, structuredQuery: { from: [{ collectionId: 'a' }], ...query } },
  },
});

test.each([
  ['a write of nothing', 'Write', { writes: [{}] }],
  ['writes that are no list', 'Write', { writes: 1 }],
  ['the deletion of a collection', 'Write', { writes: [{ delete: `${ROOT}/values` }] }],
  [
    'a field path of quotes',
    'Write',
    { writes: [{ update: { name: `${ROOT}/a/1` }, updateMask: { fieldPaths: ['`\\'.repeat(100_000)] } }] },
  ],
  [
    'a field path of many names',
    'Write',
    { writes: [{ update: { name: `${ROOT}/a/1` }, updateMask: { fieldPaths: ['a.'.repeat(700)] } }] },
  ],
  ['a write to a name that is no text', 'Write', { writes: [{ update: { name: 1 } }] }],
  [
    'a batch of thousands of fields',
    'Write',
    { writes: [{ update: { name: `${ROOT}/a/1`, fields: many(3000) } }] },
  ],
  ['a batch of thousands of writes', 'Write', { writes: Array(3000).fill({ delete: `${ROOT}/a/1` }) }],
  ['more than five megabytes', 'Write', { text: 'x'.repeat(5_000_001) }],
  ['no message', 'Write', null],
  ['what is no JSON', 'Listen', '{'],
  [
    'a query without a place',
    'Listen',
    {
      database: 'd',
      addTarget: { targetId: 2, query: { structuredQuery: { from: [{ collectionId: 'a' }] } } },
    },
  ],
  ['an operator that every object has', 'Listen', listenTo({ where: filter('toString') })],
  ['a filter of two kinds', 'Listen', listenTo({ where: { compositeFilter: null, ...filter('EQUAL') } })],
  [
    'a query of hundreds of filters',
    'Listen',
    listenTo({ where: { compositeFilter: { op: 'OR', filters: Array(300).fill(filter('EQUAL')) } } }),
  ],
  [
    'one of hundreds of orders',
    'Listen',
    listenTo({ orderBy: Array(300).fill({ field: { fieldPath: 'a' } }) }),
  ],
  ['a target without a query', 'Listen', { database: 'd', addTarget: { targetId: 2, query: {} } }],
  ['a target without a document', 'Listen', { database: 'd', addTarget: { targetId: 2 } }],
] as const)('%s is refused as such', async (_name, method, message) => {
  expect(await call(method, [message])).toMatch('INVALID_ARGUMENT');
});

test('an empty list can be left out', async () => {
  const structuredQuery = {
    from: [{ collectionId: 'a' }],
    where: { compositeFilter: { op: 'AND' } },
    startAt: {},
  };
  const body = {
    structuredAggregationQuery: { structuredQuery, aggregations: [{ alias: 'all', count: {} }] },
  };
  const answer = await fetch(`${url}/v1/${ROOT}:runAggregationQuery`, {
    method: 'POST',
    body: JSON.stringify(body),
  });
  expect(await answer.json()).toMatchObject([
    { result: { aggregateFields: { all: { integerValue: '0' } } } },
  ]);
});

test("whoever may not write a document isn't told whether there is one", async () => {
  store.set('private/1', {});
  const update = (id: string) => {
    const write = {
      update: { name: `${ROOT}/private/${id}` },
      updateMask: {},
      currentDocument: { exists: true },
    };
    return call('Write', [{}, { writes: [write] }]);
  };
  const known = await update('1');
  expect(known).toContain('PERMISSION_DENIED');
  expect(await update('2')).toBe(known.replaceAll('private/1', 'private/2'));
});

test('a message ahead of its turn ends the call: to keep them would fill the memory', async () => {
  const early = await call('Write', [{}], { ofs: '1' });
  expect(early).toContain('A message before this one is missing');
});

test('a call ends whose answers are never fetched', async () => {
  // Each message is answered by six.
  const target = { targetId: 2, documents: { documents: [`${ROOT}/values/1`] } };
  const message = JSON.stringify({ database: 'd', removeTarget: 2, addTarget: target });
  const body = new URLSearchParams({ count: '1000' });
  for (let index = 0; index < 1000; index++) body.set(`req${index}___data__`, message);
  const channel = `${url}/google.firestore.v1.Firestore/Listen/channel?VER=8`;
  const send = async (address: string, first: number) => {
    body.set('ofs', String(first));
    return (await fetch(address, { method: 'POST', body })).text();
  };
  const [, id] = /"c","([^"]+)"/.exec(await send(channel, 0)) ?? [];
  let answer = '';
  for (let first = 1000; first < 20_000 && !answer.includes('INVALID'); first += 1000) {
    answer = await send(`${channel}&SID=${id}`, first);
  }
  expect(answer).toContain('Too many answers wait');
});

test('one person has a limited number of listeners', async () => {
  const targets = Array.from({ length: 101 }, (_, index) => ({
    database: 'd',
    addTarget: { targetId: index + 1, documents: { documents: [`${ROOT}/values/1`] } },
  }));
  const answer = await call('Listen', targets);
  expect(answer.match(/RESOURCE_EXHAUSTED/g)).toHaveLength(1);
});

test.each([
  ['/v1/projects/%E0%A4%A/documents:runAggregationQuery', 400],
  [`/v1/${ROOT}:runAggregationQuery`, 400],
  ['/elsewhere', 404],
])('%s is answered with %i and a reason', async (path, status) => {
  const answer = await fetch(url + path, { method: 'POST', body: '{}' });
  expect(answer.status).toBe(status);
  expect((await answer.json()).error.message).toBeTruthy();
});
