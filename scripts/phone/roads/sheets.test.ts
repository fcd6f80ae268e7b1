import { test } from '../road';

const FAN = 'brandon@fan.test';
const ARTIST = 'maren@artist.test';

/** How to come to a sheet, and what is in it. What is drawn at a road's end is looked over. */
const SHEETS = {
  comments: { as: FAN, path: '/feed', presses: [/^Comment on post by Maren/], holds: /^\d+ comments/ },
  reasons: {
    as: FAN,
    path: '/feed',
    presses: [/^Post options for Maren/, /^Report/],
    holds: 'Spam or misleading',
  },
  profiles: {
    as: ARTIST,
    path: '/feed?activeTab=profile',
    presses: ['Switch account'],
    holds: 'Add artist account',
  },
};

for (const [name, { as, path, presses, holds }] of Object.entries(SHEETS)) {
  test(`a finger can use the sheet of ${name}`, async ({ start }) => {
    const phone = await start({ as, path });
    for (const press of presses) await phone.press(press);
    await phone.see(holds);
    await phone.rest();
  });
}
