// Writes a phone-size picture of every screen, light and dark, to gallery/, with a page that shows them all.
//   npm run gallery                  all screens in English
//   npm run gallery -- genres da     the screens whose name holds "genres", in Danish
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { chromium } from '@playwright/test';
import { openApp } from '../e2e/app';
import { launchBackend } from '../e2e/backend';
import { bundle } from './bundle';
import { ensureChromium } from './chromium';
import { SCREENS, type Screen } from './screens';

const FOLDER = 'gallery';
const language = process.argv.includes('da') ? 'da-DK' : 'en-GB';
const wanted = process.argv.slice(2).filter((word) => word !== 'da');

const pictures = Object.entries(SCREENS)
  .filter(([name]) => wanted.length === 0 || wanted.some((word) => name.includes(word)))
  .flatMap(([name, visit]) =>
    (['light', 'dark'] as const).map((colorScheme) => ({
      name,
      visit: { ...visit, colorScheme, language } as Screen,
    })),
  );

const executablePath = ensureChromium();
await bundle('web');
const backend = await launchBackend();
const browser = await chromium.launch({ executablePath });
process.once('exit', backend.stop);
mkdirSync(FOLDER, { recursive: true });

const queue = [...pictures];
await Promise.all(
  Array.from({ length: Math.ceil(availableParallelism() / 2) }, async () => {
    for (let picture = queue.shift(); picture; picture = queue.shift()) {
      const page = await openApp(browser, backend, picture.visit);
      await page.waitForTimeout(picture.visit.waitMs ?? 0);
      await page.evaluate(settled);
      await page.screenshot({ path: `${FOLDER}/${fileName(picture)}` });
      await page.context().close();
      process.stdout.write('.');
    }
  }),
);
await browser.close();

writeFileSync(
  `${FOLDER}/index.html`,
  `<!doctype html><meta charset="utf-8"><title>Tolvenrik, every screen</title>
<style>body{font:14px system-ui;background:#888;margin:16px;display:flex;flex-wrap:wrap;gap:16px}
figure{margin:0}img{width:260px;border-radius:12px;display:block}</style>
${pictures.map((picture) => `<figure><img src="${fileName(picture)}" alt=""><figcaption>${picture.name}</figcaption></figure>`).join('\n')}`,
);
console.log(`\n${pictures.length} pictures in ${FOLDER}/, all on ${FOLDER}/index.html`);
process.exit();

/** Runs in the page: resolves when nothing on it has changed for a while. The open connections never fall silent. */
function settled(): Promise<void> {
  return new Promise((resolve) => {
    const limit = setTimeout(resolve, 6000);
    let calm = setTimeout(resolve, 700);
    new MutationObserver(() => {
      clearTimeout(calm);
      calm = setTimeout(() => {
        clearTimeout(limit);
        resolve();
      }, 700);
    }).observe(document, { subtree: true, childList: true, attributes: true, characterData: true });
  });
}

function fileName({ name, visit }: { name: string; visit: Screen }): string {
  return `${name}-${visit.colorScheme}${language === 'da-DK' ? '-da' : ''}.png`;
}
