/** What a concert looks like from the crowd: beams, haze, hands. All parts take the frame's width and height. */

/** The same "random" numbers every time, so that a picture drawn anew is the same picture. */
export function seeded(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state * 16807) % 2147483647;
    return state / 2147483647;
  };
}

interface Beam {
  /** Where the lamp hangs, and where the middle of its light falls. */
  from: [number, number];
  to: [number, number];
  width: number;
  colour: string;
  strength?: number;
}

export function beams(list: Beam[]): string {
  return list
    .map(({ from: [x, y], to: [tx, ty], width, colour, strength = 0.55 }, index) => {
      const id = `beam${index}${Math.round(x)}${Math.round(tx)}`;
      return `
        <linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x}" y1="${y}" x2="${tx}" y2="${ty}">
          <stop stop-color="white" stop-opacity="${strength}"/>
          <stop offset=".12" stop-color="${colour}" stop-opacity="${strength * 0.8}"/>
          <stop offset="1" stop-color="${colour}" stop-opacity="0"/>
        </linearGradient>
        <path d="M${x - 3} ${y}L${tx - width / 2} ${ty}H${tx + width / 2}L${x + 3} ${y}Z" fill="url(#${id})" style="mix-blend-mode:screen;filter:blur(${width / 40}px)"/>
        <circle cx="${x}" cy="${y}" r="${width / 22}" fill="white" style="filter:blur(${width / 60}px)"/>`;
    })
    .join('');
}

export function glow(x: number, y: number, r: number, colour: string, opacity = 1): string {
  const id = `glow${Math.round(x)}x${Math.round(y)}x${Math.round(r)}`;
  return `
    <radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${opacity}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>
    <circle cx="${x}" cy="${y}" r="${r}" fill="url(#${id})" style="mix-blend-mode:screen"/>`;
}

/** A row of heads, some with their arms up. `size` is a head's width. */
export function crowd(
  seed: number,
  width: number,
  y: number,
  size: number,
  colour: string,
  armsUp = 0.35,
): string {
  const random = seeded(seed);
  let shapes = '';
  for (let x = -size; x < width + size; x += size * (1.15 + random() * 0.5)) {
    const top = y + (random() - 0.5) * size * 0.9;
    const s = size * (0.9 + random() * 0.25);
    shapes += `<ellipse cx="${x}" cy="${top}" rx="${s * 0.46}" ry="${s * 0.58}"/>`;
    shapes += `<path d="M${x - s * 1.1} ${top + s * 3}c0-${s * 1.5} ${s * 0.3}-${s * 2.1} ${s * 0.85}-${s * 2.25}v-${s * 0.4}h${s * 0.5}v${s * 0.4}c${s * 0.55} ${s * 0.15} ${s * 0.85} ${s * 0.75} ${s * 0.85} ${s * 2.25}Z"/>`;
    if (random() < armsUp) {
      const side = random() < 0.5 ? -1 : 1;
      const reach = s * (1.6 + random() * 1.3);
      const hand: [number, number] = [x + side * s * (0.7 + random() * 0.5), top - reach];
      shapes += `<path d="M${x + side * s * 0.7} ${top + s * 1.3}Q${x + side * s * 1.2} ${top - reach * 0.3} ${hand[0]} ${hand[1]}" fill="none" stroke="${colour}" stroke-width="${s * 0.36}" stroke-linecap="round"/>`;
      shapes += `<g transform="translate(${hand[0]} ${hand[1]}) rotate(${side * 10 - 5}) scale(${s / 40})" stroke="${colour}" stroke-width="6" stroke-linecap="round"><path d="M-8 4-10-14M-2 2-3-19M4 2 5-17M9 5 13-10M-8 6-17-2"/><circle r="10" cy="4" stroke="none"/></g>`;
    }
  }
  // The nearer, the further out of focus.
  return `<g fill="${colour}" style="filter:blur(${size / 34}px)">${shapes}<rect x="0" y="${y + size * 2}" width="${width}" height="2000"/></g>`;
}

/** Dust in the light, out of focus. */
export function dust(seed: number, width: number, height: number, count: number, colour: string): string {
  const random = seeded(seed);
  return Array.from({ length: count }, () => {
    const r = 1 + random() ** 3 * 16;
    return `<circle cx="${random() * width}" cy="${random() * height}" r="${r}" fill="${colour}" opacity="${0.05 + random() * 0.16}" style="mix-blend-mode:screen;filter:blur(${r / 9}px)"/>`;
  }).join('');
}

/** Film grain keeps wide dark gradients from showing bands. */
export function grain(width: number, height: number, opacity = 0.09): string {
  return `
    <filter id="grain"><feTurbulence type="fractalNoise" baseFrequency=".9" numOctaves="2" seed="4"/><feColorMatrix values="0 0 0 0 .5  0 0 0 0 .5  0 0 0 0 .5  1.4 0 0 0 -.35"/></filter>
    <rect width="${width}" height="${height}" filter="url(#grain)" opacity="${opacity}" style="mix-blend-mode:overlay"/>`;
}
