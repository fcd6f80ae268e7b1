import { readdirSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { transformFileSync } from '@babel/core';

/** What cards and rows are made of, which are drawn while somebody scrolls. */
const IN_LISTS = [
  'design/components',
  'design/icons',
  'features/feed',
  'features/reactions/likes',
  'features/tabs',
];

/** They aren't in lists. */
const LEFT_OUT = ['design/components/LocationPicker.tsx', 'design/components/SearchInput.tsx'];

/** What it can't read, React's compiler leaves as it is, and says nothing: then it draws all that it holds anew. */
test("React's compiler takes all that lists are made of", () => {
  const sources = resolve(__dirname, '..');
  const leftOut = new Set<string>();
  for (const folder of IN_LISTS) {
    for (const name of readdirSync(resolve(sources, folder), { recursive: true, encoding: 'utf8' })) {
      if (!/\.tsx?$/.test(name) || name.includes('.test.')) continue;
      const file = resolve(sources, folder, name);
      const logEvent = (_: unknown, { kind }: { kind: string }) => {
        if (kind === 'CompileError') leftOut.add(relative(sources, file));
      };
      transformFileSync(file, {
        configFile: false,
        parserOpts: { plugins: ['typescript', ...(name.endsWith('x') ? (['jsx'] as const) : [])] },
        plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none', logger: { logEvent } }]],
      });
    }
  }
  expect([...leftOut].sort()).toEqual(LEFT_OUT);
});
