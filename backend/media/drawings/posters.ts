/*
 * Builds a list of pictures, each an SVG drawing held as a plain string in a frame of 360 by 600.
 * The helpers and the ready-made things give fragments of markup, and an entry strings them
 * together from back to front, because SVG paints in the order of the text and what comes later
 * covers what came before. The finished string goes through poster, which lays the grain over
 * everything and adds the path and the measures. All of it is worked out once, when the module is
 * loaded; nothing here renders or writes an image.
 */
import { LIGHTS, person } from '../../../src/assets/sources/people';
import type { Picture } from '../../../src/assets/sources/picture';
import { beams, crowd, dust, grain } from '../../../src/assets/sources/stage';
import { area, at, disc, faded, halo, line, repeat, ridge, sea, shape, snow, stars, town } from './paint';
import { doubleBass, elk, guitar, pianoKeys } from './things';

/**
 * Changing this number alone would tear the drawings apart: full-width strips, crowds and towns
 * follow it, but most shapes carry coordinates that were written for 360. The middle is spelled
 * out as 180 in the moons, lamps and halos. The tiles of 'kitchen' are 41 wide with 2 free on
 * either side, so eight columns of 45 make exactly 360, and the row is found with i / 8 and the
 * column with i % 8. A new width therefore means going through every entry by hand.
 */
const W = 360;
/**
 * Strips at the foot have their height written out so that they end exactly here: 350 + 250 in
 * 'low-tide', 398 + 202 in 'kitchen', 426 + 174 in 'street-sounds'. Move the top of one and its
 * height must change by as much, or the ground shows below it. In 'candles' the sum keeps itself:
 * a candle starts at 478 - high and is high + 122 tall, so for i = 1, where high is 97, it runs
 * from 381 to 600, and so does a candle of any other height.
 */
const H = 600;

/** As high as a card in the feed. What the card writes on it stands at the foot. */
const poster = (name: string, drawing: string): Picture => ({
  file: `images/posters/${name}.jpg`,
  width: W,
  height: H,
  scale: 2.5,
  drawing: drawing + grain(W, H, 0.06),
});

/**
 * Has to be the first fragment of a drawing, since it fills the whole frame and would hide
 * anything placed before it. The colours are handed on to area in the order given, two or three of
 * them in this list. The edges of the frame count from the top left corner with y growing
 * downwards, which is why a larger y means nearer to the foot in the entries below, and why
 * something can be hung from above by starting it at 0, like the lamp's cord in 'cellar-lamp'.
 */
const ground = (...colours: string[]) => area(0, 0, W, H, ...colours);

/** A microphone on its stand, 300 high, from the ground up. */
const microphoneStand = (colour: string, light: string) => `
  ${line('M0 0v-262M0-262l26-22', colour, 5)}${line('M-34 4q34-12 68 0', colour, 6)}
  <g transform="translate(32 -290) rotate(48)"><rect x="-6" y="0" width="12" height="34" rx="4" fill="${colour}"/><rect x="-10" y="-20" width="20" height="26" rx="10" fill="${light}"/></g>`;

/**
 * Names must differ, as each becomes a path. Where a colour is picked by [i], the table is as long
 * as the repeat beside it; one round more would get an empty colour. Some numbers hang together:
 * in 'twentieth-voice' i = 12 is row 2, place 2, so x = 52 + 128 = 180, the middle. In 'remix' the
 * dashed lines at 124 and 235 fall into the gaps after bars 9 and 19, where colour and shift
 * change too. In 'stairs' the scale 1 - i * 0.031 ends at 0.225 and would turn negative from i =
 * 33.
 */
