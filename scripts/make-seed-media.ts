// Makes the songs and clips in the back end's seed anew, from backend/media/. Needs ffmpeg.
//   npx tsx scripts/make-seed-media.ts            all of them
//   npx tsx scripts/make-seed-media.ts ebb        those whose path holds "ebb"
import { spawnSync } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { type Browser, chromium } from '@playwright/test';
import { CLIP_HEIGHT, CLIP_WIDTH, CLIPS, SOUNDTRACKS } from '../backend/media/drawings/clips';
import { RATE } from '../backend/media/sounds/instruments';
import { perform, SONGS } from '../backend/media/sounds/songs';
import { ensureChromium } from './chromium';

const FILES = 'backend/media/files/media';
const wanted = process.argv[2] ?? '';

function encode(path: string, input: Buffer, options: string[]) {
  const { status, stderr } = spawnSync(
    'ffmpeg',
    ['-y', '-v', 'error', ...options, '-movflags', '+faststart', path],
    {
      input,
      maxBuffer: 1e9,
    },
  );
  if (status !== 0) throw new Error(`ffmpeg: ${stderr}`);
  console.log(path);
}

function makeSongs() {
  mkdirSync(`${FILES}/songs`, { recursive: true });
  for (const [name, song] of Object.entries(SONGS)) {
    const path = `${FILES}/songs/${name}.m4a`;
    if (!path.includes(wanted)) continue;
    const { left, right } = perform(name, song);
    const samples = new Float32Array(left.length * 2);
    left.forEach((value, index) => {
      samples[index * 2] = value;
      samples[index * 2 + 1] = right[index] ?? 0;
    });
    const sound = ['-f', 'f32le', '-ar', String(RATE), '-ac', '2', '-i', '-'];
    encode(path, Buffer.from(samples.buffer), [...sound, '-c:a', 'aac', '-b:a', '64k']);
  }
}

const CLIP_SECONDS = 8;
const FRAMES_A_SECOND = 20;

async function makeClip(browser: Browser, name: string, draw: (time: number) => string) {
  const page = await browser.newPage({
    viewport: { width: CLIP_WIDTH, height: CLIP_HEIGHT },
    deviceScaleFactor: 1.2,
  });
  await page.setContent('<body style="margin:0">');
  const count = CLIP_SECONDS * FRAMES_A_SECOND;
  const frames: Buffer[] = [];
  for (let frame = 0; frame < count; frame++) {
    const drawing = `<svg width="${CLIP_WIDTH}" height="${CLIP_HEIGHT}" style="display:block;isolation:isolate">${draw(frame / count)}</svg>`;
    await page.evaluate((html) => {
      document.body.innerHTML = html;
    }, drawing);
    frames.push(await page.screenshot({ type: 'jpeg', quality: 95 }));
  }
  await page.close();

  const pictures = ['-f', 'image2pipe', '-c:v', 'mjpeg', '-r', String(FRAMES_A_SECOND), '-i', '-'];
  const sound = ['-t', String(CLIP_SECONDS), '-i', `${FILES}/songs/${SOUNDTRACKS[name]}.m4a`];
  encode(`${FILES}/videos/${name}.mp4`, Buffer.concat(frames), [
    ...pictures,
    ...sound,
    ...[
      '-c:v',
      'libx264',
      '-pix_fmt',
      'yuv420p',
      '-crf',
      '29',
      '-preset',
      'veryslow',
      '-c:a',
      'aac',
      '-b:a',
      '64k',
    ],
  ]);
}

async function makeClips() {
  mkdirSync(`${FILES}/videos`, { recursive: true });
  const browser = await chromium.launch({ executablePath: ensureChromium() });
  for (const [name, draw] of Object.entries(CLIPS)) {
    if (`${FILES}/videos/${name}.mp4`.includes(wanted)) await makeClip(browser, name, draw);
  }
  await browser.close();
}

makeSongs();
makeClips();
