/*
 * Makes SVG fragments for objects that other drawings place, turn and scale. Each function draws
 * in local units and takes its colours from the caller, so one shape can serve many pictures; the
 * parts are listed from back to front, as later markup covers earlier. Shapes with a lit side
 * share halfInLight, and elk builds on antlers. Apart from the ids that newId hands out for clip
 * paths, the results depend on the arguments alone.
 */
import { area, at, disc, faded, halo, line, newId, repeat, shape } from './paint';

/** Things that stand in the drawings, each in a frame of its own whose size is told. Light comes from the right. */

/** Left of the middle a thing lies in its own shade. */
function halfInLight(path: string, shade: string, light: string, middle: number) {
  // Taken once and used twice, for the clip path and for the reference to it. Ids count for the
  // whole SVG document: with a fixed one, a second guitar or bass in the same picture would be cut
  // by the outline of the first.
  const id = newId();
  // The whole outline is filled with shade first; then a rectangle in the light colour, starting
  // at middle, is cut to the same outline. For the guitar, whose body runs from x = 6 to 94 with
  // middle 50, light falls on 50 to 94. The rectangle starts at y = 0 and is 400 each way, so
  // parts of a path above the frame or beyond that would stay in the shade.
  return `${shape(path, shade)}<clipPath id="${id}"><path d="${path}"/></clipPath>
    <rect x="${middle}" width="400" height="400" fill="${light}" clip-path="url(#${id})"/>`;
}

/** 100 by 256. */
export const guitar = (shade: string, light: string, wood = '#2A1A14') => `
  ${area(45, 14, 10, 130, wood)}${shape('M40 0h20l-2 24H42Z', wood)}
  ${repeat(3, (i) => disc(38, 5 + i * 7, 2, light) + disc(62, 5 + i * 7, 2, light))}
  ${halfInLight('M50 122c22 0 34 12 32 30-1 12-6 16-5 24s17 14 17 38c0 26-20 40-44 40S6 240 6 214c0-24 16-30 17-38s-4-12-5-24c-2-18 10-30 32-30Z', shade, light, 50)}
  ${disc(50, 168, 13, wood)}${area(33, 220, 34, 6, wood)}
  ${repeat(4, (i) => line(`M${46 + i * 2.6} 4V222`, '#FFFFFF', 0.6, 'opacity=".55"'))}`;

/** 120 by 330. */
export const doubleBass = (shade: string, light: string, wood = '#1E100C') => `
  ${line('M60 300v28', wood, 3)}${area(55, 18, 10, 130, wood)}
  ${line('M60 20c-12 0-12-18 0-18 8 0 8 10 1 10', wood, 5)}
  ${halfInLight('M60 112c18 6 34 14 34 36 0 16-9 20-9 34 0 16 27 24 27 62 0 36-24 60-52 60S8 280 8 244c0-38 27-46 27-62 0-14-9-18-9-34 0-22 16-30 34-36Z', shade, light, 60)}
  ${line('M38 186c-8 6 8 24-2 34M82 186c8 6-8 24 2 34', wood, 3)}
  ${area(44, 214, 32, 5, wood)}${shape('M54 232h12l3 40H51Z', wood)}
  ${repeat(4, (i) => line(`M${56 + i * 2.7} 14V270`, '#FFFFFF', 0.7, 'opacity=".5"'))}`;

/** 240 by 80, on the waterline. */
export const ferry = (hull: string, deck: string, lit: string) => `
  ${area(62, 20, 128, 14, deck)}${area(44, 32, 164, 14, deck)}${area(96, 8, 44, 14, deck)}${shape('M150 0h18l4 20h-24Z', hull)}
  ${shape('M6 46h228l-16 34H26Z', hull)}${area(150, 5, 20, 5, '#F5892C')}
  ${repeat(20, (i) => area(50 + i * 7.8, 37, 4.6, 4.6, lit))}${repeat(15, (i) => area(67 + i * 8, 24.5, 4.6, 4.6, lit))}
  ${repeat(5, (i) => area(100 + i * 7.6, 12, 5, 4.4, lit))}${line('M14 56h212', lit, 1, 'opacity=".5"')}`;

