import { setTimeout as pause } from 'node:timers/promises';
import { createDocumentStore } from '../index';
import { type Platform, startReactNative } from './clients';
import { startRelay } from './relay';
import { rules, shows, suite } from './suite';

jest.setTimeout(60_000);

suite('the build that phones get', startReactNative);

// What takes the client long to notice: one build tells enough.
describe('when a connection ends or is slow', () => {
  let platform: Platform;
  beforeAll(async () => {
    platform = await startReactNative();
  });
  afterAll(() => platform.close());

  test('after a crash, listeners find the next server', async () => {
    const store = createDocumentStore(rules);
    const relay = await startRelay(await store.start(0));
    store.set('crash/1', { n: 1 });
    const client = await platform.open(relay.port, 'ana');
    await client.run(({ db, collection, watch }) => watch('crash', collection(db, 'crash')));
    await shows(client, 'crash', [['1', { n: 1 }]]);
    await relay.crash();
    await pause(1000);
    const next = createDocumentStore(rules);
    next.set('crash/1', { n: 2 });
    await relay.resume(await next.start(0));
    await shows(client, 'crash', [['1', { n: 2 }]], 40_000);
    await relay.crash();
    await Promise.all([store.stop(), next.stop()]);
  });

  test('over a slow connection, what is written arrives', async () => {
    const store = createDocumentStore(rules);
    const relay = await startRelay(await store.start(0), 300);
    const client = await platform.open(relay.port, 'ana');
    await client.run(({ db, doc, setDoc }) => setDoc(doc(db, 'slow/1'), { n: 1 }));
    expect(store.get('slow/1')).toEqual({ n: 1 });
    await relay.crash();
    await store.stop();
  });

  test('a listener ends with its token', async () => {
    const endsAt = Date.now() + 3000;
    const store = createDocumentStore({
      ...rules,
      authorise: () => (Date.now() < endsAt ? { user: { id: 'ana' }, endsAt } : null),
    });
    store.set('news/1', { n: 1 });
    const client = await platform.open(await store.start(0), 'ana');
    await client.run(({ db, collection, watch }) => watch('news', collection(db, 'news')));
    await shows(client, 'news', [['1', { n: 1 }]]);
    let error: string | undefined;
    while (!error) error = await pause(50, await client.run(({ errors }) => errors.news));
    expect(error).toBe('unauthenticated');
    await store.stop();
  });
});
