/** What all drawings are made of. Sizes are in the drawing's own points. */
import { seeded } from '../../../src/assets/sources/stage';

/**
 * Shared by the whole module and only ever counted up, so no two gradients get the same id,
 * whichever drawing they are in. That matters because `url(#paint7)` is looked up by id, and a
 * second `paint7` in the same document could lend a shape the wrong colours. The first id is
 * `paint1`.
 */
let count = 0;

/** For what a drawing refers to: gradients and clips. */
export const newId = () => `paint${++count}`;

/** A shape that goes from one colour to the next, downwards or to the right. */
export function faded(
  colours: string[],
  shape: (fill: string) => string,
  direction: 'down' | 'right' = 'down',
) {
  // Taken before anything is drawn, since the gradient and the shape that refers to it both need
  // the same id.
  const id = newId();
  // A gradient is measured against the box of the shape it fills, so 0 to 1 spans that shape from
  // edge to edge and not the whole picture.
  const end = direction === 'down' ? 'x2="0" y2="1"' : 'x2="1" y2="0"';
  // Spaces the colours evenly: three of them land on 0, 0.5 and 1. It takes at least two, as a
  // single one would divide nought by nought; `area` and `ridge` check the number before they come
  // here.
  const stops = colours.map(
    (colour, index) => `<stop offset="${index / (colours.length - 1)}" stop-color="${colour}"/>`,
  );
  // The gradient travels right in front of its shape, so the pair can be put in a group or joined
  // to other drawings without a separate list of definitions.
  return `<linearGradient id="${id}" ${end}>${stops.join('')}</linearGradient>${shape(`url(#${id})`)}`;
}

/**
 * One colour gives a plain rectangle and uses up no id. Two or more go through `faded`, from the
 * first at the top to the last at the bottom.
 */
export const area = (x: number, y: number, width: number, height: number, ...colours: string[]) =>
  colours.length > 1
    ? faded(colours, (fill) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}"/>`)
    : `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${colours[0]}"/>`;

/**
 * With `blur` at 0 the style is left out altogether, so ordinary discs carry no filter.
 */
export const disc = (x: number, y: number, r: number, fill: string, blur = 0) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"${blur ? ` style="filter:blur(${blur}px)"` : ''}/>`;

/** Light around a lamp, the moon or a window. */
export function halo(x: number, y: number, r: number, colour: string, strength = 0.7) {
  // Draws from the same counter as `faded`, so halos and faded shapes can be mixed freely.
  const id = newId();
  // Full strength in the middle, about a third of it at four tenths of the radius and nothing at
  // the rim: 0.7 falls to about 0.245 and then to 0, so no edge shows. Screen blending can only
  // lighten what is already painted, so a halo has to come after the things it shines on.
  return `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset=".4" stop-color="${colour}" stop-opacity="${strength * 0.35}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>
    <circle cx="${x}" cy="${y}" r="${r}" fill="url(#${id})" style="mix-blend-mode:screen"/>`;
}

export const line = (path: string, colour: string, width: number, more = '') =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;

/**
 * Unlike `line` it has no stroke, and a path left open is still filled as if it were closed.
 */
export const shape = (path: string, fill: string, more = '') => `<path d="${path}" fill="${fill}" ${more}/>`;

/** Puts something drawn in its own frame where it belongs. */
export const at = (x: number, y: number, scale: number, drawing: string, turned = 0) =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turned})">${drawing}</g>`;

/**
 * Calls `draw` in order from 0. Callers that take random numbers inside it rely on that order to
 * get the same drawing again. Nought times gives an empty string.
 */
export const repeat = (times: number, draw: (index: number) => string) =>
  Array.from({ length: times }, (_, index) => draw(index)).join('');

