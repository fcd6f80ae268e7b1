import { availableParallelism } from 'node:os';
import { chromium, type Page } from '@playwright/test';
import { openApp } from '../e2e/app';
import { launchBackend } from '../e2e/backend';
import { bundle } from './bundle';
import { ensureChromium } from './chromium';
import { SCREENS, type Screen } from './screens';

export interface ScreenVisit {
  name: string;
  visit: Screen;
}

/**
 * Opens every screen in a browser, light and dark, and looks at each when it has come to rest. The command's words
 * choose: "genres da" are the screens whose name holds "genres", in Danish. Answers with the visits in their order.
 */
export async function visitScreens(
  look: (page: Page, visit: ScreenVisit) => Promise<void>,
): Promise<ScreenVisit[]> {
  const words = process.argv.slice(2);
  const language = words.includes('da') ? 'da-DK' : 'en-GB';
  const wanted = words.filter((word) => word !== 'da');
  const visits = Object.entries(SCREENS)
    .filter(([name]) => wanted.length === 0 || wanted.some((word) => name.includes(word)))
    .flatMap(([name, visit]) =>
      (['light', 'dark'] as const).map((colorScheme) => ({
        name,
        visit: { ...visit, colorScheme, language } as Screen,
      })),
    );

  if (visits.length === 0) {
    console.error(`No screen has a name with ${wanted.join(' or ')} in it: scripts/screens.ts has them all.`);
    process.exit(1);
  }

  const executablePath = ensureChromium();
  await bundle('web');
  const backend = await launchBackend();
  const browser = await chromium.launch({ executablePath });
  process.once('exit', backend.stop);

  const queue = [...visits];
  await Promise.all(
    Array.from({ length: Math.ceil(availableParallelism() / 2) }, async () => {
      for (let next = queue.shift(); next; next = queue.shift()) {
        const page = await openApp(browser, backend, next.visit);
        await page.waitForTimeout(next.visit.waitMs ?? 0);
        await page.evaluate(settled);
        await look(page, next);
        await page.context().close();
        process.stdout.write('.');
      }
    }),
  );
  await browser.close();
  console.log();
  return visits;
}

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