/** 170 by 180, on the waterline. */
export const tallShip = (hull: string, sail: string, shade: string) => `
  ${repeat(3, (i) => line(`M${40 + i * 42} ${20 - i * 6 + (i === 2 ? 18 : 0)}V150`, hull, 2.4))}
  ${repeat(3, (i) =>
    repeat(4, (row) => {
      const [x, y, wide] = [40 + i * 42, 26 + row * 28 + (i === 2 ? 8 : 0), 13 + row * 3];
      return faded(
        [sail, shade],
        (fill) => shape(`M${x - wide} ${y}h${wide * 2}q5 13-1 25h${-wide * 2 + 2}q5-12-1-25Z`, fill),
        'right',
      );
    }),
  )}
  ${shape('M128 146 168 118 130 70Z', sail)}${shape('M8 148h134l24-8c-6 24-14 34-30 38H30c-12-6-18-16-22-30Z', hull)}
  ${line('M20 158h124', sail, 1.4, 'opacity=".6"')}`;

/** 130 by 66, on the road. */
export const van = (body: string, stripe: string) => `
  ${shape('M4 12c0-7 4-10 10-10h72c8 0 12 3 16 10l8 16 12 5c4 2 5 5 5 9v10H4Z', body)}${area(4, 32, 123, 7, stripe)}
  ${shape('M88 9h4c5 0 7 2 9 6l6 13H88Z', '#CFE3EE')}${repeat(3, (i) => `<rect x="${14 + i * 24}" y="9" width="19" height="17" rx="3" fill="#CFE3EE" opacity=".85"/>`)}
  ${repeat(2, (i) => disc(30 + i * 70, 53, 12, '#16110F') + disc(30 + i * 70, 53, 5, '#B9B2AA'))}${disc(123, 42, 3.5, '#FFE9B0')}`;

/** 60 by 190. */
export const lighthouse = (wall: string, band: string) => `
  ${shape('M18 42h24l8 148H10Z', wall)}${repeat(3, (i) => shape(`M${16.6 - i * 2.3} ${68 + i * 42}h${26.8 + i * 4.6}l1.2 21h${-29.2 - i * 4.6}Z`, band))}
  ${area(13, 37, 34, 6, band)}${area(20, 18, 20, 19, '#FFF3C4')}${shape('M17 18 30 4l13 14Z', band)}`;

/** 120 by 90, on the snow. */
export const cabin = (wall: string, roof: string, lit: string) => `
  ${area(84, 8, 10, 26, wall)}${area(16, 44, 88, 46, wall)}${shape('M6 48 60 10l54 38-5 6-49-34L11 54Z', roof)}${shape('M16 48 60 19l44 29Z', wall)}
  ${halo(44, 66, 50, lit, 0.8)}${area(34, 56, 20, 18, lit)}${line('M44 56v18M34 65h20', wall, 1.8)}${area(72, 58, 16, 32, '#3A1C14')}`;

/**
 * Drawn around (0, 0) and reaching r to every side, so the caller has to move it into place. With
 * r = 100 the label has radius 36 and the seven grooves run from 45 to 90, clear of label and rim.
 * The two wedges of shine lie opposite each other; their corners at 0.55 r and 0.83 r are almost
 * exactly r from the middle, since 0.55² + 0.83² is about 0.99, and so they end on the rim.
 */
export const record = (r: number, label: string) => `
  ${disc(0, 0, r, '#141215')}${repeat(7, (i) => `<circle r="${r * (0.45 + i * 0.075)}" fill="none" stroke="white" opacity=".09"/>`)}
  ${shape(`M0 0 ${r * 0.55} ${-r * 0.83}A${r} ${r} 0 0 1 ${r * 0.83} ${-r * 0.55}ZM0 0 ${-r * 0.55} ${r * 0.83}A${r} ${r} 0 0 1 ${-r * 0.83} ${r * 0.55}Z`, 'white', 'opacity=".12"')}
  ${disc(0, 0, r * 0.36, label)}${disc(0, 0, r * 0.04, '#F4EFE9')}`;

/** 100 by 110. */
export const amplifier = (cloth: string, frame: string, lamp: string) => `
  <rect width="100" height="110" rx="6" fill="${frame}"/><rect x="6" y="24" width="88" height="80" rx="3" fill="${cloth}"/>
  ${repeat(4, (i) => {
    const [x, y] = [29 + (i % 2) * 42, 45 + Math.floor(i / 2) * 38];
    return `${disc(x, y, 17, frame)}${disc(x, y, 13.5, cloth)}${disc(x, y, 5, frame)}`;
  })}
  ${repeat(6, (i) => disc(16 + i * 11, 13, 3.6, cloth))}${disc(88, 13, 3, lamp)}${halo(88, 13, 14, lamp)}`;

