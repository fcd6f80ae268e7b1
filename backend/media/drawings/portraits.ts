/*
 * Draws square profile pictures, most of them a head in front of a wall tinted by the same light.
 * `face` picks the wall by number, sets the person on top and hands the string to `portrait`,
 * which adds the file name and size. A few subjects have a drawing of their own instead, and a
 * larger group is worked out from its index alone. All of it is built while the module loads, so
 * colours, walls and helpers have to stand above the lists that use them.
 */
import { type Hair, LIGHTS, type Light, type Person, person } from '../../../src/assets/sources/people';
import type { Picture } from '../../../src/assets/sources/picture';
import { area, at, disc, halo, line, repeat, shape } from './paint';
import { cup, elk } from './things';

/**
 * The walls and the single drawings also write out 200 and its half, 100, as plain numbers.
 * Changing this alone would leave them behind.
 */
const SIDE = 200;

/**
 * The drawing is used as it comes, with no grain over it. `scale` is there for the crowd, which
 * asks for less than the usual 2.
 */
const portrait = (name: string, drawing: string, scale = 2): Picture => ({
  file: `images/profiles/${name}.jpg`,
  width: SIDE,
  height: SIDE,
  scale,
  drawing,
});

/**
 * Picked by position through `light`. The shared lights come first, so their number decides where
 * the four added here begin: one more among them would give other colours to portraits that ask
 * for a later position.
 */
const COLOURS: Light[] = [
  ...Object.values(LIGHTS),
  { night: '#1E1A0A', shade: '#8A6A12', colour: '#E8BE3A', glow: '#FFF3C4' },
  { night: '#0A1E26', shade: '#1F6A80', colour: '#52B8CE', glow: '#DDF6FB' },
  { night: '#2A0E20', shade: '#A33A78', colour: '#F08ABF', glow: '#FFE3F1' },
  { night: '#1A1A22', shade: '#5A6078', colour: '#A3ABC4', glow: '#EEF1FA' },
];

/**
 * A wall gets nothing but the light, so its colours match the person in front of it.
 */
type Wall = (light: Light) => string;

/**
 * Also picked by position, so a new one belongs at the end. Even there it changes the crowd, which
 * wraps round the length of this list. The slanted stripes are 20 wide and 44 apart, and the first
 * and last run past the edges to cover the corners. The arch has a radius of 74 around the middle,
 * so it spans 26 to 174 and its top is at 22.
 */
const WALLS: Wall[] = [
  ({ shade, colour }) => area(0, 0, SIDE, SIDE, colour, shade),
  ({ shade, colour }) =>
    area(0, 0, SIDE, SIDE, shade) +
    repeat(6, (i) => shape(`M${i * 44 - 60} 200 ${i * 44 + 10} 0h20L${i * 44 - 40} 200Z`, colour)),
  ({ shade, glow, colour }) =>
    area(0, 0, SIDE, SIDE, glow, colour) + shape('M26 200V96a74 74 0 0 1 148 0v104Z', shade),
  ({ night, shade, colour }) => area(0, 0, SIDE, SIDE, night, shade) + halo(150, 50, 130, colour, 0.9),
  ({ shade, colour, glow }) =>
    area(0, 0, 100, SIDE, colour) + area(100, 0, 100, SIDE, shade) + disc(100, 90, 70, glow),
];

/**
 * The wall goes first, or it would cover the head. `wall` must be a position in `WALLS`, 0 to 4.
 * The head is moved down by 14 points and made a touch smaller.
 */
const face = (who: Person, wall: number) => WALLS[wall]?.(who.light) + at(2, 14, 0.98, person(who));

/**
 * Used by the crowd only, which counts with a fixed 6, so the length of this list and that number
 * belong together.
 */
const HAIR: Hair[] = ['long', 'crop', 'curls', 'bob', 'afro', 'beanie'];
/**
 * Wraps round, so a high index starts again from the first colour. With an index of 0 or more the
 * fallback isn't reached and is there for the types.
 */
const light = (index: number) => COLOURS[index % COLOURS.length] ?? LIGHTS.orange;

