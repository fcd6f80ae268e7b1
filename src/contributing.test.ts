/*
 * Checks that the paths quoted in CONTRIBUTING.md still exist on disk, so that moving or renaming
 * something the text names fails the tests until the text follows.
 */
import { existsSync, readFileSync } from 'node:fs';

test('what CONTRIBUTING.md names is there', () => {
  // A path is text in backticks with a slash in it and no spaces: `features/feed/queries.ts` is
  // taken, `npm test` is not. The part before the first slash allows letters, digits, underscores
  // and hyphens only, so a name that begins with a dot, `@` or `#` is passed over.
  const paths = readFileSync('CONTRIBUTING.md', 'utf8').matchAll(/`([\w-]+\/[\w-][\w./-]*)`/g);
  const named = Array.from(paths, ([, path = '']) => path);
  // Guards the pattern itself: if it stopped matching, the list would be empty and the last
  // expectation would pass without having looked at anything.
  expect(named).toContain('features/feed/queries.ts');
  // The text may shorten paths, so each is tried from the working directory, then under `src/`,
  // then under `src/features/`. `features/feed/queries.ts` is thus looked for as it stands and
  // then as `src/features/feed/queries.ts`. Folders count as well as files.
  const isThere = (path: string) => ['', 'src/', 'src/features/'].some((folder) => existsSync(folder + path));
  // Comparing the missing paths with an empty list, rather than counting them, makes a failure
  // print which ones are gone.
  expect(named.filter((path) => !isThere(path))).toEqual([]);
});
