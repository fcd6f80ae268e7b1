// Draws the pictures anew that ship with the app, from src/assets/sources/, and those in the back end's seed, from
// backend/media/drawings/.
//   npx tsx scripts/draw-pictures.ts            all of them
//   npx tsx scripts/draw-pictures.ts artist     those whose path holds "artist"
import { mkdirSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { type Browser, chromium } from '@playwright/test';
import { SEED_PICTURES } from '../backend/media/drawings/pictures';
import { BRAND_PICTURES } from '../src/assets/sources/brand';
import type { Picture } from '../src/assets/sources/picture';
import { PICTURES } from '../src/assets/sources/pictures';
import { ensureChromium } from './chromium';

const SETS = { 'src/assets': [...BRAND_PICTURES, ...PICTURES], 'backend/media/files/uploads': SEED_PICTURES };
const wanted = process.argv[2] ?? '';

async function draw(browser: Browser, path: string, { width, height, scale, drawing }: Picture) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  const svg = `<svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" style="display:block;isolation:isolate">${drawing}</svg>`;
  await page.setContent(`<body style="margin:0">${svg}`);

  mkdirSync(dirname(path), { recursive: true });
  await page.screenshot(
    path.endsWith('.jpg') ? { path, type: 'jpeg', quality: 82 } : { path, omitBackground: true },
  );
  await page.close();
  console.log(path);
}

async function main() {
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  for (const [folder, pictures] of Object.entries(SETS)) {
    for (const picture of pictures) {
      const path = join(folder, picture.file);
      if (path.includes(wanted)) await draw(browser, path, picture);
    }
  }
  await browser.close();
}

main();
