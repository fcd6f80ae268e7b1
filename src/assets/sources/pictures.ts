import { LIGHTS, type Light, person } from './people';
import type { Picture } from './picture';
import { beams, crowd, dust, glow, grain } from './stage';

const NIGHT = '#0D0A10';

const picture = (name: string, width: number, height: number, drawing: string, scale = 2): Picture => ({
  file: `pictures/${name}.jpg`,
  width,
  height,
  scale,
  drawing: drawing + grain(width, height),
});

/** Darkens (or lightens) from one height to another, so that text can stand there. */
const fade = (width: number, height: number, stops: [offset: number, opacity: number][], colour = NIGHT) => `
  <linearGradient id="fade" x2="0" y2="1">${stops.map(([offset, opacity]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`).join('')}</linearGradient>
  <rect width="${width}" height="${height}" fill="url(#fade)"/>`;

/** Somebody before the disc that is the product's dot. `width` is that of the person's frame. */
function portrait(
  frame: { width: number; height: number },
  who: Parameters<typeof person>[0],
  { x = 0, y = 0, width = frame.width } = {},
): string {
  const s = width / 200;
  const { light } = who;
  return `
    <radialGradient id="wall" cx=".62" cy=".36" r=".8"><stop stop-color="color-mix(in srgb, ${light.shade}, ${light.colour} 25%)"/><stop offset="1" stop-color="color-mix(in srgb, ${light.shade}, ${light.night} 45%)"/></radialGradient>
    <rect width="${frame.width}" height="${frame.height}" fill="url(#wall)"/>
    <g transform="translate(${x} ${y}) scale(${s})">
      <circle cx="118" cy="92" r="74" fill="${light.colour}"/>
      ${person(who)}
    </g>`;
}

function concert(width: number, height: number, seed: number, lights: [Light, Light], floor = 0.68): string {
  const [main, side] = lights;
  const at = (x: number, y: number): [number, number] => [x * width, y * height];
  const unit = width / 390;
  return `
    <rect width="${width}" height="${height}" fill="${NIGHT}"/>
    ${glow(width * 0.5, height * 0.3, width * 0.85, main.colour, 0.7)}
    ${glow(width * 0.12, height * 0.12, width * 0.55, side.shade, 0.7)}
    ${glow(width * 0.9, height * 0.1, width * 0.55, side.shade, 0.55)}
    ${beams([
      { from: at(0.1, 0.05), to: at(0.38, 0.68), width: 190 * unit, colour: main.colour },
      { from: at(0.33, 0.03), to: at(0.15, 0.74), width: 150 * unit, colour: side.colour, strength: 0.4 },
      { from: at(0.67, 0.03), to: at(0.85, 0.74), width: 150 * unit, colour: side.colour, strength: 0.4 },
      { from: at(0.9, 0.05), to: at(0.62, 0.68), width: 190 * unit, colour: main.colour },
      { from: at(0.5, 0.015), to: at(0.5, 0.72), width: 220 * unit, colour: main.glow, strength: 0.55 },
    ])}
    ${dust(seed, width, height * 0.7, 55, main.glow)}
    ${crowd(seed + 1, width, height * floor, 22 * unit, `color-mix(in srgb, ${main.night}, ${main.shade} 22%)`, 0.5)}
    ${crowd(seed + 2, width, height * (floor + 0.08), 34 * unit, `color-mix(in srgb, ${main.night}, ${NIGHT} 55%)`, 0.4)}
    ${crowd(seed + 3, width, height * (floor + 0.19), 54 * unit, '#08060A', 0.35)}`;
}

/** A record's sleeve: rings, cut by bars of sound. */
function sleeve(light: Light, seed: number): string {
  const rings = Array.from(
    { length: 9 },
    (_, ring) =>
      `<circle cx="100" cy="100" r="${88 - ring * 9}" fill="${ring % 2 ? light.shade : light.colour}" opacity="${0.35 + ring * 0.07}"/>`,
  );
  const bars = Array.from({ length: 17 }, (_, bar) => {
    const h = 16 + Math.abs(Math.sin(bar * 0.9 + seed) * Math.cos(bar * 0.35 + seed)) * 96;
    return `<rect x="${21 + bar * 9.5}" y="${100 - h / 2}" width="5" height="${h}" rx="2.5" fill="${light.glow}"/>`;
  });
  return `<rect width="200" height="200" fill="${light.night}"/>${rings.join('')}${bars.join('')}`;
}

const GREY: Light = { night: '#4A4A50', shade: '#8B8B92', colour: '#B4B4BA', glow: '#ECECF0' };

const square = { width: 200, height: 200 };
const card = { width: 168, height: 232 };
const screen = { width: 390, height: 844 };

const collage = () => {
  const tiles: [number, number, number, number, Parameters<typeof person>[0]][] = [
    [0, 0, 116, 168, { light: LIGHTS.purple, hair: 'long' }],
    [122, 0, 117, 110, { light: LIGHTS.blue, hair: 'crop', beard: true }],
    [245, 0, 116, 168, { light: LIGHTS.orange, hair: 'curls', microphone: true }],
    [0, 174, 116, 172, { light: LIGHTS.red, hair: 'beanie', glasses: true }],
    [122, 116, 117, 144, { light: LIGHTS.orange, hair: 'bob', headphones: true }],
    [122, 266, 117, 80, { light: LIGHTS.purple, hair: 'crop' }],
    [245, 174, 116, 172, { light: LIGHTS.green, hair: 'afro' }],
  ];
  return tiles
    .map(([x, y, width, height, who]) => {
      const s = Math.max(width, height) / 175;
      return `<svg x="${x}" y="${y}" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
        <rect width="${width}" height="${height}" fill="${who.light.shade}"/>
        <g transform="translate(${width / 2 - 104 * s} ${height * 0.46 - 92 * s}) scale(${s})"><circle cx="118" cy="92" r="74" fill="${who.light.colour}"/>${person(who)}</g></svg>`;
    })
    .join('');
};

export const PICTURES: Picture[] = [
  picture(
    'accountKinds',
    390,
    844,
    concert(390, 844, 3, [LIGHTS.orange, LIGHTS.purple]) +
      fade(390, 844, [
        [0.12, 0],
        [0.36, 0.62],
        [0.66, 0.62],
        [1, 0.3],
      ]),
  ),
  picture(
    'signUp',
    390,
    844,
    concert(390, 844, 21, [LIGHTS.purple, LIGHTS.blue], 0.74) +
      fade(390, 844, [
        [0.1, 0],
        [0.5, 0.35],
        [1, 0.35],
      ]),
  ),
  picture(
    'notifications',
    390,
    844,
    portrait(screen, { light: LIGHTS.orange, hair: 'bob', headphones: true }, { x: -40, y: 10, width: 470 }),
  ),
  picture(
    'applicationReceived',
    393,
    745,
    portrait(
      { width: 393, height: 745 },
      { light: LIGHTS.red, hair: 'afro', microphone: true },
      { x: -36, y: -14, width: 450 },
    ),
  ),
  picture('artistCollage', 361, 346, collage()),
  picture(
    'welcome',
    342,
    692,
    portrait(
      { width: 342, height: 692 },
      { light: LIGHTS.orange, hair: 'curls' },
      { x: -40, y: 0, width: 420 },
    ),
  ),
  picture(
    'emptyFeedLeft',
    168,
    232,
    portrait(card, { light: LIGHTS.purple, hair: 'long', microphone: true }, { x: -18, y: 22, width: 204 }),
    3,
  ),
  picture(
    'emptyFeedRight',
    168,
    232,
    portrait(
      card,
      { light: LIGHTS.blue, hair: 'crop', beard: true, headphones: true },
      { x: -18, y: 22, width: 204 },
    ),
    3,
  ),
  picture(
    'emptyFeedFront',
    168,
    232,
    portrait(card, { light: LIGHTS.orange, hair: 'afro' }, { x: -18, y: 22, width: 204 }),
    3,
  ),
  picture('artist1', 200, 200, portrait(square, { light: LIGHTS.orange, hair: 'curls' })),
  picture('artist2', 200, 200, portrait(square, { light: LIGHTS.blue, hair: 'crop', beard: true })),
  picture('artist3', 200, 200, portrait(square, { light: LIGHTS.purple, hair: 'long' })),
  picture('artist4', 200, 200, portrait(square, { light: LIGHTS.red, hair: 'beanie', glasses: true })),
  picture('artist5', 200, 200, portrait(square, { light: LIGHTS.green, hair: 'afro' })),
  picture(
    'fallbackArtist',
    390,
    488,
    portrait(
      { width: 390, height: 488 },
      { light: LIGHTS.orange, hair: 'crop', anonymous: true, microphone: true },
      { y: 34, width: 390 },
    ),
  ),
  picture('noProfilePicture', 200, 200, portrait(square, { light: GREY, hair: 'crop', anonymous: true })),
  picture('event', 300, 300, concert(300, 300, 9, [LIGHTS.orange, LIGHTS.red], 0.62)),
  picture('tourPhoto', 300, 375, concert(300, 375, 14, [LIGHTS.blue, LIGHTS.purple], 0.64)),
  picture('tourVideo', 320, 400, concert(320, 400, 30, [LIGHTS.red, LIGHTS.orange], 0.66)),
  picture('tourSong', 200, 200, sleeve(LIGHTS.purple, 1)),
  picture('tourAlbum', 200, 200, sleeve(LIGHTS.orange, 4)),
];