/** Branches from (0, 0) upwards, about 150 wide and 110 high. */
export const antlers = (colour: string, width = 8) => {
  // Only the right half: a main beam from (4, 0) up to (60, -96) and four tines, each started by
  // its own M on or near the beam. The farthest tip is at x = 92, and up is negative y.
  const branch =
    'M4 0C16-14 40-18 52-34S66-74 60-96M30-21C38-34 34-50 30-62M50-32C62-38 76-42 84-58M61-62C70-66 78-76 80-88M54-36C66-30 82-32 92-38';
  // The left half is the same path mirrored at x = 0, so a change to the branch keeps both sides
  // alike. The beams start 4 to either side of the middle; a much thinner stroke would leave a gap
  // between them at the foot.
  return `${line(branch, colour, width)}<g transform="scale(-1 1)">${line(branch, colour, width)}</g>`;
};

/** An elk's head from the front, around (0, 0), with its antlers about 190 wide. */
export const elk = (colour: string, shade: string, eyes: string) => `
  ${at(0, -34, 1, antlers(colour, 9))}${shape('M-20-38c-14-8-30-8-38 2 8 10 24 12 36 6M20-38c14-8 30-8 38 2-8 10-24 12-36 6', shade)}
  ${shape('M0-46c20 0 28 14 25 34-3 18-9 30-7 48 2 20-6 32-18 32s-20-12-18-32c2-18-4-30-7-48-3-20 5-34 25-34Z', colour)}
  ${shape('M0-46c20 0 28 14 25 34-3 18-9 30-7 48 2 20-6 32-18 32Z', shade)}
  ${disc(-14, -12, 3.4, eyes)}${disc(14, -12, 3.4, eyes)}${disc(-7, 52, 2.6, '#0D0709')}${disc(7, 52, 2.6, '#0D0709')}`;

/** 60 by 46, seen from the side. */
export const cup = (colour: string, shade: string) => `
  ${line('M46 12c16-4 16 18-2 18', colour, 5)}${shape('M4 4h44l-4 32c-1 6-4 8-8 8H16c-4 0-7-2-8-8Z', colour)}${shape('M30 4h18l-4 32c-1 6-4 8-8 8h-8Z', shade)}
  ${line('M18-4c-6-8 6-10 0-20M32-4c-6-8 6-10 0-20', 'white', 2, 'opacity=".4"')}`;

/** 120 by 210, on its hanger. */
export const dress = (colour: string, light: string) => `
  ${line('M60 16C60 4 70 4 68-2', '#C9C2BA', 2.4)}${line('M30 30 60 16l30 14', '#C9C2BA', 3)}
  ${halfInLight('M40 26c6 12 10 16 20 18 10-2 14-6 20-18l8 6c-6 16-8 28-6 44 8 40 22 80 30 124-34 14-70 14-104 0 8-44 22-84 30-124 2-16 0-28-6-44Z', colour, light, 60)}
  ${repeat(5, (i) => line(`M${46 + i * 7} 88Q${38 + i * 11} 150 ${22 + i * 19} 204`, 'black', 1.2, 'opacity=".18"'))}`;

