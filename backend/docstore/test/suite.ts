import { setTimeout as pause } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { createDocumentStore, type Rules } from '../index';
import type { Client } from './client';
import type { Platform, Remote } from './clients';

const isMember = (user: { id: string }, data: { members?: unknown } | null) =>
  Array.isArray(data?.members) && data.members.includes(user.id);

const askedWith: (string | null)[] = [];
export const rules: Rules<{ id: string }> = {
  authorise(token) {
    askedWith.push(token);
    const id = token ?? 'guest';
    return ['ana', 'ben', 'eva', 'guest'].includes(id)
      ? { user: { id }, endsAt: Number.POSITIVE_INFINITY }
      : null;
  },
  canQuery: () => true,
  canRead: (user, path, data) => !path.startsWith('private/') || isMember(user, data),
  canWrite: (user, path, before, after) => !path.startsWith('private/') || isMember(user, before ?? after),
};

/** Waits until the listener of that name shows exactly these documents, as confirmed by the server. */
export async function shows(
  client: Remote,
  name: string,
  expected: [id: string, data: object][],
  withinMs = 30_000,
) {
  const deadline = Date.now() + withinMs;
  for (;;) {
    const last = await client.run(({ seen }, name) => {
      const snapshot = seen[name]?.at(-1);
      return snapshot?.settled ? snapshot.documents : null;
    }, name);
    if (isDeepStrictEqual(last, expected)) return;
    if (Date.now() > deadline) expect(last).toEqual(expected);
    await pause(5);
  }
}

