/*
 * Builds a list of square pictures as SVG strings, in the same way for each: a ground, then shapes
 * from back to front, then grain over the whole, added by sleeve. Repeated shapes get their place,
 * size and colour from arithmetic on the index instead of chance, so a drawing's own sums come out
 * the same on every load. The one helper with a calculation of its own is wave, which turns a sine
 * curve into path data for line to stroke.
 */
import type { Picture } from '../../../src/assets/sources/picture';
import { grain } from '../../../src/assets/sources/stage';
import { area, at, disc, halo, line, repeat, ridge, sea, shape, stars } from './paint';
import { antlers, ferry, lighthouse } from './things';

/**
 * The drawings rely on 300 in their literals as well: 150 is the middle, 'blue-kitchen' fills the
 * square with six tiles of 50 each way, and 'windows-open' ends at 24 + 2 * 88 + 76 = 276, which
 * leaves the same margin of 24 on the right as on the left.
 */
const SIDE = 300;

/**
 * The name becomes the path of the file, so two entries with one name would claim the same path.
 * The grain is joined on last because it has to lie over the shapes; an entry need not add it.
 */
const sleeve = (name: string, drawing: string): Picture => ({
  file: `images/sleeves/${name}.jpg`,
  width: SIDE,
  height: SIDE,
  scale: 2.4,
  drawing: drawing + grain(SIDE, SIDE, 0.05),
});

/**
 * Goes first in an entry, because it covers the full square. One colour is enough for a flat
 * ground; further ones are passed on to area in their order.
 */
const ground = (...colours: string[]) => area(0, 0, SIDE, SIDE, ...colours);

/** A wave across the sleeve. */
function wave(y: number, height: number, length: number, phase = 0): string {
  // Sixty steps of 5 need 61 points to reach from x = 0 to x = 300, the right edge. With 60 points
  // the curve would stop at 295. The count doesn't follow SIDE, so the two have to be changed
  // together.
  const points = Array.from({ length: 61 }, (_, index) => {
    // A step of 5 is fine enough for straight pieces to pass as a curve at the lengths used below,
    // the shortest being 40, or eight steps to a wave.
    const x = index * 5;
    // One full wave takes length units, as 6.28 is about two pi; length must not be 0. Height is
    // the swing to either side of y, and a positive sine moves the point down. With y 70, height
    // 4, length 150 and no phase, x = 35 gives an angle of 1.465, a sine of 0.994 and the point
    // "35 74.0".
    return `${x} ${(y + Math.sin((x / length) * 6.28 + phase) * height).toFixed(1)}`;
  });
  // Gives an open path such as "M0 70.0L5 70.8L10 …": it is meant for a stroke, and a fill would
  // close it straight across from the last point to the first.
  return `M${points.join('L')}`;
}

/**
 * The index sums are tuned to their repeat counts. In 'nitten' the 19 dots split into rows of 5, 7
 * and 7: i = 11 is row 1, place 6, at x = 30 + 240 = 270. The short row starts at 70 instead of
 * 30, so all three are centred on 150. In 'sinus-sauna' the swing follows half a sine over i / 21,
 * flat at the first and last line, and the share of red falls from 100% to 5.5%; two more lines
 * would push it below zero.
 */