/** Hills, dunes or waves: a line of slow curves, filled down to the ground. */
export function ridge(
  seed: number,
  width: number,
  y: number,
  height: number,
  ground: number,
  ...colours: string[]
) {
  // The only source of chance in the line, so the seed and the sizes together decide its form.
  const random = seeded(seed);
  // Shifts the three waves below against each other. They are angles, and 6 is just short of a
  // full turn of 6.28.
  const [a, b, c] = [random() * 6, random() * 6, random() * 6];
  let path = `M-4 ${ground}`;
  // Starts left of the picture, and the last point lies past its right edge: for a width of 360 it
  // is at 362. The steep sides down to the ground therefore stay out of sight.
  for (let x = -4; x <= width + 6; x += 6) {
    // Three waves about 610, 258 and 107 points long. Their weights add up to 0.97, so the crest
    // keeps within `height` of `y`: with `y` 124 and `height` 22 it runs between about 103 and
    // 145.
    const wave = Math.sin(x / 97 + a) * 0.55 + Math.sin(x / 41 + b) * 0.3 + Math.sin(x / 17 + c) * 0.12;
    path += `L${x} ${(y - wave * height).toFixed(1)}`;
  }
  // Drops to the ground and closes the shape, so `ground` should lie below the lowest trough.
  path += `L${width + 6} ${ground}Z`;
  return colours.length > 1
    ? faded(colours, (fill) => shape(path, fill))
    : shape(path, colours[0] ?? 'black');
}

export function stars(seed: number, width: number, height: number, times: number, colour = 'white') {
  const random = seeded(seed);
  return repeat(times, () => {
    // The fourth power makes most stars tiny: a draw of 0.5 gives a radius of about 0.48, while
    // the largest come near 1.7.
    const r = 0.4 + random() ** 4 * 1.3;
    // The power of 1.4 pulls stars upwards, so they thin out towards the horizon: 0.5 becomes
    // about 0.38, or 76 instead of 100 in a sky 200 high.
    return `<circle cx="${random() * width}" cy="${random() ** 1.4 * height}" r="${r}" fill="${colour}" opacity="${0.3 + random() * 0.7}"/>`;
  });
}

/**
 * `x` is where the glints gather, and `spread` is how wide they scatter at the far edge of the
 * water, 26 if left out.
 */
interface Light {
  x: number;
  colour: string;
  spread?: number;
}

/**
 * `y` is the far edge, where the water meets the sky, and depth is counted from there towards the
 * viewer.
 */
interface Water {
  width: number;
  y: number;
  height: number;
  colours: string[];
  lights: Light[];
  /** Moves the glints, in whole turns. */
  drift?: number;
}

/** Still water with the glints of what shines above it. */
export function sea(seed: number, { width, y, height, colours, lights, drift = 0 }: Water) {
  // One run of numbers serves all lights in turn, so a light added at the end leaves the glints of
  // the earlier ones where they were.
  const random = seeded(seed);
  // About one row of glints for every 2.6 points of height: 162 gives 62.
  const rows = Math.round(height / 2.6);
  const glints = lights.map(({ x, colour, spread = 26 }) =>
    repeat(rows, (index) => {
      // The middle of the row, from just above 0 at the far edge to just below 1 at the near one.
      // Place, length, thickness and spread all follow from it.
      const depth = (index + 0.5) / rows;
      // Drawn before `drift` comes in, so a glint keeps its own place, size and phase while it
      // moves.
      const [place, size, phase] = [random() - 0.5, random(), random() * 6.28];
      const long = (4 + size * 26) * (0.5 + depth);
      // Scatter grows towards the viewer, from 13 points either side to about 55 with a spread of
      // 26. The sine sways the glint by up to 5 points, and half its length comes off to centre
      // it.
      const left = x + place * spread * (1 + depth * 3.2) + Math.sin(drift * 6.28 + phase) * 5 - long / 2;
      // Brightest under the light and weaker to the sides. It twinkles twice in a turn, as 12.57
      // is two full circles, so a drift of 1 ends practically where 0 began.
      const strength = (0.85 - Math.abs(place)) * (0.55 + 0.45 * Math.sin(drift * 12.57 + phase));
      return `<rect x="${left}" y="${y + depth * height}" width="${long}" height="${0.8 + depth * 2.4}" rx="1.5" fill="${colour}" opacity="${Math.max(0.04, strength).toFixed(2)}"/>`;
    }),
  );
  return area(0, y, width, height, ...colours) + glints.join('');
}

