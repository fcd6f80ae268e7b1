// Lists what a screen reader, a keyboard or weak eyes would stumble over on every screen, light and dark. It is a list
// to read, not a test to pass: some colours are as they were wished for.
//   npm run accessibility                  all screens in English
//   npm run accessibility -- genres da     the screens whose name holds "genres", in Danish
import { mkdirSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { visitScreens } from './visitScreens';

const FILE = 'gallery/accessibility.txt';

interface Finding {
  rule: string;
  impact: string;
  help: string;
  screen: string;
  element: string;
}

declare const axe: {
  run(options: object): Promise<{
    violations: { id: string; impact: string; help: string; nodes: { html: string }[] }[];
  }>;
};

const path = createRequire(import.meta.url).resolve('axe-core');
const findings: Finding[] = [];
await visitScreens(async (page, { name, visit }) => {
  await page.addScriptTag({ path });
  const { violations } = await page.evaluate(() =>
    axe.run({
      resultTypes: ['violations'],
      rules: {
        // Left out unless they are asked for.
        'label-content-name-mismatch': { enabled: true },
        'target-size': { enabled: true },
        // The landmarks of a web page: an app has none.
        region: { enabled: false },
      },
    }),
  );
  for (const { id: rule, impact, help, nodes } of violations) {
    const screen = `${name} (${visit.colorScheme})`;
    findings.push(...nodes.map(({ html }) => ({ rule, impact, help, screen, element: html.slice(0, 400) })));
  }
});

const rules = [...new Set(findings.map(({ rule }) => rule))]
  .map((rule) => ({ rule, found: findings.filter((finding) => finding.rule === rule) }))
  .sort((a, b) => b.found.length - a.found.length);

mkdirSync('gallery', { recursive: true });
writeFileSync(
  FILE,
  rules
    .map(({ rule, found }) => {
      const lines = found.map(({ screen, element }) => `  ${screen}: ${element}`);
      return `${rule}: ${found[0]?.help}\n${lines.sort().join('\n')}\n`;
    })
    .join('\n'),
);
console.table(
  rules.map(({ rule, found }) => ({
    rule,
    impact: found[0]?.impact,
    found: found.length,
    screens: new Set(found.map(({ screen }) => screen.split(' ')[0])).size,
  })),
);
console.log(`Each of them stands in ${FILE}. Not all are faults: some colours are as they were wished for.`);
process.exit();
