import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Nobody can change vibration yet, and the theme restores its own. */
const ELSEWHERE = ['hydrateSavedHapticSettings', 'hydrateSavedAppearance'];

test('whatever is stored is restored at start-up', () => {
  const sources = join(__dirname, '..');
  const stores = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('Store.ts'))
    .flatMap((file) => [
      ...readFileSync(join(sources, file), 'utf8').matchAll(/export const (hydrateSaved\w+)/g),
    ])
    .map(([, name = '']) => name);
  const startUp = readFileSync(join(__dirname, 'startUp.ts'), 'utf8');
  expect(stores.filter((name) => !startUp.includes(name)).sort()).toEqual([...ELSEWHERE].sort());
});