export const POSTERS: Picture[] = [
  poster(
    'low-tide',
    `${ground('#0F3B4A', '#4E8C92', '#E9C79A')}${halo(230, 130, 190, '#FFF2CF', 0.7)}${disc(230, 130, 46, '#FFF8E6')}
     ${area(0, 350, W, 250, '#C9A87A', '#6F5A44')}${repeat(8, (i) => faded(['#F3E3C6', '#8FB7B5'], (fill) => shape(`M${((i * 97) % 260) - 40} ${362 + i * 22}q80-${6 + i} 170 0t120 3q-90 ${8 + i} -170 2t-120-5Z`, fill)))}
     <g transform="translate(62 250) skewY(-5)">${shape('M0 0h214q22 0 22 22v112H0Z', '#16110F')}${shape('M8 8h196q16 0 18 14v34H8Z', '#2A211D')}${at(6, 62, 1, pianoKeys(226, 34))}${area(0, 96, 236, 20, '#0D0A09')}</g>${line('M74 366v52M288 350v48', '#0D0A09', 9)}`,
  ),
  poster(
    'candles',
    `${ground('#2A1A30', '#140C1A')}${shape('M60 420V170a120 130 0 0 1 240 0v250Z', '#16305A')}<clipPath id="arch"><path d="M60 420V170a120 130 0 0 1 240 0v250Z"/></clipPath><g clip-path="url(#arch)">${area(60, 40, 240, 380, '#10224A', '#3E5F94')}${snow(19, W, 420, 110)}</g>
     ${line('M180 40v380M60 180h240M60 300h240', '#2A1A30', 8)}${repeat(9, (i) => {
       const [x, high] = [40 + i * 35, 60 + ((i * 37) % 60)];
       return `${halo(x, 470 - high, 74, '#FFB65C', 0.75)}${area(x - 8, 478 - high, 16, high + 122, '#FFF3DC', '#C9A87A')}${shape(`M${x} ${446 - high}q11 16 0 30q-11-14 0-30Z`, '#FFD98A')}`;
     })}`,
  ),
  poster(
    'harbour-hall',
    `${ground('#081226', '#16305A')}${repeat(3, (i) => at(50 + i * 130, 330, 1, `${line('M0 0 20-190M44 0 20-190M20-190l86-26M20-190l-44 30M106-216v70', '#24467A', 6)}${line('M8-60h26M12-110h16', '#24467A', 4)}`))}
     ${beams([
       { from: [60, 300], to: [130, 10], width: 150, colour: '#5B8CFF' },
       { from: [180, 300], to: [180, 0], width: 170, colour: '#FF8A3D' },
       { from: [300, 300], to: [230, 10], width: 150, colour: '#5B8CFF' },
     ])}${shape('M0 340 90 284l90 56 90-56 90 56v260H0Z', '#0B1A34')}${repeat(3, (i) => area(42 + i * 104, 372, 68, 96, '#FFC873', '#F5892C'))}${halo(180, 430, 230, '#FFB65C', 0.6)}${crowd(14, W, 474, 26, '#050A16', 0.25)}`,
  ),
  poster(
    'boathouse',
    `${ground('#050914', '#0E2244', '#1C3F6E')}${stars(33, W, 260, 110)}${repeat(4, (i) => line(`M-20 ${120 + i * 22}q90-${60 + i * 10} 200-10t200-40`, ['#3CC59A', '#5BC8FF', '#7A5CFF', '#3CC59A'][i] ?? '', 16, 'opacity=".22" style="filter:blur(9px)"'))}
     ${sea(41, { width: W, y: 400, height: 200, colours: ['#14305A', '#040814'], lights: [{ x: 180, colour: '#FF7AC0', spread: 70 }] })}${halo(180, 360, 210, '#FF4FA8', 0.7)}${shape('M84 404V286l96-70 96 70v118Z', '#0A0F1E')}${shape('M126 404v-84h108v84Z', '#FF6AB4')}${line('M126 320h108M180 320v84', '#0A0F1E', 4)}${line('M74 292l106-78 106 78', '#FF8AC8', 4)}`,
  ),
  poster(
    'loud',
    `${ground('#F5C02E', '#F08A1E')}${repeat(22, (i) => `<g transform="rotate(${i * 16.36} 180 250)">${shape('M180 250 148-260h64Z', '#E8641E', 'opacity=".55"')}</g>`)}${at(180, 290, 1.75, elk('#2A1410', '#3E2018', '#FFF3C4'))}
     ${line('M128 250a54 62 0 0 1 104 0', '#FFF6E0', 12)}<rect x="112" y="244" width="28" height="56" rx="13" fill="#D81E2C"/><rect x="220" y="244" width="28" height="56" rx="13" fill="#D81E2C"/>`,
  ),
  poster(
    'red-moon',
    `${ground('#1A0820', '#4A1236', '#8C2440')}${halo(180, 210, 260, '#FF5A48', 0.7)}${disc(180, 210, 128, '#F04A3E')}${disc(140, 170, 20, '#E03C36')}${disc(226, 250, 30, '#E03C36')}${disc(210, 150, 12, '#E03C36')}
     ${at(68, 150, 1.12, person({ light: LIGHTS.purple, hair: 'afro', microphone: true }))}${town(61, W, 520, 60, '#1A0A22', '#FFB65C')}${area(0, 516, W, 84, '#12061A')}`,
  ),
  poster(
    'cellar-lamp',
    `${ground('#123C3A', '#0A1F22')}${disc(180, 260, 150, '#F2B24A')}${disc(180, 260, 150, '#F7CE7A')}${shape('M180 110a150 150 0 0 1 0 300Z', '#F2A63A')}${line('M180 0v70', '#0A1F22', 4)}${shape('M150 96q4-30 30-30t30 30Z', '#F4EDDF')}${at(98, 110, 1.36, doubleBass('#5A2012', '#A8401E'))}`,
  ),
  poster(
    'kitchen',
    `${ground('#E9D7B4', '#D9B98A')}${repeat(40, (i) => `<rect x="${(i % 8) * 45 + 2}" y="${Math.floor(i / 8) * 45 + 2}" width="41" height="41" rx="3" fill="${i % 3 ? '#F6EBD4' : '#EFDDBC'}"/>`)}${area(0, 226, W, 12, '#A5623A')}${repeat(
      5,
      (i) => {
        const colour = ['#3E6B73', '#C9502E', '#F4EDDF', '#E8A33D', '#2F3E5C'][i] ?? '';
        return `${shape(`M${26 + i * 66} 190h44l-4 36h-36Z`, colour)}`;
      },
    )}
     ${area(0, 398, W, 202, '#8A4F2E', '#5A301A')}${at(214, 96, 1.2, guitar('#A5521F', '#E79A4A'), 12)}${shape('M50 316h136v66q-4 26-34 26H84q-30 0-34-26Z', '#B5342A')}${shape('M118 316h68v66q-4 26-34 26h-34Z', '#D9482F')}${area(42, 306, 152, 12, '#8C241E')}${line('M86 290c-14-22 14-26 0-52M120 286c-14-22 14-26 0-52M154 290c-14-22 14-26 0-52', 'white', 5, 'opacity=".75"')}`,
  ),
  poster(
    'beach',
    `${ground('#AFC7D2', '#E6E1D4', '#F3D9B8')}${area(0, 290, W, 60, '#6D9BAA', '#A9C4C6')}${repeat(3, (i) => line(`M-10 ${306 + i * 15}q45-7 90 0t90 0 90 0 110 0`, 'white', 3, 'opacity=".7"'))}${area(0, 346, W, 254, '#E2CDA4', '#C2A470')}${ridge(72, W, 470, 16, 600, '#D4B983')}
     ${at(170, 456, 1, microphoneStand('#2A2422', '#8C8C92'))}${line('M180 262q40 10 62-8t66 4q-30 26-66 22t-58 8', '#C2410C', 9)}${shape('M128 458q60-12 130 0-60 14-130 0Z', 'black', 'opacity=".16"')}${repeat(5, (i) => line(`M${40 + i * 50} ${110 + ((i * 43) % 70)}q8-9 15 0q8-9 15 0`, '#5A6A72', 2.4))}`,
  ),

  poster(
    'twentieth-voice',
    `${ground('#12296E', '#2A55D0')}${repeat(20, (i) => {
      const [row, place] = [Math.floor(i / 5), i % 5];
      const [x, y] = [52 + place * 64, 78 + row * 92];
      const chosen = i === 12;
      const colour = chosen ? '#FF8A3D' : '#7FA0F0';
      return `${chosen ? halo(x, y + 20, 120, '#FFD08A', 0.8) : ''}${shape(`M${x - 29} ${y + 74}c0-34 8-46 29-46s29 12 29 46Z`, colour)}${disc(x, y + 8, 20, chosen ? '#FFD9B0' : '#B9CBFA')}<ellipse cx="${x}" cy="${y + 15}" rx="${chosen ? 7 : 4}" ry="${chosen ? 8 : 5}" fill="#12296E"/>`;
    })}`,
  ),
  poster(
    'remix',
    `${ground('#0A0F24', '#16305A')}${repeat(30, (i) => {
      const high = 30 + Math.abs(Math.sin(i * 0.72) * Math.cos(i * 0.31 + 1)) * 300;
      const colour = i < 10 ? '#5BC8FF' : i < 20 ? '#FF7A3D' : '#C06BEF';
      const shift = i < 10 ? -26 : i < 20 ? 24 : -10;
      return `<rect x="${16 + i * 11.1}" y="${250 + shift - high / 2}" width="7.4" height="${high}" rx="3.7" fill="${colour}"/>`;
    })}${line('M124 40v420M235 40v420', 'white', 2, 'stroke-dasharray="7 9" opacity=".6"')}${dust(4, W, 500, 30, '#9AB8FF')}`,
  ),
  poster(
    'air-guitar',
    `${ground('#7A1020', '#2A060C')}${halo(180, 220, 260, '#FF6A3D', 0.7)}${at(64, 70, 1.2, person({ light: LIGHTS.red, hair: 'long', glasses: true }))}
     <g transform="translate(292 196) rotate(58) scale(1.32)" fill="none" stroke="#FFE9B0" stroke-width="3" stroke-dasharray="7 7"><path d="M50 122c22 0 34 12 32 30-1 12-6 16-5 24s17 14 17 38c0 26-20 40-44 40S6 240 6 214c0-24 16-30 17-38s-4-12-5-24c-2-18 10-30 32-30Z"/><path d="M45 122V24h-5l-2-24h24l-2 24h-5v98"/></g>`,
  ),
  poster(
    'stairs',
    `${ground('#3A0F2E', '#6B1A3C')}${repeat(26, (i) => {
      const [turn, size] = [i * 27, 1 - i * 0.031];
      return `<g transform="translate(180 250) rotate(${turn}) scale(${size})">${shape('M0 0 210-40 236 42Z', i % 2 ? '#F5C65A' : '#D9972E')}${line('M210-40 236 42', '#7A3A1E', 6)}</g>`;
    })}${disc(180, 250, 24, '#FFF0C4')}${halo(180, 250, 130, '#FFE0A0', 0.8)}`,
  ),
  poster(
    'draw-the-ferry',
    `${ground('#8FC7DA', '#6BAAC2')}<g transform="rotate(-4 180 240)"><rect x="34" y="70" width="292" height="350" fill="black" opacity=".2" style="filter:blur(8px)"/>${area(28, 60, 304, 356, '#FFFDF6')}
     ${repeat(7, (i) => line(`M40 ${322 + i * 12}q14-12 28 0t28 0 28 0 28 0 28 0 28 0 28 0 28 0 28 0`, '#3C7BFF', 6, 'opacity=".75"'))}${line('M64 250h226l-26 62H96ZM70 262h210M76 274h196M84 288h180M92 300h170', '#E0442E', 8)}${line('M110 246v-44h130v44M128 212h12v14h-12ZM164 212h12v14h-12ZM200 212h12v14h-12Z', '#2A44CA', 7)}${line('M196 198v-46h28v46M210 140q-18-20 6-30t-4-28', '#F5892C', 8)}
     ${line('M72 110a24 24 0 1 0 1 0M72 82V70M40 110H30M96 88l9-9M48 88l-8-9', '#F5C02E', 7)}${line('M270 116q9-14 16 0q9-14 16 0', '#3A2A22', 5)}</g>
     ${repeat(4, (i) => at(46 + i * 74, 436 + (i % 2) * 20, 1, `${area(0, 12, 20, 92, ['#E0442E', '#2A44CA', '#F5C02E', '#3CC59A'][i] ?? '')}${shape('M2 12 10-8l8 20Z', ['#E0442E', '#2A44CA', '#F5C02E', '#3CC59A'][i] ?? '')}${area(0, 30, 20, 50, 'rgba(255,255,255,.45)')}`, -12 + i * 9))}`,
  ),
  poster(
    'street-sounds',
    `${ground('#F4C9A0', '#E88A6A')}${town(77, W, 400, 74, '#7A3A4A', '#FFE2A0')}${town(78, W, 430, 46, '#4A2238', '#FFC873')}${area(0, 426, W, 174, '#2A1424')}${repeat(8, (i) => `<path d="M180 426a${28 + i * 24} ${28 + i * 24} 0 0 1 0 0M${152 - i * 24} 426a${28 + i * 24} ${28 + i * 24} 0 0 1 ${56 + i * 48} 0" fill="none" stroke="#FFF6E0" stroke-width="${4.6 - i * 0.45}" opacity="${0.95 - i * 0.1}"/>`)}${disc(180, 424, 9, '#FFF6E0')}`,
  ),
];
