// Writes a phone-size picture of every screen, light and dark, to gallery/, with a page that shows them all.
//   npm run gallery                  all screens in English
//   npm run gallery -- genres da     the screens whose name holds "genres", in Danish
import { mkdirSync, writeFileSync } from 'node:fs';
import { type ScreenVisit, visitScreens } from './visitScreens';

const FOLDER = 'gallery';
mkdirSync(FOLDER, { recursive: true });

const pictures = await visitScreens(async (page, visit) => {
  await page.screenshot({ path: `${FOLDER}/${fileName(visit)}` });
});

writeFileSync(
  `${FOLDER}/index.html`,
  `<!doctype html><meta charset="utf-8"><title>Tolvenrik, every screen</title>
<style>body{font:14px system-ui;background:#888;margin:16px;display:flex;flex-wrap:wrap;gap:16px}
figure{margin:0}img{width:260px;border-radius:12px;display:block}</style>
${pictures.map((picture) => `<figure><img src="${fileName(picture)}" alt=""><figcaption>${picture.name}</figcaption></figure>`).join('\n')}`,
);
console.log(`${pictures.length} pictures in ${FOLDER}/, all on ${FOLDER}/index.html`);
process.exit();

function fileName({ name, visit }: ScreenVisit): string {
  return `${name}-${visit.colorScheme}${visit.language === 'da-DK' ? '-da' : ''}.png`;
}
