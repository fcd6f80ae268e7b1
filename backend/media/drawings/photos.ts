/*
 * Draws a set of scenes in code, as strings of SVG built up from back to front: background first,
 * then light, subject and foreground. Simple shapes and landscapes come from `paint`, finished
 * objects from `things`, and people, crowds and stage light from the shared sources. `photo` wraps
 * the finished string with its file name and size and lays grain over it. Everything is drawn
 * once, when the module loads, so the helpers must stand above the list that calls them. Variation
 * comes from fixed seeds and from sums on the index, so changing one of those numbers changes only
 * the picture it is in.
 */
import { LIGHTS, person } from '../../../src/assets/sources/people';
import type { Picture } from '../../../src/assets/sources/picture';
import { beams, crowd, grain } from '../../../src/assets/sources/stage';
import {
  area,
  at,
  disc,
  faded,
  halo,
  line,
  repeat,
  ridge,
  sea,
  shape,
  snow,
  spruces,
  stars,
  town,
} from './paint';
import {
  amplifier,
  antlers,
  cabin,
  cup,
  doubleBass,
  dress,
  ferry,
  guitar,
  lighthouse,
  pianoKeys,
  record,
  synthesiser,
  tallShip,
  van,
} from './things';

/** As wide as a phone; each as high as its subject wants. */
const W = 360;

/**
 * `name` carries its folder, because not all of these go to the same one: most are under
 * `images/photos`, one is under `videos`. `height` does not stretch or crop the drawing. The
 * lowest shapes in each scene are written to end at that same number, such as a sea from 288 with
 * a height of 162 in a picture 450 high, so the two have to be changed together. Grain comes last
 * so that it covers the whole scene, and it takes the same width and height.
 */
const photo = (name: string, height: number, drawing: string): Picture => ({
  file: `${name}.jpg`,
  width: W,
  height,
  scale: 3,
  drawing: drawing + grain(W, height, 0.05),
});

/**
 * Taken out here because the list below is built as the module loads and already needs them. They
 * light the people in the cellar, backstage and sunrise scenes.
 */
const { orange, red } = LIGHTS;

/** On its saucer, `r` wide. */
const cupFromAbove = (x: number, y: number, r: number, colour: string) =>
  at(
    x,
    y,
    r / 60,
    `${disc(8, 10, 62, 'rgba(0,0,0,.3)', 7)}${disc(0, 0, 60, colour)}${disc(0, 0, 42, 'rgba(0,0,0,.14)')}
     <rect x="34" y="-7" width="34" height="14" rx="7" fill="${colour}"/>${disc(0, 0, 37, colour)}${disc(0, 0, 31, '#3A1D12')}${disc(6, -6, 16, '#5A3020')}`,
  );

/** Boards, seen from above or from the front. */
const boards = (width: number, y: number, height: number, colours: string[], seam: string, wide = 44) =>
  area(0, y, width, height, ...colours) +
  repeat(Math.ceil(width / wide), (i) =>
    line(`M${(i + 0.5) * wide} ${y}v${height}`, seam, 1.2, 'opacity=".5"'),
  );

/**
 * Within a scene the order is the depth: a later piece covers an earlier one, and a halo lightens
 * only what is before it. Neighbouring surfaces overlap slightly, as with a sky down to 290 and a
 * sea from 288, so no gap shows. Remainders of the index scatter things without chance: `(i * 73)
 * % 360` gives 130 small lights 130 different places. The choir stands in rows of 6, 6 and 7:
 * singer 13 is in row 2 at place 1, so `x` is 45 - 36 + 56 = 65 and `y` is 180. The `??` fallbacks
 * only satisfy the types, as the remainders stay inside their lists.
 */
