// Draws the pictures that ship with the app anew, from src/assets/sources/.
//   npx tsx scripts/draw-pictures.ts            all of them
//   npx tsx scripts/draw-pictures.ts artist     those whose path holds "artist"
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { BRAND_PICTURES } from '../src/assets/sources/brand';
import type { Picture } from '../src/assets/sources/picture';
import { PICTURES } from '../src/assets/sources/pictures';
import { ensureChromium } from './chromium';

const ASSETS = 'src/assets';
const wanted = process.argv[2] ?? '';

async function draw(browser: Browser, { file, width, height, scale, drawing }: Picture) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  const svg = `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" style="display:block;isolation:isolate">${drawing}</svg>`;
  await page.setContent(`<body style="margin:0">${svg}`);

  const path = join(ASSETS, file);
  mkdirSync(dirname(path), { recursive: true });
  await page.screenshot(
    file.endsWith('.jpg') ? { path, type: 'jpeg', quality: 82 } : { path, omitBackground: true },
  );
  await page.close();
  console.log(path);
}

async function main() {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  for (const picture of [...BRAND_PICTURES, ...PICTURES].filter(({ file }) => file.includes(wanted))) {
    await draw(browser, picture);
  }
  await browser.close();
}

main();
