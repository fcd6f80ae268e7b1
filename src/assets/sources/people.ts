/**
 * People in stage light. Everybody is drawn in a frame of 200 by 250: the head's middle at (100, 96), the
 * shoulders running out of the frame. Light comes from the right; the left half of a face lies in its shade.
 */

export interface Light {
  /** From the darkest to the brightest: night, shade, colour, glow. */
  night: string;
  /**
   * The left side of the skin is mostly this, and clothes brighten towards it on the right.
   */
  shade: string;
  /**
   * Base of the lit skin, and the line of light along the right shoulder.
   */
  colour: string;
  /**
   * Lightens the lit skin and draws what shines: the beanie's brim, the rims of glasses, the band
   * of headphones.
   */
  glow: string;
}

/**
 * `satisfies` checks that every light has its four colours but keeps the exact keys, so
 * `LIGHTS.orange` is known to exist.
 */
export const LIGHTS = {
  orange: { night: '#2A1208', shade: '#8F3F12', colour: '#F5892C', glow: '#FFD2AE' },
  blue: { night: '#0B1030', shade: '#2A44CA', colour: '#5B8CFF', glow: '#D5E4FF' },
  purple: { night: '#1D0B2E', shade: '#6B2AA0', colour: '#C06BEF', glow: '#F1DBFF' },
  red: { night: '#2B0A12', shade: '#9E1F3C', colour: '#F4576A', glow: '#FFD9DC' },
  green: { night: '#06201A', shade: '#12705A', colour: '#3CC59A', glow: '#D4F8E8' },
} satisfies Record<string, Light>;

/**
 * A new kind needs an entry in both HAIR_BEHIND and HAIR_IN_FRONT, or neither record compiles.
 */
export type Hair = 'crop' | 'long' | 'afro' | 'beanie' | 'bob' | 'curls';

/**
 * The extras are independent of each other and may be combined; the order in which they are
 * painted is fixed in `person`.
 */
export interface Person {
  light: Light;
  hair: Hair;
  beard?: boolean;
  glasses?: boolean;
  headphones?: boolean;
  /**
   * Also draws the hand and forearm that hold it, over everything else.
   */
  microphone?: boolean;
  /** A face without features stands for nobody in particular. */
  anonymous?: boolean;
}

/**
 * Reaches from 67 to 133 across and from 56 to 140 down. It is used as a clip, so the shapes of
 * light, shade and beard may be drawn roughly beyond its edge.
 */
const HEAD =
  'M100 56c21 0 33 15 33 37 0 10-2 19-6 27-6 12-16 20-27 20s-21-8-27-20c-4-8-6-17-6-27 0-22 12-37 33-37Z';

/**
 * Painted before neck, shoulders and head, which cover its middle. It needs no hole for the face.
 */
const HAIR_BEHIND: Record<Hair, string> = {
  crop: '',
  long: 'M100 44c34 0 48 24 47 56-1 30 6 46 16 66-22 10-38 10-46 6H83c-8 4-24 4-46-6 10-20 17-36 16-66-1-32 13-56 47-56Z',
  afro: 'M100 26c38 0 62 25 62 58 0 30-20 52-44 54H82c-24-2-44-24-44-54 0-33 24-58 62-58Z',
  beanie: '',
  bob: 'M100 46c32 0 46 21 45 52 0 16 2 28 4 38-14 6-28 6-36 2H87c-8 4-22 4-36-2 2-10 4-22 4-38-1-31 13-52 45-52Z',
  curls:
    'M64 62a18 18 0 0 1 22-20 20 20 0 0 1 32-2 18 18 0 0 1 24 20 18 18 0 0 1 6 28 18 18 0 0 1-4 28c-4 14-16 20-26 18H82c-10 2-22-4-26-18a18 18 0 0 1-4-28 18 18 0 0 1 12-26Z',
};

/**
 * Painted after the face, so it hides the top of the head. Its lower edge is the hairline and has
 * to stay above the brows.
 */
const HAIR_IN_FRONT: Record<Hair, string> = {
  crop: 'M65 92c-4-30 10-44 36-44 25 0 38 15 34 44-3-3-5-8-6-15-12 1-30-1-42-9-4 9-12 12-16 12-3 4-5 8-6 12Z',
  long: 'M100 50c24 0 38 16 36 46-10-4-22-14-28-28-6 16-24 26-43 28-2-30 11-46 35-46Z',
  afro: 'M66 88c0-24 14-36 34-36s34 12 34 36c-6-14-18-20-34-20s-28 6-34 20Z',
  beanie: 'M63 84c-2-30 12-46 37-46s39 16 37 46c0 4-2 6-5 6H68c-3 0-5-2-5-6Z',
  bob: 'M100 50c24 0 37 15 36 46-4-6-7-11-8-18-16 5-40 5-56 0-1 7-4 12-8 18-1-31 12-46 36-46Z',
  curls:
    'M66 90a12 12 0 0 1 2-24V50h64v18a12 12 0 0 1 2 22c-4-8-8-10-12-12-8 4-16 2-22-2-8 6-18 6-24 4-4 2-8 4-10 10Z',
};

/**
 * The sides run on for 700 below y = 268, far out of the frame. Tall pictures need that: `welcome`
 * is 692 high at a scale of 2.1 and so shows about 330 units, where a body ending with the frame
 * would leave a gap.
 */
const SHOULDERS =
  'M-12 268c4-44 22-68 50-78 18-6 32-10 42-17h40c10 7 24 11 42 17 28 10 46 34 50 78v700h-224Z';

/**
 * Shared by all calls in this module and never reset, so the ids in a drawing depend on how many
 * people were drawn before it.
 */
let count = 0;