export const PHOTOS: Picture[] = [
  photo(
    'images/photos/night-ferry',
    450,
    `${area(0, 0, W, 290, '#070B1F', '#122552', '#3D5C92')}${stars(4, W, 230, 90)}
     ${halo(262, 84, 130, '#DCE8FF', 0.75)}${disc(262, 84, 24, '#F4F7FF')}${disc(254, 78, 5, '#D3DEF3')}${disc(270, 92, 7, '#DAE3F5')}
     ${ridge(8, W, 282, 12, 300, '#0E1A38')}
     ${sea(3, {
       width: W,
       y: 288,
       height: 162,
       colours: ['#274476', '#0B1531', '#050916'],
       lights: [
         { x: 262, colour: '#DCE8FF' },
         { x: 118, colour: '#FFC873', spread: 60 },
       ],
     })}
     ${halo(120, 270, 140, '#FFC873', 0.45)}${at(4, 214, 1, ferry('#0A1024', '#1B2A52', '#FFD48A'))}`,
  ),
  photo(
    'images/photos/bass-by-the-lamp',
    480,
    `${area(0, 0, W, 480, '#5A2A16', '#2A120C')}${halo(268, 120, 260, '#FFB65C', 0.8)}${boards(W, 400, 80, ['#4A2415', '#22100A'], '#160A06')}
     ${line('M268 130v290', '#1A0D09', 5)}${shape('M232 130 250 78h36l18 52Z', '#FFE3AE')}${shape('M238 424h60v6h-60Z', '#1A0D09')}
     ${shape('M20 440q90-22 190 0 40 10-20 14-90 8-170 0Z', '#160A06', 'opacity=".5"')}${at(62, 62, 1.16, doubleBass('#7A3015', '#D9692B'))}`,
  ),
  photo(
    'images/photos/notebook',
    360,
    `${boards(W, 0, 360, ['#8A5A3A', '#6B4028'], '#4A2A1A', 72)}
     <g transform="rotate(-8 180 180)"><rect x="66" y="56" width="238" height="262" rx="4" fill="black" opacity=".35" style="filter:blur(9px)"/>
     ${area(60, 46, 118, 262, '#FBF5EA', '#EFE6D6')}${area(178, 46, 118, 262, '#E4D9C6', '#FBF5EA')}
     ${repeat(13, (i) => line(`M74 ${74 + i * 17}${repeat(7, (w) => ((w * 7 + i * 3) % 5 === 0 ? 'm6 0' : `q4-${4 + ((i + w) % 3) * 2} 7 0t5 0`))}`, i === 4 || i === 5 ? '#C2410C' : '#23355F', 1.6))}
     ${line('M72 140 160 152M72 154 160 140', '#C2410C', 2)}
     ${repeat(9, (i) => line(`M192 ${74 + i * 17}${repeat(6 - (i % 3), (w) => ((w + i) % 4 === 0 ? 'm6 0' : `q4-${5 + ((i + w) % 2) * 2} 7 0t5 0`))}`, '#23355F', 1.6))}
     ${line('M200 250q20-22 42-4t34-8', '#23355F', 2)}${line('M205 270h66', '#23355F', 1.4)}</g>
     ${at(262, 210, 1, `${line('M0 0 70 86', '#E8A33D', 9)}${line('M-8-10-2-3', '#2A1A14', 4)}${line('M66 82l6 7', '#C05A55', 9)}`)}${cupFromAbove(42, 40, 46, '#3E6B73')}`,
  ),
  photo(
    'images/photos/guitar-by-the-window',
    480,
    `${area(0, 0, W, 480, '#C8BBA8', '#9C8A74')}${area(66, 36, 196, 236, '#F6F1E7')}${area(76, 46, 176, 216, '#A9CBE0', '#E8E4D2')}
     ${ridge(5, 252, 236, 16, 262, '#7F9B86')}${line('M164 46v216M76 150h176', '#F6F1E7', 7)}
     ${shape('M252 262 360 430V480H120L76 262Z', '#FFF3D0', 'opacity=".28"')}${area(56, 270, 216, 10, '#F6F1E7', '#CFC5B4')}
     ${boards(W, 404, 76, ['#A9784F', '#7E5335'], '#5E3B24')}
     ${shape('M196 330h110l10 12H186Z', '#4A2E20')}${line('M200 342l-12 96M302 342l12 96M220 342l-4 82M284 342l4 82', '#4A2E20', 6)}${at(204, 130, 0.86, guitar('#A5521F', '#E79A4A'), 7)}
     ${at(88, 222, 1, `${shape('M0 20h34l-5 28H5Z', '#C2410C')}${repeat(5, (i) => line(`M17 20Q${i * 9 - 4} ${-2 - (i % 2) * 10} ${i * 13 - 10} ${-6 + Math.abs(i - 2) * 8}`, '#4F7A55', 4))}`)}`,
  ),
  photo(
    'images/photos/tape-machine',
    240,
    `${area(0, 0, W, 240, '#2B3440', '#161B22')}<rect x="34" y="26" width="292" height="196" rx="10" fill="#C9CED3"/>${area(44, 36, 272, 120, '#E6E9EC', '#AEB5BC')}
     ${repeat(2, (i) => at(116 + i * 128, 94, 1, `${disc(0, 0, 50, '#3A2A22')}${disc(0, 0, i ? 34 : 46, '#6B4A38')}${disc(0, 0, 22, '#DDE1E5')}${repeat(3, (k) => `<g transform="rotate(${k * 120 + i * 40})">${disc(0, -13, 5, '#3A2A22')}</g>`)}${disc(0, 0, 4, '#3A2A22')}`))}
     ${line('M82 130 150 150h60l68-20', '#3A2A22', 2.4)}${repeat(2, (i) => `<rect x="${62 + i * 62}" y="168" width="54" height="38" rx="4" fill="#FFE9B8"/>${line(`M${89 + i * 62} 204l${i ? 14 : -12}-24`, '#C2410C', 2)}`)}
     ${repeat(5, (i) => `<rect x="${196 + i * 23}" y="176" width="18" height="22" rx="3" fill="${i === 1 ? '#E0442E' : '#4C545D'}"/>`)}${halo(90, 186, 70, '#FFC873', 0.35)}`,
  ),
  photo(
    'images/photos/choir',
    240,
    `${area(0, 0, W, 240, '#F2E3C6', '#D8B98A')}${repeat(3, (i) => `${shape(`M${36 + i * 112} 150V58a32 32 0 0 1 64 0v92Z`, '#FFF8E4')}${line(`M${68 + i * 112} 26v124M${36 + i * 112} 70h64M${36 + i * 112} 110h64`, '#D8B98A', 4)}`)}
     ${repeat(19, (i) => {
       const row = i < 6 ? 0 : i < 12 ? 1 : 2;
       const place = [i, i - 6, i - 12][row] ?? 0;
       const x = 45 - row * 18 + place * 56;
       const y = 104 + row * 38;
       const skin = ['#F2C9A5', '#C98D62', '#E6B48C', '#8C5A3C', '#F7D8BC'][(i * 3) % 5];
       const hair = ['#3A2418', '#B5651D', '#17110E', '#D9B36C', '#8E8A86'][(i * 2 + row) % 5];
       return `${shape(`M${x - 25} ${y + 90}c0-46 4-62 25-62s25 16 25 62Z`, i % 2 ? '#1F3FA8' : '#2A55D0')}${disc(x, y + 4, 17, hair ?? '')}${disc(x, y + 9, 14, skin ?? '')}<ellipse cx="${x}" cy="${y + 15}" rx="${3 + (i % 3)}" ry="${4 + (i % 2) * 1.5}" fill="#6B1F22"/>${line(`M${x - 8} ${y + 6}q3-3 5 0M${x + 3} ${y + 6}q3-3 5 0`, '#2A1A14', 1.5)}`;
     })}`,
  ),
  photo(
    'images/photos/amplifiers',
    360,
    `${area(0, 0, W, 360, '#3B1016', '#14070A')}${halo(180, 110, 240, '#E8323F', 0.55)}
     ${repeat(6, (i) => at(28 + (i % 3) * 104, 96 + Math.floor(i / 3) * 114, 0.98, amplifier('#4A3A3A', '#171012', '#FF5A3C')))}
     ${boards(W, 322, 38, ['#2A1512', '#120808'], '#080404')}${line('M150 322q30 34 90 22t110 6', '#0B0506', 6)}${at(180, 92, 0.62, antlers('#D8C9B4', 9))}`,
  ),
  photo(
    'images/photos/tenth-floor',
    520,
    `${area(0, 0, W, 520, '#1B1038', '#5A2A6B', '#D8636B')}${stars(12, W, 200, 40)}${halo(60, 470, 240, '#FF9A6B', 0.5)}
     ${town(23, W, 460, 88, '#3A2058', '#FFC873')}${town(21, W, 470, 54, '#24123C', '#FFC873')}${area(0, 440, W, 80, '#22123A', '#120A22')}
     ${area(0, 0, 46, 520, '#0D0718')}${area(314, 0, 46, 520, '#0D0718')}${area(0, 0, W, 30, '#0D0718')}${area(0, 462, W, 58, '#150B24', '#0D0718')}
     ${shape('M46 30h74c-6 150-30 280-62 432H46Z', '#E9DDF5', 'opacity=".2"')}${shape('M314 30h-50c4 160 18 300 38 432h12Z', '#E9DDF5', 'opacity=".16"')}
     ${at(196, 398, 1.15, cup('#F5C04A', '#C98D2A'))}${at(120, 432, 1, `${shape('M0 26h70l-4 8H4Z', '#3A2452')}${shape('M4 20h62v6H4Z', '#F4576A')}${shape('M8 14h56v6H8Z', '#5B8CFF')}`)}`,
  ),
  photo(
    'images/photos/mudflats',
    203,
    `${area(0, 0, W, 92, '#BFD3D6', '#F0DDC4')}${halo(270, 66, 120, '#FFF2D0', 0.9)}${disc(270, 66, 13, '#FFFBEF')}${ridge(14, W, 90, 5, 100, '#8AA0A0')}
     ${area(0, 90, W, 113, '#D6C7AE', '#8F7D66')}${repeat(9, (i) => faded(['#EFE4CF', '#B8C9C8'], (fill) => shape(`M${((i * 83) % 300) - 30} ${100 + i * 11}q60-${4 + i} 130 0t90 2q-70 ${5 + i} -130 1t-90-3Z`, fill)))}
     ${at(92, 118, 0.9, `${shape('M2 14c6-8 22-8 34-6l8-8 8 2 6 5-8 5-4 8-4 16h-4l-2-12-16 1-8 12h-4l4-16-6-4-8-8Z', '#2A211C')}`)}
     ${repeat(6, (i) => `<ellipse cx="${150 + i * 20}" cy="${146 + i * 7}" rx="3" ry="1.6" fill="#6F5F4C"/>`)}${repeat(4, (i) => line(`M${40 + i * 22} ${30 + (i % 2) * 9}q5-6 9 0q5-6 9 0`, '#5F6F70', 1.6))}`,
  ),
  photo(
    'images/photos/modular-synth',
    270,
    `${area(0, 0, W, 270, '#10162A')}${at(
      10,
      10,
      1,
      synthesiser(340, 250, ['#3C7BFF', '#5BC8FF', '#2A44CA', '#FF8A3D'], (i) =>
        (i * 5) % 7 === 0 ? 0.9 : 0.2,
      ),
    )}${halo(300, 40, 220, '#5B8CFF', 0.35)}`,
  ),
  photo(
    'images/photos/patch-cables',
    360,
    `${area(0, 0, W, 360, '#E9E4DA', '#CFC7B8')}${repeat(9, (i) => {
      const colour = ['#2A44CA', '#F5892C', '#5B8CFF', '#1A1A2E', '#3CC59A', '#F4576A'][i % 6] ?? '';
      const x = 34 + i * 36;
      const path = `M${x} 40C${x - 60 + i * 14} 150 ${x + 70 - i * 16} 220 ${x} 326`;
      return `${line(path, 'black', 9, 'opacity=".16" transform="translate(5 6)"')}${line(path, colour, 8)}${area(x - 6, 22, 12, 26, '#2B2B33')}${area(x - 2.5, 6, 5, 18, '#B9BDC6')}${area(x - 6, 316, 12, 24, '#2B2B33')}${area(x - 2.5, 338, 5, 16, '#B9BDC6')}`;
    })}`,
  ),
  photo(
    'images/photos/van-at-dusk',
    203,
    `${area(0, 0, W, 130, '#27345E', '#B9607A', '#FFB56B')}${halo(80, 122, 170, '#FFD58A', 0.8)}${disc(80, 118, 18, '#FFE9B8')}
     ${ridge(31, W, 112, 14, 150, '#5A3550')}${ridge(6, W, 130, 10, 203, '#2E2036')}${repeat(3, (i) => at(250 + i * 34, 52 + i * 6, 0.7 - i * 0.1, `${line('M0 0v80', '#E9DDE6', 3)}${repeat(3, (k) => `<g transform="rotate(${k * 120 + i * 31})">${shape('M-2 0 0-42 3 0Z', '#E9DDE6')}</g>`)}`))}
     ${shape('M0 176 360 156v47H0Z', '#3A3140')}${line('M20 194 90 189M130 186l60-4M230 180l50-3M316 174l40-2', '#E8D9B0', 2.6)}${halo(246, 152, 80, '#FFE9B0', 0.7)}${at(112, 108, 0.98, van('#D9512C', '#F4E5CC'), -3)}`,
  ),
  photo(
    'images/photos/jazz-cellar',
    480,
    `${area(0, 0, W, 480, '#2A1420', '#120810')}${repeat(9, (row) => repeat(7, (i) => `<rect x="${i * 60 - (row % 2) * 30}" y="${row * 34}" width="56" height="30" rx="2" fill="${(i + row * 3) % 4 ? '#3C1E2A' : '#472635'}"/>`))}
     ${halo(196, 110, 290, '#FFAE5C', 0.75)}${line('M196 0v62', '#0D0609', 3)}${shape('M160 92q6-32 36-32t36 32Z', '#0D0609')}${disc(196, 94, 9, '#FFF0CF')}${shape('M166 96h60l110 384H56Z', '#FFD08A', 'opacity=".13"')}
     ${at(40, 170, 0.78, doubleBass('#6B2A14', '#E07A35'))}${at(74, 168, 1.16, person({ light: orange, hair: 'bob', microphone: true }))}
     ${crowd(9, W, 446, 60, '#0A0508', 0)}`,
  ),
  photo(
    'images/photos/test-pressing',
    360,
    `${area(0, 0, W, 360, '#F4D9C4', '#E3A98C')}<rect x="40" y="52" width="232" height="232" rx="2" fill="black" opacity=".25" style="filter:blur(10px)"/>${at(214, 172, 1, record(116, '#F5C04A'))}
     ${area(34, 44, 224, 232, '#FFFDF8', '#EFE7DC')}${line('M62 78h110', '#2A1A14', 5)}${line('M62 98h72M62 112h90', '#2A1A14', 2, 'opacity=".5"')}${at(200, 222, 1, `<circle r="30" fill="none" stroke="#C2410C" stroke-width="3"/>${line('M-12 0l9 9 16-18', '#C2410C', 4)}`)}`,
  ),
  photo(
    'images/photos/backstage',
    270,
    `${area(0, 0, W, 270, '#3A2A2E', '#1E1518')}<rect x="52" y="24" width="256" height="120" rx="4" fill="#F2C48A"/>${area(62, 34, 236, 100, '#6B8790', '#3C525A')}${repeat(9, (i) => `${disc(66 + i * 28.5, 22, 8, '#FFF6DA')}${halo(66 + i * 28.5, 22, 34, '#FFE0A0', 0.6)}`)}
     ${at(92, 42, 0.42, person({ light: red, hair: 'long', beard: true }))}${at(182, 40, 0.42, person({ light: red, hair: 'beanie' }))}${area(0, 176, W, 94, '#8C5A3C', '#4A2C1C')}
     ${at(70, 186, 1, `<ellipse cx="50" cy="30" rx="62" ry="17" fill="#E9E2D6"/>${shape('M10 24 44 8l14 16Z', '#FFD45C')}${shape('M10 24h48v8H10Z', '#E8A92E')}${repeat(5, (i) => disc(70 + (i % 3) * 9, 22 + Math.floor(i / 3) * 8, 5, '#7A2E4A'))}`)}
     ${at(228, 180, 1, `<circle cx="30" cy="26" r="24" fill="none" stroke="#9AA0A6" stroke-width="13"/><circle cx="30" cy="26" r="14" fill="none" stroke="#6E757C" stroke-width="4"/>`)}`,
  ),
  photo(
    'images/photos/antlers',
    480,
    `${area(0, 0, W, 480, '#50141C', '#1A080C')}${halo(180, 170, 230, '#FF5A48', 0.55)}${at(180, 300, 1.75, antlers('#E8D8C0', 9))}${shape('M140 284h80l14 84q-54 40-108 0Z', '#3A1D12')}${area(152, 330, 56, 18, '#E0B04A')}
     ${repeat(8, (i) => line(`M${70 + i * 32} ${140 + ((i * 37) % 60)}q6 60 ${(i % 3) * 5} ${90 + ((i * 23) % 40)}`, ['#F5892C', '#F4576A', '#FFD2AE'][i % 3] ?? '', 2.4, 'opacity=".8"'))}`,
  ),
  photo(
    'images/photos/piano-keys',
    240,
    `${area(0, 0, W, 240, '#1A1416')}<g transform="rotate(-14 180 120) translate(-50 -10)">${pianoKeys(470, 250)}</g>${halo(330, 10, 300, '#FFD9A0', 0.4)}`,
  ),
  photo(
    'images/photos/lighthouse',
    540,
    `${area(0, 0, W, 420, '#7FB6C9', '#D9E6DC', '#FBE3C2')}${repeat(4, (i) => `<ellipse cx="${50 + i * 96}" cy="${90 + (i % 2) * 60}" rx="${54 - i * 6}" ry="${11 - i}" fill="white" opacity=".6"/>`)}
     ${sea(12, { width: W, y: 392, height: 148, colours: ['#5F9AA8', '#2E6474'], lights: [{ x: 300, colour: '#FFF6DD' }] })}${shape('M0 440q60-60 170-56t190 96v60H0Z', '#5B6650')}${shape('M0 470q90-40 190-24t170 70v24H0Z', '#46523F')}
     ${at(112, 96, 1.55, lighthouse('#FFFBF2', '#D9412C'))}${repeat(5, (i) => line(`M${230 + (i % 3) * 36} ${120 + i * 26}q7-8 13 0q7-8 13 0`, '#44606B', 2.2))}`,
  ),
  photo(
    'images/photos/three-cups',
    360,
    `${area(0, 0, W, 360, '#3E6B73', '#2B4D55')}${repeat(4, (i) => line(`M0 ${60 + i * 80}H360M${40 + i * 90} 0V360`, '#FFFFFF', 9, 'opacity=".07"'))}
     ${repeat(3, (i) => {
       const [x, y, colour] = [
         [112, 112, '#F2C48A'],
         [250, 158, '#F4F0E8'],
         [138, 258, '#E0704A'],
       ][i] as [number, number, string];
       return cupFromAbove(x, y, 60, colour);
     })}${at(232, 262, 1, `${line('M0 0 90 40', '#D8DCDF', 5)}<ellipse cx="-6" cy="-3" rx="13" ry="8" transform="rotate(24)" fill="#D8DCDF"/>`)}`,
  ),
  photo(
    'videos/harbour-bath',
    203,
    `${area(0, 0, W, 110, '#8FA9C4', '#E6D6D8')}${town(9, W, 104, 22, '#6F829C', '#FFE2A8')}${sea(20, { width: W, y: 102, height: 101, colours: ['#5B7F9E', '#1B3A57'], lights: [{ x: 210, colour: '#E9F3FA', spread: 80 }] })}
     ${shape('M0 128h196l20 16H0Z', '#B98A5E')}${repeat(8, (i) => line(`M${i * 26} 128l${4 + i * 2} 16`, '#8A6240', 1.5))}${area(10, 144, 8, 59, '#7A5536')}${area(120, 144, 8, 50, '#7A5536')}${area(28, 74, 70, 54, '#A5522E', '#7E3A1E')}${shape('M22 76 63 54l42 22Z', '#3A2019')}${area(44, 88, 18, 14, '#FFD48A')}
     ${line('M184 128v24M200 132v26M184 138h16M184 148h16', '#DDE5EC', 3)}${disc(262, 150, 10, '#D99A72')}${shape('M250 146q12-16 24 0l-2-2q-10-6-20 0Z', '#2A1A14')}${repeat(3, (i) => `<ellipse cx="262" cy="161" rx="${18 + i * 15}" ry="${3 + i * 2.4}" fill="none" stroke="white" opacity="${0.7 - i * 0.2}"/>`)}`,
  ),
  photo(
    'images/photos/cabin',
    240,
    `${area(0, 0, W, 170, '#0C1530', '#2F4B7A', '#7C8FB0')}${stars(40, W, 110, 60)}${ridge(3, W, 130, 26, 200, '#5F7499', '#A9B8D0')}${spruces(5, W, 166, 54, '#14233F')}${ridge(17, W, 164, 8, 240, '#DDE6F4', '#8FA3C4')}
     ${halo(170, 150, 120, '#FFC873', 0.5)}${at(116, 92, 0.92, cabin('#4A2A1E', '#F4F7FC', '#FFD48A'))}${spruces(11, 60, 214, 96, '#0E1A30')}${at(300, 0, 1, spruces(2, 50, 222, 108, '#0E1A30'))}${snow(7, W, 240, 60)}`,
  ),
  photo(
    'images/photos/gold-dress',
    540,
    `${area(0, 0, W, 540, '#2E4A4A', '#182A2C')}${halo(250, 170, 260, '#FFE0A0', 0.4)}${line('M40 62h280', '#C9A25C', 7)}${at(56, 62, 2.08, dress('#C98D2A', '#F7CE62'))}${repeat(26, (i) => disc(124 + ((i * 47) % 112), 220 + ((i * 61) % 260), 2, '#FFF6D6'))}`,
  ),
  photo(
    'images/photos/red-dress',
    540,
    `${area(0, 0, W, 540, '#E8CFC0', '#C9A08E')}${halo(90, 140, 240, '#FFF6E6', 0.8)}${line('M40 62h280', '#7A5536', 7)}${at(56, 62, 2.08, dress('#A81C2E', '#E23A48'))}${line('M118 262q62 24 124 0', '#5E0F1C', 9)}`,
  ),
  photo(
    'images/photos/tall-ship',
    450,
    `${area(0, 0, W, 300, '#F7C59A', '#F29A7A', '#C9687A')}${halo(180, 230, 230, '#FFF0C8', 0.85)}${disc(180, 226, 44, '#FFF3D2')}${sea(22, { width: W, y: 296, height: 154, colours: ['#B5607A', '#4A2A5A'], lights: [{ x: 180, colour: '#FFE3B0', spread: 44 }] })}
     ${at(56, 88, 1.35, tallShip('#2A1530', '#FFF6E8', '#E9B8A0'))}${repeat(3, (i) => line(`M${40 + i * 34} ${96 - i * 16}q7-8 13 0q7-8 13 0`, '#8C4A5A', 2))}`,
  ),
  photo(
    'images/photos/old-records',
    270,
    `${area(0, 0, W, 270, '#7A5A3C', '#4A3220')}${area(20, 96, 320, 174, '#A97C4E', '#7A5430')}${repeat(
      17,
      (i) => {
        const colour =
          ['#C2410C', '#E8C27A', '#2F5D62', '#F4EDE2', '#8C2F39', '#3B3A5A', '#D98E4A'][(i * 3) % 7] ?? '';
        return `<g transform="rotate(${-6 + i * 0.7} ${36 + i * 17} 250)">${area(30 + i * 17, 34 + ((i * 29) % 22), 13, 214, colour)}${area(33 + i * 17, 60 + ((i * 13) % 60), 7, 60, 'rgba(255,255,255,.3)')}</g>`;
      },
    )}${area(14, 190, 332, 80, '#B98A58', '#8A6038')}<rect x="146" y="214" width="68" height="22" rx="11" fill="#4A3220"/>`,
  ),
  photo(
    'images/photos/dunes',
    240,
    `${area(0, 0, W, 120, '#93B7C9', '#EDE6D2')}${area(0, 108, W, 24, '#5F8FA3', '#7FA9B5')}${ridge(44, W, 124, 22, 240, '#E8D3A6', '#D2B57E')}${ridge(19, W, 160, 26, 240, '#DCC08A', '#B8965C')}${ridge(27, W, 206, 20, 240, '#C9A86A', '#9C7B45')}
     ${repeat(46, (i) => line(`M${(i * 61) % 360} ${172 + ((i * 37) % 60)}q${3 + (i % 4)}-12 ${9 + (i % 5) * 2}-${16 + (i % 7) * 2}`, '#6F7F4A', 1.7))}${at(250, 150, 1, `${shape('M4 0h12v20h14q6 2 5 10H4Z', '#C2410C')}${shape('M40 6h12v20h14q6 2 5 10H40Z', '#C2410C')}`)}`,
  ),
  photo(
    'images/photos/from-the-stage',
    203,
    `${area(0, 0, W, 203, '#1A0E2E', '#3A1A4A')}${halo(60, 20, 190, '#C06BEF', 0.7)}${halo(300, 20, 190, '#F5892C', 0.7)}${beams(
      [
        { from: [40, -6], to: [130, 170], width: 130, colour: '#C06BEF' },
        { from: [320, -6], to: [230, 170], width: 130, colour: '#F5892C' },
      ],
    )}${repeat(130, (i) => disc((i * 73) % 360, 66 + ((i * 41) % 70), 1.5, ['#FFE9B8', '#DCE8FF'][i % 2] ?? ''))}${crowd(3, W, 108, 13, '#3A2048', 0.5)}${crowd(13, W, 128, 20, '#22122E', 0.5)}${crowd(23, W, 154, 30, '#0E0714', 0.4)}`,
  ),
  photo(
    'images/photos/sunrise-set',
    450,
    `${area(0, 0, W, 300, '#3B4A8C', '#E87A7A', '#FFD08A')}${halo(190, 290, 240, '#FFF0B8', 0.9)}${disc(190, 286, 50, '#FFF6D8')}${sea(31, { width: W, y: 292, height: 70, colours: ['#E89A7A', '#7A4A7A'], lights: [{ x: 190, colour: '#FFF0C8', spread: 40 }] })}
     ${area(0, 360, W, 90, '#3A2044', '#140C1E')}${at(126, 352, 1, `<ellipse rx="38" ry="9" fill="#3A2A4A"/>`)}${at(234, 352, 1, `<ellipse rx="38" ry="9" fill="#3A2A4A"/>`)}${at(106, 158, 0.76, person({ light: orange, hair: 'crop', headphones: true, anonymous: true }))}${shape('M60 346h240v104H60Z', '#140C1E')}${crowd(51, W, 400, 46, '#08040C', 0.7)}`,
  ),
  photo(
    'images/photos/new-guitar',
    480,
    `${area(0, 0, W, 480, '#D9E3DA', '#A9BDAE')}${boards(W, 400, 80, ['#C79A6B', '#9A7048'], '#7A5536')}${area(0, 388, W, 14, '#F6F3EA')}${shape('M60 430q120-16 250 0 20 8-20 12-110 8-220 0-30-4-10-12Z', 'black', 'opacity=".2"')}
     ${at(196, 58, 1.4, guitar('#B5342A', '#F06A4A'))}${at(18, 214, 0.86, guitar('#7A5A3C', '#A9825A'), -9)}${at(250, 352, 1, `${line('M0 0q-16-20-26-4t26 4q16-20 26-4t-26 4l-14 22M0 0l12 22', '#2A44CA', 5)}`)}`,
  ),
];
