import { SCREENS } from '../screens';
import { expect, test } from './road';

for (const [name, { waitMs: _waitMs, ...screen }] of Object.entries(SCREENS)) {
  test(`screen ${name}`, async ({ start }) => {
    const phone = await start(screen);
    await phone.rest();
    expect(phone.text()).not.toBe('');
  });
}
