import { readdirSync, readFileSync } from 'node:fs';
import { dirname, relative, resolve, sep } from 'node:path';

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
  let circles = [...new Set(files.map(featureOf))].map((name) => ({
    name,
    needs: files.filter((file) => featureOf(file) === name).flatMap(needsOf),
  }));
  // Whoever needs none of the others that are left is in no circle.
  for (let before = 0; before !== circles.length; ) {
    before = circles.length;
    circles = circles.filter(({ name, needs }) =>
      circles.some((other) => other.name !== name && needs.includes(other.name)),
    );
  }
  expect(circles.map(({ name }) => name)).toEqual([]);
});
