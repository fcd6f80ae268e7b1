/*
 * Draws short looping clips as SVG markup, one moment at a time. A function in CLIPS takes a time
 * from 0 to 1 and returns the whole picture for it, with later shapes painted over earlier ones.
 * Things swing by sway or come round by a remainder: nine road stripes move on by nine places in
 * one loop, so each ends where it began. SOUNDTRACKS is tied to CLIPS by name, so a new or renamed
 * clip needs its entry there too. STILLS follows by itself, as it draws each clip once, at 0.06,
 * when the module loads.
 */
import { LIGHTS, person } from '../../../src/assets/sources/people';
import type { Picture } from '../../../src/assets/sources/picture';
import { beams, crowd } from '../../../src/assets/sources/stage';
import { area, at, disc, halo, line, repeat, ridge, sea, shape, snow, spruces, stars, town } from './paint';
import { cabin, elk, ferry, van } from './things';

/**
 * The drawings count on this width in plain numbers too, such as 180 for the middle, so a change
 * here alone would leave them off centre. The cords of the rooftop, for one, are written as 360
 * wide.
 */
export const CLIP_WIDTH = 360;
/**
 * Several shapes are measured to end exactly at this height: the sea starts at 376 and is 264
 * high, the roof starts at 500 and is 140 high, and both reach 640. Another height would leave a
 * gap below them or cut them off.
 */
export const CLIP_HEIGHT = 640;
/**
 * Short names for the templates below, where they stand for the full frame.
 */
const [W, H] = [CLIP_WIDTH, CLIP_HEIGHT];

/** Goes up and down `times` while `time` goes from 0 to 1, and ends where it began: clips play in a loop. */
const sway = (time: number, times = 1, start = 0) => Math.sin((time * times + start) * 2 * Math.PI);