/** What every build of the client can do with the store. */
export function suite(title: string, startPlatform: () => Promise<Platform>, settings = {}) {
  describe(title, () => {
    const store = createDocumentStore(rules);
    let port: number;
    let platform: Platform;
    let ana: Remote;
    let ben: Remote;

    beforeAll(async () => {
      port = await store.start(0);
      platform = await startPlatform();
      ana = await platform.open(port, 'ana', settings);
      ben = await platform.open(port, 'ben', settings);
    });
    afterAll(async () => {
      await platform.close();
      await store.stop();
    });

    test('the token comes with every channel', async () => {
      askedWith.length = 0;
      const eva = await platform.open(port, 'eva', settings);
      await eva.run(async ({ db, collection, getDocs, addDoc, getCountFromServer }) => {
        await getDocs(collection(db, 'tokens'));
        await addDoc(collection(db, 'tokens'), {});
        await getCountFromServer(collection(db, 'tokens'));
      });
      expect(askedWith.filter((token) => token === 'eva')).toHaveLength(3);
    });

    test('where', async () => {
      store.set('items/a', { n: 1, tags: ['x', 'y'], group: 'red', at: new Date(1000) });
      store.set('items/b', { n: 2.5, tags: ['y'], group: 'blue', at: new Date(2000) });
      store.set('items/c', { n: 3, tags: [], group: 'red', at: new Date(3000) });
      store.set('items/d', { n: 'two', group: null });
      store.set('items/e', {});
      const cases: [field: string, operator: string, value: unknown, ids: string][] = [
        ['n', '==', 2.5, 'b'],
        ['n', '<', 3, 'ab'],
        ['n', '<=', 3, 'abc'],
        ['n', '>', 1, 'bc'],
        ['n', '>=', 1, 'abc'],
        ['n', '!=', 3, 'abd'],
        ['tags', 'array-contains', 'y', 'ab'],
        ['tags', 'array-contains-any', ['x', 'z'], 'a'],
        ['group', 'in', ['red', 'green'], 'ac'],
        ['group', 'not-in', ['red'], 'b'],
        ['group', '==', null, 'd'],
        ['group', '!=', null, 'bac'],
      ];
      for (const [field, operator, value, ids] of cases) {
        const found = await ana.run(
          async ({ db, query, collection, where, getDocs, getCountFromServer }, [field, operator, value]) => {
            const asked = query(collection(db, 'items'), where(field, operator as '==', value));
            const { docs } = await getDocs(asked);
            // The SDK filters what it is sent once more; the count is the server's alone.
            return [docs.map(({ id }) => id).join(''), (await getCountFromServer(asked)).data().count];
          },
          [field, operator, value] as const,
        );
        expect([field, operator, value, ...found]).toEqual([field, operator, value, ids, ids.length]);
      }
      const between = await ana.run(async ({ db, query, collection, where, getDocs, Timestamp }) => {
        const [from, to] = [Timestamp.fromMillis(1500), new Date(3000)];
        const asked = query(collection(db, 'items'), where('at', '>', from), where('at', '<', to));
        return (await getDocs(asked)).docs.map(({ id }) => id);
      });
      expect(between).toEqual(['b']);
    });

    test('orderBy, limit and cursors', async () => {
      for (const [id, age, name] of [
        ['1', 30, 'Zoe'],
        ['2', 20, 'Ada'],
        ['3', 30, 'Eve'],
        ['4', 40, 'Bob'],
        ['5', 20, '😀'],
        ['6', 20, '\uffff'],
      ] as const) {
        store.set(`people/${id}`, { age, name });
      }
      store.set('people/7', { name: 'Ageless' });
      const found = await ana.run(async (sdk) => {
        const { orderBy, limit, startAfter, startAt, endBefore, limitToLast } = sdk;
        const people = sdk.collection(sdk.db, 'people');
        const ids = async (...constraints: Parameters<typeof limit | typeof orderBy>[] | unknown[]) => {
          const { docs } = await sdk.getDocs(sdk.query(people, ...(constraints as [])));
          return docs.map(({ id }) => id).join('');
        };
        const pages: string[] = [];
        let last: unknown[] = [];
        for (;;) {
          const page = await sdk.getDocs(
            sdk.query(people, orderBy('age', 'desc'), ...(last as []), limit(2)),
          );
          if (page.empty) break;
          pages.push(page.docs.map(({ id }) => id).join(''));
          last = [startAfter(page.docs.at(-1))];
        }
        return {
          one: await ids(orderBy('age')),
          two: await ids(orderBy('age', 'desc'), orderBy('name')),
          limited: await ids(orderBy('name', 'desc'), limit(2)),
          after: await ids(orderBy('age'), startAfter(20), limit(2)),
          from: await ids(orderBy('age'), startAt(30), endBefore(40)),
          last: await ids(orderBy('age'), limitToLast(2)),
          pages,
        };
      });
      expect(found).toEqual({
        one: '256134',
        two: '431265',
        limited: '56',
        after: '13',
        from: '13',
        last: '34',
        pages: ['43', '16', '52'],
      });
    });

    test('listeners see what others change, and only what they asked for', async () => {
      store.set('chats/1', { open: true, n: 0 });
      store.set('chats/2', { open: false, n: 0 });
      await ana.run(({ db, collection, doc, query, where, orderBy, limit, watch }) => {
        const chats = collection(db, 'chats');
        watch('open', query(chats, where('open', '==', true)));
        watch('first', query(chats, orderBy('n', 'desc'), limit(1)));
        watch('second', doc(db, 'chats/2'));
        watch('third', doc(db, 'chats/3'));
      });
      await shows(ana, 'open', [['1', { open: true, n: 0 }]]);
      await shows(ana, 'second', [['2', { open: false, n: 0 }]]);
      await shows(ana, 'third', []);

      await ben.run(({ db, doc, updateDoc }) => updateDoc(doc(db, 'chats/2'), { open: true, n: 1 }));
      const second = ['2', { open: true, n: 1 }] as [string, object];
      await shows(ana, 'open', [['1', { open: true, n: 0 }], second]);
      await shows(ana, 'first', [second]);
      await shows(ana, 'second', [second]);

      store.set('chats/3', { open: true, n: 2 });
      await shows(ana, 'first', [['3', { open: true, n: 2 }]]);
      await shows(ana, 'third', [['3', { open: true, n: 2 }]]);
      await ben.run(({ db, doc, deleteDoc }) => deleteDoc(doc(db, 'chats/3')));
      await shows(ana, 'third', []);
      await shows(ana, 'first', [second]); // the limit lets the next one in
      store.set('chats/2', { open: false, n: 1 });
      await shows(ana, 'open', [['1', { open: true, n: 0 }]]);

      const count = await ana.run(({ seen, stops }) => {
        stops.open?.();
        return seen.open?.length;
      });
      store.set('chats/1', { open: true, n: 99 });
      await shows(ana, 'first', [['1', { open: true, n: 99 }]]);
      expect(await ana.run(({ seen }) => seen.open?.length)).toBe(count);
    });

    test('snapshots are consistent', async () => {
      store.set('accounts/a', { sum: 100 });
      store.set('accounts/b', { sum: 0 });
      await ana.run(({ db, collection, watch }) => watch('accounts', collection(db, 'accounts')));
      await ben.run(async ({ db, doc, writeBatch, increment }) => {
        for (let turn = 0; turn < 20; turn++) {
          await writeBatch(db)
            .update(doc(db, 'accounts/a'), { sum: increment(-5) })
            .update(doc(db, 'accounts/b'), { sum: increment(5) })
            .commit();
        }
      });
      await shows(ana, 'accounts', [
        ['a', { sum: 0 }],
        ['b', { sum: 100 }],
      ]);
      const sums = await ana.run(({ seen }) =>
        seen.accounts?.map(({ documents }) => documents.reduce((sum, [, data]) => sum + data.sum, 0)),
      );
      expect(sums?.length).toBeGreaterThan(5);
      expect([...new Set(sums)]).toEqual([100]);
    });

    test('after many changes from all sides, every listener shows what there is', async () => {
      const watchAll = ({ db, query, collection, doc, where, orderBy, limit, startAfter, watch }: Client) => {
        const all = collection(db, 'churn');
        watch('all', all);
        watch('top', query(all, orderBy('n', 'desc'), limit(4)));
        watch('next', query(all, orderBy('n'), startAfter(3), limit(3)));
        watch('red', query(all, where('red', '==', true), orderBy('n', 'desc'), limit(3)));
        watch('not', query(all, where('n', '!=', 5)));
        watch('in', query(all, where('n', 'in', [1, 2, 3])));
        watch('one', doc(db, 'churn/3'));
      };
      await ana.run(watchAll);
      await ben.run(watchAll);
      const change = async ({ db, doc, setDoc, deleteDoc }: Client) => {
        for (let turn = 0; turn < 100; turn++) {
          const target = doc(db, `churn/${Math.floor(Math.random() * 12)}`);
          const written =
            Math.random() < 0.3
              ? deleteDoc(target)
              : setDoc(target, { n: Math.floor(Math.random() * 9), red: Math.random() < 0.5 });
          if (turn % 5 === 0) await written;
        }
      };
      const changes = [ana.run(change), ben.run(change)];
      for (let turn = 0; turn < 100; turn++) {
        store.set(`churn/${turn % 12}`, { n: turn % 9, red: turn % 2 === 0 });
        if (turn % 4 === 0) store.delete(`churn/${turn % 7}`);
        await pause(2);
      }
      await Promise.all(changes);
      await Promise.all(
        [ana, ben].map((client) => client.run(({ db, waitForPendingWrites }) => waitForPendingWrites(db))),
      );

      type Row = [id: string, data: { n: number; red: boolean }];
      const byId = store.query('churn').map(({ path, data }) => [path.slice(6), data] as Row);
      byId.sort(([a], [b]) => (a < b ? -1 : 1));
      const byN = byId.toSorted(([, a], [, b]) => a.n - b.n);
      const expected: Record<string, Row[]> = {
        all: byId,
        top: byN.toReversed().slice(0, 4),
        next: byN.filter(([, { n }]) => n > 3).slice(0, 3),
        red: byN
          .filter(([, { red }]) => red)
          .toReversed()
          .slice(0, 3),
        not: byN.filter(([, { n }]) => n !== 5),
        in: byId.filter(([, { n }]) => [1, 2, 3].includes(n)),
        one: byId.filter(([id]) => id === '3'),
      };
      for (const [name, rows] of Object.entries(expected)) {
        await shows(ana, name, rows);
        await shows(ben, name, rows);
      }
    });

    test('writes', async () => {
      const result = await ana.run(async (sdk) => {
        const { db, doc, setDoc, updateDoc, getDoc, deleteField, increment, arrayUnion, arrayRemove } = sdk;
        const startedAt = Date.now();
        const added = await sdk.addDoc(sdk.collection(db, 'writes'), { text: 'hé 😀', nothing: null });
        const ref = doc(db, 'writes/one');
        await setDoc(ref, { a: { b: 1, c: [1, { d: null }] }, list: ['x'], gone: true, n: 1.5 });
        await setDoc(ref, { a: { e: 2 }, merged: true }, { merge: true });
        await updateDoc(ref, {
          'a.b': 3,
          'unread.user-1': increment(2),
          gone: deleteField(),
          n: increment(2),
          list: arrayUnion('x', 'y', 'z', 'z'),
          at: sdk.serverTimestamp(),
        });
        await updateDoc(ref, { list: arrayRemove('x', 'y') });
        const { at, ...data } = (await getDoc(ref)).data() ?? {};
        await sdk.writeBatch(db).set(doc(db, 'writes/two'), { n: 2 }).delete(ref).commit();
        await setDoc(doc(db, 'writes/two/sub/three'), { deep: true });
        return {
          added: (await sdk.getDocFromServer(added)).data(),
          data,
          isTimed: startedAt <= at.toMillis() && at.toMillis() <= Date.now(),
          afterBatch: [(await getDoc(ref)).exists(), (await getDoc(doc(db, 'writes/two'))).data()],
          sub: (await sdk.getDocs(sdk.collection(db, 'writes/two/sub'))).docs.map((found) => found.data()),
          absent: await sdk.codeOf(updateDoc(doc(db, 'writes/absent'), { n: 1 })),
          failedBatch: await sdk.codeOf(
            sdk.writeBatch(db).set(doc(db, 'writes/half'), {}).update(doc(db, 'writes/absent'), {}).commit(),
          ),
        };
      });
      expect(result).toEqual({
        isTimed: true,
        added: { text: 'hé 😀', nothing: null },
        data: {
          a: { b: 3, c: [1, { d: null }], e: 2 },
          list: ['z'],
          merged: true,
          n: 3.5,
          unread: { 'user-1': 2 },
        },
        afterBatch: [false, { n: 2 }],
        sub: [{ deep: true }],
        absent: 'not-found',
        failedBatch: 'not-found',
      });
      expect(store.get('writes/half')).toBe(null);
      expect(store.get('writes/two/sub/three')).toEqual({ deep: true });
    });

    test('the server reads and writes plain values', async () => {
      await ana.run(({ db, doc, setDoc, Timestamp }) =>
        setDoc(doc(db, 'plain/1'), {
          at: Timestamp.fromMillis(5),
          list: [1, null],
          map: { a: 'x' },
          n: Number.NaN,
        }),
      );
      expect(store.get('plain/1')).toEqual({
        at: new Date(5),
        list: [1, null],
        map: { a: 'x' },
        n: Number.NaN,
      });
      store.set('plain/1', { map: { a: 'x', b: new Date(7) }, n: undefined });
      store.set('plain/2', { list: [] });
      expect(store.query('plain', (data) => 'map' in data).map(({ path }) => path)).toEqual(['plain/1']);
      const read = await ben.run(async ({ db, doc, getDoc }) => {
        const data = (await getDoc(doc(db, 'plain/1'))).data();
        return [data?.map.b.toMillis(), data?.map.a, data && 'n' in data];
      });
      expect(read).toEqual([7, 'x', false]);
      store.delete('plain/1');
      expect(store.get('plain/1')).toBe(null);
    });

    test('the rules decide', async () => {
      store.set('private/ana', { members: ['ana'] });
      store.set('private/both', { members: ['ana', 'ben'] });
      const codes = await ben.run(async (sdk) => {
        const { db, doc, codeOf } = sdk;
        const all = sdk.collection(db, 'private');
        const mine = sdk.query(all, sdk.where('members', 'array-contains', 'ben'));
        sdk.watch('all', all);
        sdk.watch('mine', mine);
        return [
          await codeOf(sdk.getDoc(doc(db, 'private/ana'))),
          await codeOf(sdk.getDoc(doc(db, 'private/absent'))),
          await codeOf(sdk.getDocs(all)),
          await codeOf(sdk.getCountFromServer(all)),
          await codeOf(sdk.getDocs(mine)),
          await codeOf(sdk.setDoc(doc(db, 'private/ana'), { members: ['ben'] })),
          await codeOf(sdk.deleteDoc(doc(db, 'private/ana'))),
          await codeOf(sdk.updateDoc(doc(db, 'private/both'), { n: 1 })),
        ];
      });
      const denied = 'permission-denied';
      expect(codes).toEqual([denied, denied, denied, denied, 'no error', denied, denied, 'no error']);
      expect(await ben.run(({ errors }) => errors.all)).toBe(denied);
      await shows(ben, 'mine', [['both', { members: ['ana', 'ben'], n: 1 }]]);
      store.set('private/both', { members: ['ana'], n: 1 });
      await shows(ben, 'mine', []);
      expect(await ben.run(({ errors }) => errors.mine)).toBe(undefined);
    });

    test('a refused write does not take along those sent after it', async () => {
      const codes = await ben.run(({ db, doc, setDoc, codeOf }) =>
        Promise.all(
          Array.from({ length: 15 }, (_, index) =>
            codeOf(setDoc(doc(db, index === 3 ? 'private/ana' : `row/${index}`), { index })),
          ),
        ),
      );
      expect(codes).toEqual(codes.map((_, index) => (index === 3 ? 'permission-denied' : 'no error')));
      expect(store.query('row').length).toBe(14);
    });

    test('a refused token', async () => {
      const stranger = await platform.open(port, 'stranger', settings);
      const codes = await stranger.run(
        async ({ db, doc, collection, getDocs, getCountFromServer, setDoc, codeOf }) => [
          await codeOf(getDocs(collection(db, 'items'))),
          await codeOf(getCountFromServer(collection(db, 'items'))),
          await codeOf(setDoc(doc(db, 'items/x'), {})),
        ],
      );
      expect(codes).toEqual(['unauthenticated', 'unauthenticated', 'permission-denied']);
    });

    test('no token', async () => {
      store.set('private/guest', { members: ['guest'] });
      const guest = await platform.open(port, undefined, settings);
      await guest.run(({ db, doc, watch }) => watch('own', doc(db, 'private/guest')));
      await shows(guest, 'own', [['guest', { members: ['guest'] }]]);
    });

    test('a restart: listeners resume and pending writes arrive', async () => {
      store.set('restart/old', { n: 1 });
      store.set('restart/deleted', {});
      await ana.run(({ db, doc, collection, watch }) => {
        watch('restart', collection(db, 'restart'));
        watch('deleted', doc(db, 'restart/deleted'));
      });
      await shows(ana, 'deleted', [['deleted', {}]]);
      await store.stop();
      await ben.run(({ db, doc, setDoc }) => {
        void setDoc(doc(db, 'restart/pending'), { n: 2 });
      });
      store.delete('restart/deleted');
      store.set('restart/old', { n: 3 });
      await pause(1000);
      await store.start(port);
      await shows(ana, 'restart', [
        ['old', { n: 3 }],
        ['pending', { n: 2 }],
      ]);
      await shows(ana, 'deleted', []);
    });
  });
}