/** Three heads with one glow behind them. */
const trio = `${area(0, 0, SIDE, SIDE, '#D9C7A6', '#4E7F86')}${disc(100, 92, 64, '#F7EFDD')}${(
  [
    [-14, 62, { light: light(6), hair: 'crop', beard: true }],
    [98, 58, { light: light(6), hair: 'bob' }],
    [36, 78, { light: light(6), hair: 'beanie', glasses: true }],
  ] as [number, number, Person][]
)
  .map(([x, y, who]) => at(x, y, 0.62, person(who)))
  .join('')}`;

/**
 * Light, hair and wall are chosen by hand here, so these stay as they are when the rules for the
 * crowd change. The flower is made of 19 rings of radius 30, their centres 46 from the middle.
 * That leaves an opening of 16, or 15 inside the stroke, which the yellow disc of 15 just fills.
 */
const ARTISTS = [
  portrait('marenskov', face({ light: light(6), hair: 'long' }, 3)),
  portrait('junobrask', face({ light: light(1), hair: 'bob', headphones: true }, 1)),
  portrait('juno.brask.jazz', face({ light: light(5), hair: 'curls', microphone: true }, 2)),
  portrait('rasmuselgaard', face({ light: light(4), hair: 'crop', beard: true }, 4)),
  portrait(
    'stormelg',
    `${area(0, 0, SIDE, SIDE, '#D81E2C', '#5E0A14')}${at(100, 118, 0.94, elk('#14060A', '#26090F', '#FFE08A'))}`,
  ),
  portrait(
    'koboltkor',
    `${area(0, 0, SIDE, SIDE, '#1D43C4')}${repeat(19, (i) => {
      const angle = (i / 19) * 6.283;
      return `<circle cx="${100 + Math.cos(angle) * 46}" cy="${100 + Math.sin(angle) * 46}" r="30" fill="none" stroke="#DCE8FF" stroke-width="2"/>`;
    })}${disc(100, 100, 15, '#FFD45C')}`,
  ),
  portrait('amaradelorme', face({ light: light(7), hair: 'afro' }, 0)),
  portrait('tidevandtrio', trio),
  portrait(
    'kystlinjekaffe',
    `${area(0, 0, SIDE, SIDE, '#F4EDDF')}${at(50, 52, 1.8, cup('#1F5A66', '#17444E'))}${line('M24 158q19-12 38 0t38 0 38 0 38 0', '#E0704A', 8)}`,
  ),
];

/**
 * Set by hand like the artists, with the last number again choosing the wall.
 */
const FANS = [
  portrait('brandon', face({ light: light(0), hair: 'crop', glasses: true }, 3)),
  portrait('frejalund', face({ light: light(7), hair: 'long', glasses: true }, 2)),
  portrait('mikkel.holm', face({ light: light(3), hair: 'long', beard: true }, 0)),
  portrait('aisharahman', face({ light: light(5), hair: 'afro', glasses: true }, 4)),
  portrait('linneaberg', face({ light: light(6), hair: 'bob' }, 1)),
];

/** The crowd is only seen small. */
const CROWD = Array.from({ length: 20 }, (_, index) => {
  // Each feature has its own rhythm, so the mix repeats late: beards at 1, 7, 13 and 19, glasses
  // at 2, 7, 12 and 17, headphones at 3, 10 and 17. Steps of 5 through six kinds of hair reach all
  // of them before one comes back: curls, crop, long, beanie, afro, bob.
  const who: Person = {
    light: light(index * 4 + 1),
    hair: HAIR[(index * 5 + 2) % 6] ?? 'crop',
    beard: index % 6 === 1,
    glasses: index % 5 === 2,
    headphones: index % 7 === 3,
  };
  // Steps of 3 through five walls give 0, 3, 1, 4, 2 and then start over, so neighbours never
  // share one. File names count from 1, `fan1` to `fan20`.
  return portrait(`fan${index + 1}`, face(who, (index * 3) % WALLS.length), 0.8);
});

/**
 * Artists first, then fans, then the crowd, which keeps the generated faces at the end.
 */
export const PORTRAITS: Picture[] = [...ARTISTS, ...FANS, ...CROWD];
