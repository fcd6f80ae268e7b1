import type { Size } from '#/design/components/Picture';

export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };
export const DOUBLE_TAPPED: Zoom = { scale: 2.5, x: 0, y: 0 };

const LARGEST_SCALE = 4;

export const isZoomed = ({ scale }: Zoom) => scale > 1.05;

/** How the picture lies after two fingers have moved apart by this factor. */
export function pinch(start: Zoom, factor: number, picture: Size, frame: Size): Zoom {
  const scale = Math.min(Math.max(start.scale * factor, 1), LARGEST_SCALE);
  return keepInFrame({ ...start, scale }, picture, frame);
}

/** How it lies after one finger has moved by so much. */
export function pan(start: Zoom, dx: number, dy: number, picture: Size, frame: Size): Zoom {
  return keepInFrame({ ...start, x: start.x + dx, y: start.y + dy }, picture, frame);
}

/** No edge of the picture comes further in than the frame's: where it is smaller than the frame, it stays in the middle. */
function keepInFrame({ scale, x, y }: Zoom, picture: Size, frame: Size): Zoom {
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height);
  return {
    scale,
    x: clamp(x, (picture.width * fit * scale - frame.width) / 2),
    y: clamp(y, (picture.height * fit * scale - frame.height) / 2),
  };
}

function clamp(value: number, limit: number): number {
  const room = Math.max(limit, 0);
  return Math.min(Math.max(value, -room), room);
}
