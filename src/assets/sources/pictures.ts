/*
 * Draws the app's photo-like pictures as SVG: portraits, concerts, record sleeves and a collage.
 * `portrait`, `concert` and `sleeve` take what is to be seen and return a Draw, which `picture`
 * calls at once with the size and covers with grain. People come from `person`, light and crowds
 * from the stage helpers. Everything is drawn while the module loads, so PICTURES holds finished
 * text.
 */
import { LIGHTS, type Light, type Person, person } from './people';
import type { Picture } from './picture';
import { beams, crowd, dust, glow, grain } from './stage';

const NIGHT = '#0D0A10';
/**
 * Stands outside LIGHTS, for the pictures that show nobody in particular.
 */
const GREY: Light = { night: '#4A4A50', shade: '#8B8B92', colour: '#B4B4BA', glow: '#ECECF0' };

/**
 * Gets the size in points and answers with the inside of an <svg>. As the size comes last, one
 * subject can be drawn in any format.
 */
type Draw = (width: number, height: number) => string;

/**
 * The drawing works in points and knows nothing of `scale`: 390 by 844 at the usual 2 becomes 780
 * by 1688 pixels. Grain is added last, so it lies over the whole picture.
 */
const picture = (name: string, width: number, height: number, draw: Draw, scale = 2): Picture => ({
  file: `pictures/${name}.jpg`,
  width,
  height,
  scale,
  drawing: draw(width, height) + grain(width, height),
});

/** Somebody before the disc that is the product's dot. `size` is how wide the person's own frame is drawn. */
const portrait =
  (who: Person, { x = 0, y = 0, size }: { x?: number; y?: number; size?: number } = {}): Draw =>
  (width, height) => {
    // The gradient's id `wall` is fixed, so a drawing can hold only one portrait of this kind; the
    // collage calls `person` itself instead.
    const { night, shade, colour } = who.light;
    // A person's frame is 200 wide, hence the division. In `notifications` a size of 470 gives a
    // scale of 2.35, and the head's middle lands at 100 × 2.35 − 40 = 195, the centre of 390.
    // Without a size the frame fills the width.
    return `
      <radialGradient id="wall" cx=".62" cy=".36" r=".8">
        <stop stop-color="color-mix(in srgb, ${shade}, ${colour} 25%)"/>
        <stop offset="1" stop-color="color-mix(in srgb, ${shade}, ${night} 45%)"/>
      </radialGradient>
      <rect width="${width}" height="${height}" fill="url(#wall)"/>
      <g transform="translate(${x} ${y}) scale(${(size ?? width) / 200})">
        <circle cx="118" cy="92" r="74" fill="${colour}"/>
        ${person(who)}
      </g>`;
  };

