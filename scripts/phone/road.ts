// Roads: what a person does on an Android phone, in the app as it is built for Android. The phone is make-believe, its back
// end is real. They stand in roads/, and run with `npm run test:phone`, or some of them with `npm run test:phone -- words`:
//
//   test('a reply is sent with the keyboard open', async ({ start, backend }) => {
//     const phone = await start({ as: 'brandon@fan.test', path: '/feed?activeTab=chats' });
//     await phone.press('Maren Skov');            // by label, text or placeholder; waits until it is there
//     await phone.type('Message', 'See you!');
//     await phone.press('Send');
//     await phone.see('See you!');
//     await expect.poll(() => phone.music.playing).toBe(null);
//   });
//
// phone.ts says what else a person can do: Back, pickers, web pages, pushes, calls, another app, no network, a new start.
// An error that nobody caught or that is logged fails the test, unless `phone.expectFault(/…/)` has announced it, and so does
// what is drawn and wouldn't hold on a phone (drawnFaults.ts). Where the app needs an answer of the native side
// that isn't there yet, the test names it: it belongs into nativeModules.ts. There is no layout: lists draw a few rows.

import { settingsFor } from '../../backend/settings';
import type { Visit } from '../../e2e/app';
import { test as browserTest, expect } from '../../e2e/app';
import { Phone, type Start as PhoneStart } from './phone';
import { readIntentHabits } from './task';

export { expect };

type Start = Omit<PhoneStart, 'settings' | 'intentHabits' | 'session'> & Pick<Visit, 'as'>;

interface Fixtures {
  /** Opens the app on a phone of somebody's own. */
  start: (start?: Start) => Promise<Phone>;
}

/** Each worker has a back end of its own; each road starts from the seed. */
export const test = browserTest.extend<Fixtures>({
  start: async ({ backend }, use) => {
    await backend.reset();
    const settings = settingsFor(new URL(backend.url), Number(new URL(backend.documentsUrl).port));
    const intentHabits = await readIntentHabits();
    const phones: Phone[] = [];
    await use(async ({ as, ...start } = {}) => {
      const session = typeof as === 'string' ? await backend.session(as) : as;
      const phone = new Phone({ ...start, settings, intentHabits, session });
      phones.push(phone);
      return phone;
    });
    const faults = phones.flatMap((phone) => [...phone.faults, ...phone.drawnFaults]);
    for (const phone of phones) phone.end();
    expect(faults).toEqual([]);
  },
});