/** Steel, holes and knobs, with cables from hole to hole. */
export function synthesiser(width: number, height: number, cables: string[], lit: (index: number) => number) {
  // The panel is a grid of six columns and five rows, so 600 by 400 gives modules of 100 by 80.
  // These two divisors, the 6 and 5 in the sums below and the count of 30 at the end belong
  // together.
  const [wide, high] = [width / 6, height / 5];
  // Positions inside a module are shares of its width and height, but lamp, corners and gaps keep
  // a fixed size.
  const module = (index: number) => {
    // Counts row by row: index 8 is column 2, row 1, at (200, 80) in a panel of 600 by 400.
    const [x, y] = [(index % 6) * wide, Math.floor(index / 6) * high];
    const knobs = repeat(2, (i) => {
      // Knobs sit at 0.3 and 0.7 of the width with a radius of 0.14, which leaves 0.12 free
      // between them.
      const [cx, cy] = [x + wide * (0.3 + i * 0.4), y + high * 0.32];
      // Looks random but is the same each time: module 8 gets 376 % 300 = 76 degrees for its first
      // knob and 186 for its second.
      const turn = (index * 47 + i * 110) % 300;
      // The mark is drawn pointing up and then turned about the knob's own centre; without cx and
      // cy in rotate it would swing around the corner of the panel.
      return `${disc(cx, cy, wide * 0.14, '#0E1220')}<g transform="rotate(${turn} ${cx} ${cy})">${line(`M${cx} ${cy}v${-wide * 0.12}`, '#E8ECF6', 2)}</g>`;
    });
    // The shares 0.22, 0.28 and 0.78 return in hole below. Change them in both places, or the
    // cables end beside the holes.
    const holes = repeat(3, (i) =>
      disc(x + wide * (0.22 + i * 0.28), y + high * 0.78, wide * 0.065, '#05070D'),
    );
    // The caller decides how strongly each lamp glows; it is asked once per module, with 0 to 29.
    const glow = lit(index);
    // The small dot is there in any case; a glow of 0.1 or less adds no halo.
    const lamp = `${disc(x + wide * 0.5, y + high * 0.55, 2.6, '#FF7A3D')}${glow > 0.1 ? halo(x + wide * 0.5, y + high * 0.55, 16, '#FF9A5C', glow) : ''}`;
    // Multiplying by 7 keeps neighbours apart: one step to the right moves the tone by 3 of 4
    // places, one row down by 42 % 4 = 2, so neither meets its own tone.
    const tone = ['#27304C', '#2E3859', '#222A43', '#333F64'][(index * 7) % 4];
    // One unit is left free on each side, which makes a seam of two between modules. The plate
    // comes first, under its fittings.
    return `<rect x="${x + 1}" y="${y + 1}" width="${wide - 2}" height="${high - 2}" rx="2" fill="${tone}"/>${knobs}${holes}${lamp}`;
  };
  // Spreads the indexes over the panel. At 600 by 400, index 5 is column 5, row 0, third hole: x =
  // 500 + 78 = 578, y = 62.4. The pattern repeats after 30.
  const hole = (index: number) => [
    ((index * 7) % 6) * wide + wide * (0.22 + (index % 3) * 0.28),
    ((index * 3) % 5) * high + high * 0.78,
  ];
  const cable = (index: number) => {
    // Both ends would be the same hole only where index + 1 and index * 2 + 5 differ by a multiple
    // of 30, first at index 26, well past the eleven cables drawn. The zeros only satisfy the
    // type, since hole returns two numbers.
    const [[x = 0, y = 0], [u = 0, v = 0]] = [hole(index + 1), hole(index * 2 + 5)];
    // The control points hang 70 and 90 below the ends, which makes the cable sag. These are fixed
    // units and don't grow with the panel.
    const path = `M${x} ${y}C${x} ${y + 70} ${u} ${v + 90} ${u} ${v}`;
    // Shadow, cable, then plugs, so that the plugs cover the cable's ends. Colours start again
    // when the list runs out; an empty list gives an empty colour.
    return `${line(path, 'black', 7, 'opacity=".35" transform="translate(3 5)"')}${line(path, cables[index % cables.length] ?? '', 5)}${disc(x, y, 5.5, '#D7DCE8')}${disc(u, v, 5.5, '#D7DCE8')}`;
  };
  // All modules come before the first cable, otherwise later modules would cover cables that cross
  // them.
  return repeat(30, module) + repeat(11, cable);
}

/** Piano keys from above, 14 white ones wide. */
export const pianoKeys = (width: number, height: number, white = ['#FFF9F0', '#D8CFC6']) => {
  // Fourteen white keys are two octaves; at a width of 226 each takes about 16.1, less a gap of
  // 0.7 on either side.
  const wide = width / 14;
  // No black key follows the third and seventh white one of an octave, so the row begins at C and
  // has ten black keys. Each starts at 0.68 of its white key and is 0.62 wide, centred on the seam
  // at 0.99. Key 13 is one of those skipped, so nothing sticks out on the right. Black comes after
  // white to lie on top.
  return `${repeat(14, (i) => area(i * wide + 0.7, 0, wide - 1.4, height, ...white))}
    ${repeat(14, (i) => ([2, 6].includes(i % 7) ? '' : area((i + 0.68) * wide, 0, wide * 0.62, height * 0.62, '#3B3236', '#120E10')))}`;
};
