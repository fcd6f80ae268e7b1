import { SCREENS } from '../screens';
import { expect, test } from './road';

/** Their paths have a name, and no screen. */
const NOT_YET_THERE = ['vote-analytics', 'vote-result', 'vote-preview', 'vote-detail', 'profile'];

for (const [name, { waitMs: _waitMs, ...screen }] of Object.entries(SCREENS)) {
  test(`screen ${name}`, async ({ start }) => {
    const phone = await start(screen);
    await phone.rest();
    expect(phone.text()).not.toBe('');
    expect(phone.text().includes('Page not found')).toBe(NOT_YET_THERE.includes(name));
  });
}