/** Each clip at a moment between 0 and 1. */
export const CLIPS: Record<string, (time: number) => string> = {
  'pier-session': (time) => `
    ${area(0, 0, W, 380, '#060A1C', '#14264F', '#2A4A7A')}${stars(14, W, 300, 100)}
    ${repeat(5, (i) => line(`M-30 ${120 + i * 20}q100-${50 + sway(time, 1, i / 5) * 34} 210-10t230-${30 + sway(time, 1, i / 7) * 24}`, ['#3CC59A', '#5BC8FF', '#7A5CFF', '#5BC8FF', '#3CC59A'][i] ?? '', 18, 'opacity=".26" style="filter:blur(10px)"'))}
    ${sea(24, { width: W, y: 376, height: 264, colours: ['#1C3A66', '#040814'], lights: [{ x: 240, colour: '#FFB65C', spread: 50 }], drift: time })}
    ${area(0, 400, 300, 14, '#6B4A34')}${repeat(4, (i) => area(24 + i * 76, 414, 9, 90, '#4A3224'))}${halo(226, 350, 130, '#FFB65C', 0.6 + sway(time, 4) * 0.15)}
    ${area(170, 306, 110, 94, '#4A2418')}${shape('M158 312 225 262l67 50Z', '#2A140E')}${area(196, 330, 58, 44, '#FFC873')}
    ${repeat(7, (i) => {
      const rise = (time * 2 + i / 7) % 1;
      return disc(
        258 + sway(time, 1, i / 7) * 14,
        264 - rise * 120,
        9 + rise * 22,
        `rgba(230,240,255,${(0.34 * (1 - rise)).toFixed(2)})`,
        6,
      );
    })}
    <svg x="20" y="276" width="110" height="101" viewBox="0 0 200 184">${person({ light: LIGHTS.blue, hair: 'beanie', headphones: true })}</svg>${area(14, 376, 122, 26, '#10162A')}${repeat(12, (i) => disc(24 + i * 9.4, 388, 2.6, sway(time, 8, i / 12) > 0.2 ? '#FF7A3D' : '#3A4668'))}`,

  'takkernes-tid': (time) => `
    ${area(0, 0, W, H, '#2A060C', '#0A0306')}${halo(180, 260, 320, '#FF3A3A', 0.55 + sway(time, 8) * 0.3)}
    ${beams([
      { from: [40, -10], to: [180 + sway(time, 2) * 130, 560], width: 170, colour: '#FF5A48' },
      { from: [320, -10], to: [180 - sway(time, 2) * 130, 560], width: 170, colour: '#FFB65C' },
    ])}
    ${at(180, 300 + sway(time, 8) * 9, 1.7, elk('#120608', '#24090D', sway(time, 8) > 0 ? '#FFE08A' : '#FF3A3A'))}
    ${crowd(33, W, 500 + sway(time, 8) * 7, 40, '#050203', 0.8)}`,

  'warm-up': (time) => `
    ${area(0, 0, W, H, '#F6E3BE', '#E0A86A')}${repeat(3, (i) => shape(`M${22 + i * 112} 260V120a46 46 0 0 1 92 0v140Z`, '#FFF8E4'))}
    ${repeat(12, (i) => {
      const [row, place] = [Math.floor(i / 3), i % 3];
      const x = 66 + place * 114 + (row % 2 ? 26 : -14);
      const y = 212 + row * 96 + sway(time, 4, i / 12) * 6;
      const open = 5 + (sway(time, 4, i / 12) + 1) * 8;
      const skin = ['#F2C9A5', '#C98D62', '#E6B48C', '#8C5A3C'][(i * 3) % 4] ?? '';
      return `${shape(`M${x - 56} ${y + 150}c0-78 12-98 56-98s56 20 56 98Z`, i % 2 ? '#1F3FA8' : '#2A55D0')}${disc(x, y + 4, 40, ['#3A2418', '#B5651D', '#17110E', '#D9B36C', '#8E8A86'][(i * 2) % 5] ?? '')}${disc(x, y + 14, 34, skin)}<ellipse cx="${x}" cy="${y + 28}" rx="${6 + open * 0.35}" ry="${open}" fill="#6B1F22"/>${line(`M${x - 20} ${y + 8}q7-7 13 0M${x + 7} ${y + 8}q7-7 13 0`, '#2A1A14', 3)}`;
    })}`,

  'country-road': (time) => `
    ${area(0, 0, W, 330, '#7FB2D0', '#F5E3C2')}${disc(262, 150, 34, '#FFF6DD')}${repeat(4, (i) => `<ellipse cx="${((i * 130 + time * 520) % 520) - 80}" cy="${70 + i * 34}" rx="58" ry="12" fill="white" opacity=".75"/>`)}
    ${repeat(3, (i) => at(60 + i * 120, 300 - i * 14, 0.8, `${line('M0 0v-130', '#F4F6F8', 5)}${repeat(3, (k) => `<g transform="translate(0 -130) rotate(${k * 120 + time * 360 + i * 40})">${shape('M-3 0 0-70 4 0Z', '#F4F6F8')}</g>`)}`))}
    ${ridge(15, W, 316, 18, 640, '#8FB06A', '#5F8A4A')}${shape('M150 330h60l230 310H-80Z', '#4A4A52')}
    ${repeat(9, (i) => {
      const near = ((i + time * 9) % 9) / 9;
      const depth = near ** 2.4;
      const y = 332 + depth * 310;
      const wide = 1.5 + depth * 16;
      return shape(
        `M${180 - wide / 2} ${y}h${wide}l${wide * 0.14} ${6 + depth * 60}h${-wide * 1.28}Z`,
        '#F6EFD9',
      );
    })}
    ${repeat(8, (i) => {
      const near = ((i + time * 8) % 8) / 8;
      const depth = near ** 2.4;
      const side = i % 2 ? 1 : -1;
      return at(
        180 + side * (46 + depth * 260),
        336 + depth * 300,
        0.12 + depth * 1.2,
        spruces(3, 40, 0, 130, '#2F5A3A'),
      );
    })}
    ${at(120, 440 + sway(time, 8) * 1.6, 0.94, van('#D9512C', '#F4E5CC'))}`,

  'night-crossing': (time) => `
    ${area(0, 0, W, 380, '#050916', '#12244A', '#35558A')}${stars(24, W, 330, 130)}${halo(90, 130, 150, '#DCE8FF', 0.8)}${disc(90, 130, 30, '#F4F7FF')}
    ${sea(44, {
      width: W,
      y: 376,
      height: 264,
      colours: ['#223F70', '#040711'],
      lights: [
        { x: 90, colour: '#DCE8FF' },
        { x: 236, colour: '#FFC873', spread: 70 },
      ],
      drift: time,
    })}
    ${halo(236, 350, 160, '#FFC873', 0.45)}${at(116, 299 + sway(time) * 3, 1.02, ferry('#0A1024', '#1B2A52', '#FFD48A'), sway(time, 1, 0.2) * 0.7)}`,

  // The bulbs hang on two cords, eight on each, at x from 12 to 348. A cord is a curve whose
  // control point lies 70 below its ends, which makes it sag by half of that in the middle, hence
  // the 35 in y. For the fifth bulb x is 204, so it hangs 34.4 below the ends of its cord, and for
  // the first, at 12, only 4.5. The 12 by which the control point swings moves the middle of the
  // cord by up to 6, while the bulbs keep to the curve at rest. Singer and windows share one sway
  // of two rounds, so they change together.
  rooftop: (time) => `
    ${area(0, 0, W, H, '#2A1048', '#A83A6B', '#FF9A5C')}${stars(4, W, 180, 50)}${town(91, W, 470, 74, '#4A1E58', '#FFD08A')}${town(92, W, 510, 48, '#2E123E', sway(time, 2) > 0 ? '#FFE2A0' : '#FFC873')}
    ${repeat(2, (i) => line(`M0 ${60 + i * 40}q180 ${70 + sway(time, 1, i / 2) * 12} 360 0`, '#1A0A24', 2))}${repeat(
      16,
      (i) => {
        const x = 12 + (i % 8) * 48;
        const y = 60 + Math.floor(i / 8) * 40 + (1 - ((x - 180) / 180) ** 2) * 35;
        return `${disc(x, y + 6, 5, '#FFF0C4')}${halo(x, y + 6, 26, '#FFD08A', 0.5 + sway(time, 4, i / 5) * 0.35)}`;
      },
    )}
    ${area(0, 500, W, 140, '#1A0A24')}${at(62 + sway(time, 2) * 7, 196, 1.3, person({ light: LIGHTS.purple, hair: 'afro', microphone: true }), sway(time, 2) * 2)}`,

  // Order matters here: the second ridge covers the feet of the spruces, the glow lies behind the
  // cabin, and the snow falls in front of it all. Only the glow and the snow depend on time. The
  // glow swells three times in a loop, between 0.42 and 0.58; in the still, at 0.06, sway gives
  // about 0.9 and the glow is 0.57. The snow gets the bare time and no sway, so the loop closes
  // without a jump only if snow draws the same at 1 as at 0.
  snowfall: (time) => `
    ${area(0, 0, W, H, '#1A2C4A', '#6F8AB0')}${ridge(5, W, 330, 40, 640, '#5A7398', '#8FA5C6')}${spruces(9, W, 410, 110, '#1C3050')}${ridge(6, W, 408, 12, 640, '#E6EEF9', '#A9BBD8')}
    ${halo(190, 380, 190, '#FFC873', 0.5 + sway(time, 3) * 0.08)}${at(92, 262, 1.6, cabin('#4A2A1E', '#F4F7FC', '#FFD48A'))}${snow(31, W, H, 170, time)}`,

  'last-song': (time) => `
    ${area(0, 0, W, H, '#24101A', '#0C0508')}${repeat(14, (row) => repeat(7, (i) => `<rect x="${i * 60 - (row % 2) * 30}" y="${row * 34}" width="56" height="30" rx="2" fill="${(i + row * 3) % 4 ? '#351A26' : '#40202F'}"/>`))}
    <g transform="rotate(${sway(time) * 7} 180 -40)">${shape('M146 120h68l130 520H16Z', '#FFD08A', 'opacity=".15"')}${line('M180-40V86', '#0D0609', 4)}${shape('M140 120q8-38 40-38t40 38Z', '#0D0609')}${disc(180, 122, 11, '#FFF0CF')}${halo(180, 124, 210, '#FFAE5C', 0.8)}</g>
    ${at(66, 236 + sway(time, 2) * 3, 1.2, person({ light: LIGHTS.orange, hair: 'long', microphone: true }))}${crowd(71, W, 560, 66, '#060304', 0)}`,
};

/** What is heard with them: songs by name. */
export const SOUNDTRACKS: Record<string, string> = {
  'pier-session': 'sinus-sauna',
  'takkernes-tid': 'takkernes-tid',
  'warm-up': 'havblik',
  'country-road': 'min-fars-jakke',
  'night-crossing': 'sidste-faerge-hjem',
  rooftop: 'gold-on-the-stairs',
  snowfall: 'ebb',
  'last-song': 'slow-harbour',
};

/** What a video shows until it plays. */
export const STILLS: Picture[] = Object.entries(CLIPS).map(([name, draw]) => ({
  file: `images/stills/${name}.jpg`,
  width: W,
  height: H,
  scale: 2.5,
  drawing: draw(0.06),
}));