/** A street of houses with some windows lit. */
export function town(seed: number, width: number, ground: number, size: number, wall: string, lit: string) {
  const random = seeded(seed);
  let drawing = '';
  // Begins half a house to the left so that the row looks cut off by the frame. The step is taken
  // at the end of the body, by the width of the house just drawn, so `size` must be above zero for
  // the loop to end.
  for (let x = -size / 2; x < width; ) {
    const wide = size * (0.7 + random() * 0.7);
    const high = size * (0.9 + random() * 1.5);
    const top = ground - high;
    // About six houses in ten get a pointed roof. The others stay flat.
    const gable =
      random() < 0.6 ? `M${x} ${top}l${wide / 2} ${-size * 0.45} ${wide / 2} ${size * 0.45}Z` : '';
    // Half a point wider than the step to the next house, so that neighbours overlap and no sky
    // shows through the joint.
    drawing += shape(`M${x} ${top}h${wide + 0.5}v${high}h${-wide - 0.5}Z${gable}`, wall);
    for (let row = top + size * 0.16; row < ground - size * 0.3; row += size * 0.34) {
      // The limits keep windows inside the wall: even in the narrowest house, 0.7 of `size`, the
      // last one ends before the right edge.
      for (let column = x + wide * 0.16; column < x + wide * 0.8; column += size * 0.27) {
        // A number is taken for dark windows too, which are simply not drawn. Changing the window
        // spacing therefore changes the houses that follow as well.
        if (random() < 0.42) drawing += area(column, row, size * 0.11, size * 0.17, lit);
      }
    }
    x += wide;
  }
  return drawing;
}

export function spruces(seed: number, width: number, ground: number, size: number, colour: string) {
  const random = seeded(seed);
  let path = '';
  // The step is 0.28 to 0.73 of `size`, often less than a tree is wide, so the trees close up into
  // a wood. It is drawn after the height and foot of the tree, and `size` must be above zero here
  // too.
  for (let x = -size / 3; x < width + size; x += size * (0.28 + random() * 0.45)) {
    const high = size * (0.8 + random() * 0.9);
    const y = ground + random() * size * 0.12;
    // Down the right side in three tiers and up the left, from the tip and back. The foot is 0.56
    // of the height wide, 0.28 on either side of the trunk line.
    path += `M${x} ${y - high}l${high * 0.13} ${high * 0.34}h${-high * 0.05}l${high * 0.12} ${high * 0.32}h${-high * 0.05}l${high * 0.13} ${high * 0.36}h${-high * 0.56}l${high * 0.13} ${-high * 0.36}h${-high * 0.05}l${high * 0.12} ${-high * 0.32}h${-high * 0.05}Z`;
  }
  // One path for the whole wood. Trees that overlap run the same way round, so no holes appear
  // between them.
  return shape(path, colour);
}

export function snow(seed: number, width: number, height: number, times: number, drift = 0) {
  const random = seeded(seed);
  return repeat(times, () => {
    // 0 is far away and 1 is close by. Near flakes are larger and clearer, and those from the
    // middle on fall twice as fast.
    const near = random();
    const [x, start, sway] = [random() * width, random(), random() * 6.28];
    // Falls one or two whole rounds per turn of `drift`, so at 1 a flake is back where it was at
    // 0. It wraps 6 points outside the frame, more than the largest radius of 2.8, so the jump
    // isn't seen. With a height of 240, a start of 0.5, `near` 0.8 and a drift of 0.5, the sum 1.5
    // wraps to 0.5 and `y` is 120. `drift` should not be negative, as the remainder would be too.
    const y = ((start + drift * (1 + Math.round(near))) % 1) * (height + 12) - 6;
    const r = 0.7 + near * 2.1;
    return `<circle cx="${x + Math.sin(drift * 6.28 + sway) * 7}" cy="${y}" r="${r}" fill="white" opacity="${0.35 + near * 0.55}"/>`;
  });
}