/** `floor` is where the crowd begins, `calm` how much the picture is darkened where text stands on it. */
const concert =
  (seed: number, [main, side]: [Light, Light], { floor = 0.64, calm = 0 } = {}): Draw =>
  (width, height) => {
    // Places are given as shares of the picture, so the beams keep their composition in tall and
    // square formats.
    const at = (x: number, y: number): [number, number] => [x * width, y * height];
    // Widths and crowd sizes are meant for a picture 390 wide. At 300 a beam of 190 shrinks to
    // about 146.
    const unit = width / 390;
    // Painted from back to front: glows, beams, dust, three rows of crowd, each lower, larger and
    // darker, then the veil. With a floor of 0.64 the rows use 0.64, 0.72 and 0.83 of the height.
    // The veil starts clear at 12 %, holds `calm` from 36 to 66 % and falls to half of it at the
    // bottom, so a `calm` of 0 leaves the picture as it is.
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
        { from: at(0.5, 0.015), to: at(0.5, 0.72), width: 220 * unit, colour: main.glow },
      ])}
      ${dust(seed, width, height * 0.7, 55, main.glow)}
      ${crowd(seed + 1, width, height * floor, 22 * unit, `color-mix(in srgb, ${main.night}, ${main.shade} 22%)`, 0.5)}
      ${crowd(seed + 2, width, height * (floor + 0.08), 34 * unit, `color-mix(in srgb, ${main.night}, ${NIGHT} 55%)`, 0.4)}
      ${crowd(seed + 3, width, height * (floor + 0.19), 54 * unit, '#08060A', 0.35)}
      <linearGradient id="calm" x2="0" y2="1">
        <stop offset=".12" stop-color="${NIGHT}" stop-opacity="0"/>
        <stop offset=".36" stop-color="${NIGHT}" stop-opacity="${calm}"/>
        <stop offset=".66" stop-color="${NIGHT}" stop-opacity="${calm}"/>
        <stop offset="1" stop-color="${NIGHT}" stop-opacity="${calm / 2}"/>
      </linearGradient>
      <rect width="${width}" height="${height}" fill="url(#calm)"/>`;
  };

/** A record's sleeve: rings, cut by bars of sound. */
const sleeve =
  (light: Light, seed: number): Draw =>
  () => {
    // Radii fall from 88 to 16 in steps of 9. The largest must come first, or it would cover the
    // smaller ones.
    const rings = Array.from(
      { length: 9 },
      (_, ring) =>
        `<circle cx="100" cy="100" r="${88 - ring * 9}" fill="${ring % 2 ? light.shade : light.colour}" opacity="${0.35 + ring * 0.07}"/>`,
    );
    // Heights lie between 16 and 112, centred on y = 100; the seed only shifts the waves. The bars
    // run from x = 21 to 178. All of this is laid out for 200 by 200, as the size handed in is
    // ignored.
    const bars = Array.from({ length: 17 }, (_, bar) => {
      const height = 16 + Math.abs(Math.sin(bar * 0.9 + seed) * Math.cos(bar * 0.35 + seed)) * 96;
      return `<rect x="${21 + bar * 9.5}" y="${100 - height / 2}" width="5" height="${height}" rx="2.5" fill="${light.glow}"/>`;
    });
    return `<rect width="200" height="200" fill="${light.night}"/>${rings.join('')}${bars.join('')}`;
  };

/** A wall of portraits: each with its place and size. */
const collage: Draw = (width, height) => {
  // Each entry is x, y, width, height and person. The places are fixed for 361 by 346 with gaps of
  // 6: 0 + 116 + 6 = 122, then 122 + 117 + 6 = 245. Another size for the collage needs new numbers
  // here.
  const portraits: [number, number, number, number, Person][] = [
    [0, 0, 116, 168, { light: LIGHTS.purple, hair: 'long' }],
    [122, 0, 117, 110, { light: LIGHTS.blue, hair: 'crop', beard: true }],
    [245, 0, 116, 168, { light: LIGHTS.orange, hair: 'curls', microphone: true }],
    [0, 174, 116, 172, { light: LIGHTS.red, hair: 'beanie', glasses: true }],
    [122, 116, 117, 144, { light: LIGHTS.orange, hair: 'bob', headphones: true }],
    [122, 266, 117, 80, { light: LIGHTS.purple, hair: 'crop' }],
    [245, 174, 116, 172, { light: LIGHTS.green, hair: 'afro' }],
  ];
  const tiles = portraits.map(([x, y, w, h, who]) => {
    // The longer side decides: a tile of 116 by 168 gets 168 / 175 = 0.96. The translation then
    // puts the point (104, 92), about the middle of the face, at half the width and 46 % of the
    // height. The inner <svg> cuts off what reaches beyond the tile.
    const scale = Math.max(w, h) / 175;
    return `
      <svg x="${x}" y="${y}" width="${w}" height="${h}">
        <rect width="${w}" height="${h}" fill="${who.light.shade}"/>
        <g transform="translate(${w / 2 - 104 * scale} ${h * 0.46 - 92 * scale}) scale(${scale})">
          <circle cx="118" cy="92" r="74" fill="${who.light.colour}"/>
          ${person(who)}
        </g>
      </svg>`;
  });
  return `<rect width="${width}" height="${height}" fill="${NIGHT}"/>${tiles.join('')}`;
};

const { orange, blue, purple, red, green } = LIGHTS;
/**
 * For cards 168 wide: the scale is 1.02, which puts the head's middle at 102 − 18 = 84, half the
 * width.
 */
const onCard = { x: -18, y: 22, size: 204 };

/**
 * Concerts differ by their seed and by their lights, of which the first is the main one.
 */
export const PICTURES: Picture[] = [
  picture('accountKinds', 390, 844, concert(3, [orange, purple], { floor: 0.68, calm: 0.62 })),
  picture('signUp', 390, 844, concert(21, [purple, blue], { floor: 0.74, calm: 0.35 })),
  // Of these three, the upper half is seen: the screens fade the rest into their background.
  picture(
    'notifications',
    390,
    844,
    portrait({ light: orange, hair: 'bob', headphones: true }, { x: -40, y: 10, size: 470 }),
  ),
  picture(
    'applicationReceived',
    393,
    745,
    portrait({ light: red, hair: 'afro', microphone: true }, { x: -36, y: -14, size: 450 }),
  ),
  picture('welcome', 342, 692, portrait({ light: orange, hair: 'curls' }, { x: -40, size: 420 })),
  picture('artistCollage', 361, 346, collage),

  picture('emptyFeedLeft', 168, 232, portrait({ light: purple, hair: 'long', microphone: true }, onCard), 3),
  picture(
    'emptyFeedRight',
    168,
    232,
    portrait({ light: blue, hair: 'crop', beard: true, headphones: true }, onCard),
    3,
  ),
  picture('emptyFeedFront', 168, 232, portrait({ light: orange, hair: 'afro' }, onCard), 3),

  picture('artist1', 200, 200, portrait({ light: orange, hair: 'curls' })),
  picture('artist2', 200, 200, portrait({ light: blue, hair: 'crop', beard: true })),
  picture('artist3', 200, 200, portrait({ light: purple, hair: 'long' })),
  picture('artist4', 200, 200, portrait({ light: red, hair: 'beanie', glasses: true })),
  picture('artist5', 200, 200, portrait({ light: green, hair: 'afro' })),
  // Of anybody without a picture, wherever they are shown.
  picture('fallbackArtist', 390, 488, portrait({ light: GREY, hair: 'crop', anonymous: true }, { y: 34 })),
  picture('noProfilePicture', 200, 200, portrait({ light: GREY, hair: 'crop', anonymous: true })),
  picture('event', 300, 300, concert(9, [orange, red])),

  picture('tourPhoto', 300, 375, concert(14, [blue, purple])),
  picture('tourVideo', 320, 400, concert(30, [red, orange])),
  picture('tourSong', 200, 200, sleeve(purple, 1)),
  picture('tourAlbum', 200, 200, sleeve(orange, 4)),
];