/**
 * Returns a piece of SVG without an <svg> around it, for the caller to place and scale. Layers go
 * from back to front: hair behind, neck, shoulders, head, features, hair in front, then brim,
 * glasses, headphones and microphone.
 */
export function person({ light, hair, beard, glasses, headphones, microphone, anonymous }: Person): string {
  // Ids hold for a whole SVG document. In the collage several people share one, and with equal ids
  // they would all be clipped and coloured by the first one's definitions.
  const id = `person${++count}`;
  const { night, shade, colour, glow } = light;
  // 82 % night and 18 % black, for hair, beard, features and the lenses of glasses.
  const dark = `color-mix(in srgb, ${night} 82%, black)`;
  // What the first colour leaves goes to the second: 55 % colour, 45 % glow.
  const skin = `color-mix(in srgb, ${colour} 55%, ${glow})`;
  // For the left ear cup only, which lies on the shaded side; the right one has the full glow.
  const glowInShade = `color-mix(in srgb, ${glow} 65%, ${shade})`;
  const skinInShade = `color-mix(in srgb, ${shade} 70%, ${colour})`;
  // Neck and shoulders are moved up by 17, together with their clips, so that the neck's top at
  // 126 comes to 109, behind the chin at 140. The head is painted later and covers the joint. An
  // anonymous face loses its eyes, brows and mouth, though a beard would still bring its own mouth
  // line.
  return `
    <defs>
      <clipPath id="${id}-head"><path d="${HEAD}"/></clipPath>
      <clipPath id="${id}-neck"><path d="M80 126v46c0 14 40 14 40 0v-46Z"/></clipPath>
      <clipPath id="${id}-body"><path d="${SHOULDERS}"/></clipPath>
      <linearGradient id="${id}-cloth" x1="0" gradientUnits="userSpaceOnUse" x2="200"><stop offset=".25" stop-color="${dark}"/><stop offset="1" stop-color="${shade}"/></linearGradient>
    </defs>
    ${HAIR_BEHIND[hair] && `<path d="${HAIR_BEHIND[hair]}" fill="${dark}"/>`}
    <g transform="translate(0 -17)">
    <g clip-path="url(#${id}-neck)">
      <rect x="70" y="120" width="60" height="70" fill="${skinInShade}"/>
      <path d="M106 120h30v70h-34c6-20 7-46 4-70Z" fill="${skin}"/>
      <path d="M60 122h80v22c-16 18-52 20-80 4Z" fill="${shade}" opacity=".75"/>
    </g>
    <path d="${SHOULDERS}" fill="url(#${id}-cloth)"/>
    <g clip-path="url(#${id}-body)">
      <path d="M78 168c4 16 40 16 44 0l10 4c-6 26-58 26-64 0Z" fill="${night}"/>
      <path d="M214 268c-4-44-22-68-50-78-10-3-18-6-26-9" fill="none" stroke="${colour}" stroke-width="5"/>
    </g>
    </g>
    <g clip-path="url(#${id}-head)">
      <rect x="60" y="50" width="80" height="100" fill="${skinInShade}"/>
      <path d="M101 50h50v100h-48c3-8 2-14-1-18 4-4 3-8 1-10 6-2 8-5 7-8-3-8-8-16-8-26 0-14 2-26-1-38Z" fill="${skin}"/>
      ${beard ? `<path d="M60 104c8 4 12 12 18 14 10-6 34-6 44 0 6-2 10-10 18-14v50H60Z" fill="${dark}"/><path d="M90 125h20" stroke="${skinInShade}" stroke-width="3.5" stroke-linecap="round"/>` : ''}
    </g>
    ${
      anonymous
        ? ''
        : `<g fill="none" stroke="${dark}" stroke-width="2.6" stroke-linecap="round">
      <path d="M78 97c3 3 9 3 12 0M111 97c3 3 9 3 12 0"/>
      <path d="M77 86c4-3 9-3 13-1M111 85c4-2 9-2 13 1" stroke-width="3"/>
      ${beard ? '' : '<path d="M91 124c5 3 12 3 17-.5"/>'}
    </g>`
    }
    ${HAIR_IN_FRONT[hair] && `<path d="${HAIR_IN_FRONT[hair]}" fill="${dark}"/>`}
    ${hair === 'beanie' ? `<path d="M62 64h76v14c0 3-2 5-5 5H67c-3 0-5-2-5-5Z" fill="${glow}"/>` : ''}
    ${glasses ? `<g fill="${dark}" stroke="${glow}" stroke-width="1.5"><rect x="72" y="88" width="25" height="17" rx="8"/><rect x="105" y="88" width="25" height="17" rx="8"/><path d="M97 94c3-2 5-2 8 0" fill="none"/></g>` : ''}
    ${headphones ? `<path d="M64 96c-4-36 12-54 36-54s40 18 36 54" fill="none" stroke="${night}" stroke-width="7"/><path d="M64 96c-4-36 12-54 36-54s40 18 36 54" fill="none" stroke="${glow}" stroke-width="4"/><rect x="55" y="86" width="14" height="30" rx="7" fill="${glowInShade}"/><rect x="131" y="86" width="14" height="30" rx="7" fill="${glow}"/>` : ''}
    ${microphone ? `<path d="M121 150 152 204" stroke="${night}" stroke-width="11" stroke-linecap="round"/><circle cx="116" cy="141" r="13" fill="${night}"/><path d="M108 136a10 10 0 0 1 14-3" fill="none" stroke="${glow}" stroke-width="2.5" stroke-linecap="round"/><path d="M130 176c8-6 17-6 22 0 4 6 6 13 4 20l16 160h-44l6-152c-8-8-10-20-4-28Z" fill="${skin}"/><path d="M131 183l16-7M133 192l17-7M137 200l15-6" stroke="${skinInShade}" stroke-width="2" stroke-linecap="round"/>` : ''}
  `;
}
