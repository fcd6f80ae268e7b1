import { readdirSync, readFileSync } from 'node:fs';
import { dirname, relative, resolve, sep } from 'node:path';

/**
 * From the ground up: a feature may import from those before it. To open another one's screen, push its route. Where a lower
 * one must tell an upper one something, the upper one registers itself, as with `onPersonLeaves`.
 */
const FEATURES = [
  ...['media', 'profiles', 'tabs'],
  ...['catalogue', 'people'],
  ...['accounts', 'reactions'],
  'payments',
  ...['playback', 'events'],
  ...['chat', 'competitions'],
  ...['feed', 'creation', 'notifications', 'pledges'],
  ...['ownProfile', 'explore', 'settings'],
  'artistProfile',
  'marketplace',
];

const featureOf = (path: string) => relative(__dirname, path).split(sep)[0] ?? '';

/** The features from whose files this file imports. */
function needsOf(file: string): string[] {
  const imports = readFileSync(file, 'utf8').matchAll(/from '(#\/features|\.\.?)(\/[^']+)'/g);
  return Array.from(imports, ([, start = '', path = '']) =>
    featureOf(start.startsWith('#') ? __dirname + path : resolve(dirname(file), start + path)),
  );
}

test('features import from each other in one direction only', () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => resolve(__dirname, file));
  expect([...new Set(files.map(featureOf))].sort()).toEqual([...FEATURES].sort());

  const wrongWay = files.flatMap((file) => {
    const feature = featureOf(file);
    return needsOf(file)
      .filter((needed) => FEATURES.indexOf(needed) > FEATURES.indexOf(feature))
      .map((needed) => `${relative(__dirname, file)} imports from ${needed}`);
  });
  expect(wrongWay).toEqual([]);
});