export const SLEEVES: Picture[] = [
  sleeve(
    'koldt-vand',
    `${ground('#0B1D51', '#1F6FD6', '#A9E4F5')}${repeat(13, (i) => line(wave(70 + i * 17, 4 + i * 1.5, 150 - i * 5, i * 0.5), i === 6 ? '#FF7A3D' : '#E8FAFF', i === 6 ? 5 : 2.2, `opacity="${0.35 + i * 0.05}"`))}${disc(150, 62, 26, '#FF7A3D')}`,
  ),
  sleeve(
    'halvvejs-til-nyborg',
    `${ground('#F2B25C', '#E9764A')}${disc(150, 150, 78, '#FBE3B0')}${repeat(5, (i) => area(0, 150 + i * 15, SIDE, 4 + i * 2, '#E9764A'))}${shape('M112 300 146 172h8l34 128Z', '#3A2230')}${repeat(4, (i) => shape(`M${149 - i * 0.8} ${186 + i * 28}h${2 + i * 1.6}l${0.6 + i} ${12 + i * 3}h${-3.2 - i * 3.4}Z`, '#FBE3B0'))}${ridge(4, SIDE, 172, 7, 186, '#7A3A44')}`,
  ),
  sleeve(
    'dixieme-etage',
    `${ground('#3A1458')}${repeat(60, (i) => {
      const [column, row] = [i % 6, Math.floor(i / 6)];
      const lit =
        ['#F5C04A', '#F4576A', '#5A2A7A', '#5A2A7A', '#4A1F6A', '#FF9A6B', '#5A2A7A'][(i * 5 + row) % 7] ??
        '';
      return `<rect x="${26 + column * 43}" y="${14 + row * 28}" width="33" height="20" rx="2" fill="${lit}"/>`;
    })}${shape('M198 60c8-16 26-12 26 2 0 10-6 14-6 20h-16c0-8-8-12-4-22Z', '#1A0828')}`,
  ),
  sleeve(
    'fyrtaarn',
    `${ground('#0E1B33', '#24496B')}${stars(8, SIDE, 170, 40)}${shape('M150 92-40 20V-30Z', '#FFF1BF', 'opacity=".85"')}${shape('M150 92 340 164v60Z', '#FFF1BF', 'opacity=".55"')}${ridge(9, SIDE, 250, 10, 300, '#091222')}${at(120, 66, 1, lighthouse('#F4F0E6', '#D9412C'))}`,
  ),
  sleeve(
    'takkernes-tid',
    `${ground('#0C0708')}${disc(150, 140, 92, '#D81E2C')}${at(150, 178, 0.82, antlers('#0C0708', 11))}${shape('M126 166q24-12 48 0l-10 66q-14 10-28 0Z', '#0C0708')}${repeat(9, (i) => line(`M${20 + i * 33} 0l${(i % 3) * 4 - 4} ${20 + ((i * 17) % 40)}`, '#D81E2C', 2))}`,
  ),
  sleeve(
    'slow-harbour',
    `${ground('#E9DDC4')}${shape('M0 0h150v300H0Z', '#16607A')}${shape('M150 150a75 75 0 0 1 0-150Z', '#F08A3C')}${shape('M150 300a75 75 0 0 0 0-150Z', '#F4C95C')}${shape('M150 0a75 75 0 0 1 0 150Z', '#16607A')}${shape('M150 150a75 75 0 0 1 0 150Z', '#D9482F')}${repeat(4, (i) => line(`M${238 + i * 11} 20v260`, '#2A1A14', 2))}`,
  ),
  sleeve(
    'ebb',
    `${ground('#DDE3DA', '#B9C7C0')}${repeat(15, (i) => `<ellipse cx="${168 - i * 3}" cy="${156 + i * 2}" rx="${16 + i * 15}" ry="${9 + i * 11}" fill="none" stroke="#33595C" stroke-width="${2.6 - i * 0.11}" opacity="${1 - i * 0.05}" transform="rotate(${-18 + i * 2.4} 150 150)"/>`)}${disc(168, 156, 7, '#E0704A')}`,
  ),
  sleeve(
    'havblik',
    `${ground('#1D43C4')}${repeat(19, (i) => {
      const angle = (i / 19) * 6.283;
      return `<circle cx="${150 + Math.cos(angle) * 74}" cy="${150 + Math.sin(angle) * 74}" r="46" fill="none" stroke="${i === 0 ? '#FFD45C' : '#DCE8FF'}" stroke-width="${i === 0 ? 5 : 2.2}"/>`;
    })}`,
  ),
  sleeve(
    'sidste-faerge-hjem',
    `${ground('#132043', '#8A5A7A', '#F2A67A')}${disc(214, 168, 34, '#FFE3B8')}${sea(6, { width: SIDE, y: 186, height: 114, colours: ['#C98A82', '#26254A'], lights: [{ x: 214, colour: '#FFE9C8' }] })}${at(34, 143, 0.56, ferry('#151B36', '#2A2F55', '#FFE2A0'))}`,
  ),
  sleeve(
    'sinus-sauna',
    `${ground('#12060E')}${repeat(22, (i) => line(wave(30 + i * 11.5, 16 * Math.sin((i / 21) * 3.14), 100, i * 0.28), `color-mix(in srgb, #FF4D3D ${100 - i * 4.5}%, #7A5CFF)`, 4.4))}`,
  ),
  sleeve(
    'gold-on-the-stairs',
    `${ground('#4A0F2E', '#8C1F3C')}${repeat(8, (i) => `${shape(`M${i * 40 - 14} ${300 - i * 34}h40v-34h400v400H${i * 40 - 14}Z`, i % 2 ? '#D9972E' : '#F5C65A')}`)}${disc(74, 78, 34, '#FFE9B0')}`,
  ),
  sleeve(
    'min-fars-jakke',
    `${ground('#C9D4C2')}${shape('M96 74 132 54h36l36 20 26 150-30 6-8-62v92H108v-92l-8 62-30-6Z', '#3F5A4A')}${shape('M150 62v198h42v-92l8 62 30-6-26-150-36-20Z', '#567563')}${shape('M132 54 150 96l18-42-18 8Z', '#E9C27A')}${repeat(4, (i) => disc(144, 120 + i * 34, 4, '#E9C27A'))}<rect x="166" y="122" width="24" height="20" fill="#3F5A4A"/>${shape('M170 122l6-16 6 16Z', '#F4EEDF')}`,
  ),
  sleeve(
    'jern-og-regn',
    `${ground('#2A2E33', '#12151A')}${repeat(46, (i) => line(`M${((i * 43) % 340) - 10} ${((i * 71) % 300) - 20}l-14 ${30 + ((i * 13) % 30)}`, '#8FA0AE', 1.6, `opacity="${0.25 + (i % 5) * 0.12}"`))}${repeat(3, (i) => `<rect x="${70 + i * 10}" y="${104 + i * 44}" width="${160 - i * 20}" height="30" fill="#B8452A"/>${line(`M${70 + i * 10} ${104 + i * 44}h${160 - i * 20}`, '#F08A5C', 3)}`)}`,
  ),
  sleeve(
    'two-rooms',
    `${ground('#F3E6CF')}<rect x="20" y="20" width="126" height="260" fill="#2F3E8C"/><rect x="154" y="20" width="126" height="260" fill="#C9502E"/>${disc(150, 120, 34, '#FFD45C')}${shape('M150 86a34 34 0 0 1 0 68Z', '#FFF0C0')}${line('M150 0v86', '#2A1A14', 3)}${shape('M60 280v-90h46v90Z', '#F3E6CF')}${shape('M194 280v-90h46v90Z', '#2A1A14')}`,
  ),

  sleeve(
    'windows-open',
    `${ground('#F06A5C', '#F9C27A')}${repeat(9, (i) => {
      const [x, y] = [24 + (i % 3) * 88, 24 + Math.floor(i / 3) * 88];
      const colours = ['#3A1458', '#7A2A6B', '#2A44CA', '#F5C04A', '#12705A'];
      return `<rect x="${x}" y="${y}" width="76" height="76" fill="${colours[(i * 3) % 5]}"/>${i === 4 ? area(x, y, 76, 76, '#FFE9A8') + shape(`M${x} ${y}l-22 9v76l22-9ZM${x + 76} ${y}l22 9v76l-22-9Z`, '#FFF3DC') : line(`M${x + 38} ${y}v76M${x} ${y + 38}h76`, '#FFF3DC', 3)}`;
    })}`,
  ),
  sleeve(
    'nattens-sejlplan',
    `${ground('#0A1228')}${repeat(9, (i) => `${area(34, 60 + i * 22, 46 + ((i * 31) % 60), 7, i === 3 ? '#FF8A3D' : '#DCE3F2')}${area(206, 60 + i * 22, 26, 7, i === 3 ? '#FF8A3D' : '#7F8FB5')}${area(240, 60 + i * 22, 26, 7, i === 3 ? '#FF8A3D' : '#7F8FB5')}`)}${disc(248, 34, 13, '#F4F1E4')}${disc(242, 30, 13, '#0A1228')}${line(wave(278, 3, 40), '#5B8CFF', 2.4)}`,
  ),
  sleeve(
    'lavvande',
    `${ground('#E8D9BE', '#C9B48E')}${ridge(3, SIDE, 92, 26, 300, '#9DB8B4')}${ridge(13, SIDE, 138, 24, 300, '#6F969A')}${ridge(23, SIDE, 190, 22, 300, '#436F7A')}${ridge(33, SIDE, 238, 18, 300, '#22485A')}${disc(216, 56, 22, '#F7EFDD')}`,
  ),
  sleeve(
    'elgens-aar',
    `${ground('#E9E2D4')}${repeat(4, (i) => {
      const [x, y] = [(i % 2) * 150, Math.floor(i / 2) * 150];
      const [wall, horn] = [
        ['#4F6F4A', '#E9E2D4'],
        ['#D9A23A', '#2A1A14'],
        ['#8C2A22', '#F2C9A5'],
        ['#1C2A3E', '#DDE6F4'],
      ][i] ?? ['', ''];
      return `${area(x, y, 150, 150, wall ?? '')}${at(x + 75, y + 132, 0.78, antlers(horn ?? '', 11))}`;
    })}`,
  ),
  sleeve(
    'havnebad',
    `${ground('#BFE6EE')}${repeat(6, (i) => shape(`M${-60 + i * 70} 300 ${40 + i * 70} 0h34L${-26 + i * 70} 300Z`, '#8FD0E0'))}<rect x="52" y="120" width="196" height="110" rx="55" fill="#0B3C8C"/>${repeat(4, (i) => line(`M74 ${146 + i * 20}q14-8 28 0t28 0 28 0 28 0 28 0`, '#7FC4F0', 3))}${line('M214 88v76M236 88v76M214 108h22M214 128h22', '#FF7A3D', 6)}`,
  ),
  sleeve(
    'nitten',
    `${ground('#F4EFE2')}${repeat(19, (i) => {
      const [row, place] = i < 5 ? [0, i] : i < 12 ? [1, i - 5] : [2, i - 12];
      const x = row === 0 ? 70 + place * 40 : 30 + place * 40;
      const y = 96 + row * 62;
      const colour = ['#1D43C4', '#F5892C', '#3CC59A', '#F4576A', '#12172E', '#7FA8FF'][(i * 5) % 6] ?? '';
      return `${disc(x, y, 17, colour)}<ellipse cx="${x}" cy="${y + 4}" rx="${4 + (i % 3) * 1.6}" ry="${4 + ((i * 2) % 4) * 1.6}" fill="#F4EFE2"/>`;
    })}`,
  ),
  sleeve(
    'blue-kitchen',
    `${ground('#1E4FA3', '#123468')}${repeat(36, (i) => `<rect x="${(i % 6) * 50 + 3}" y="${Math.floor(i / 6) * 50 + 3}" width="44" height="44" fill="${(i + Math.floor(i / 6)) % 2 ? '#2E66C2' : '#245AB4'}"/>`)}${halo(150, 80, 170, '#FFD08A', 0.7)}${line('M150 0v44', '#0B1F40', 3)}${shape('M112 78q8-36 38-36t38 36Z', '#F08A3C')}${disc(150, 80, 9, '#FFF3D0')}${shape('M92 214h116v10H92Z', '#F4EDDF')}${shape('M116 178h42l-3 30q-2 6-8 6h-20q-6 0-8-6Z', '#F4EDDF')}${line('M158 186q16-4 14 8t-18 8', '#F4EDDF', 5)}`,
  ),
];
