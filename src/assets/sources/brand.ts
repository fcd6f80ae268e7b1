/*
 * Composes the logo and the app's icons as SVG drawings, from the shapes of the wordmark and the
 * colours of the design. Small helpers return pieces of SVG text, which BRAND_PICTURES joins,
 * later pieces lying on top of earlier ones.
 */
import { COMPACT_LOGO, WORDMARK_DOT, WORDMARK_LETTERS } from '../../design/icons/wordmark';
import { palette } from '../../design/tokens';
import type { Picture } from './picture';

const dot = ({ cx, cy, r }: { cx: number; cy: number; r: number }, fill: string) =>
  `<circle cx="${cx}" cy="${cy}" r="${r}" fill="${fill}"/>`;

const wordmark =
  WORDMARK_LETTERS.map(
    ({ x, path }) => `<path transform="translate(${x} 0)" d="${path}" fill-rule="evenodd" fill="white"/>`,
  ).join('') + dot(WORDMARK_DOT, palette.orange500);

/** The compact logo in the middle of a square, `share` of its side wide. */
function mark(
  side: number,
  share: number,
  letterColour: string,
  dotColour: string = palette.orange500,
): string {
  // The logo is taken to be 223 wide and 172 high. For the icon, 1024 × 0.56 / 223 gives a scale
  // of about 2.57, with 225 free on the left and 291 above.
  const scale = (side * share) / 223;
  return `<g transform="translate(${(side - 223 * scale) / 2} ${(side - 172 * scale) / 2}) scale(${scale})">
    <path d="${COMPACT_LOGO.letter}" fill="${letterColour}"/>${dot(COMPACT_LOGO.dot, dotColour)}</g>`;
}

const square = (file: string, side: number, drawing: string): Picture => ({
  file: `app/${file}.png`,
  width: side,
  height: side,
  scale: 1,
  drawing,
});

const ground = (side: number, corner = 0) =>
  `<rect width="${side}" height="${side}" rx="${corner}" fill="${palette.black900}"/>`;

/**
 * Only the icon and the favicon get a ground; the others bring no background of their own.
 */
export const BRAND_PICTURES: Picture[] = [
  {
    file: 'pictures/logo.png',
    width: 340,
    height: 40,
    scale: 3,
    drawing: `<g transform="translate(10.75 0)">${wordmark}</g>`,
  },
  square('icon', 1024, ground(1024) + mark(1024, 0.56, 'white')),
  // The launcher shows a circle of 61 % of these at least.
  square('adaptiveIcon', 1024, mark(1024, 0.42, 'white')),
  square('monochromeIcon', 1024, mark(1024, 0.42, 'white', 'white')),
  square('notificationIcon', 96, mark(96, 0.86, 'white', 'white')),
  // Android shows a circle of two thirds of these.
  square('splash', 768, mark(768, 0.52, palette.black800)),
  square('splashDark', 768, mark(768, 0.52, 'white')),
  square('favicon', 64, ground(64, 14) + mark(64, 0.7, 'white')),
];
