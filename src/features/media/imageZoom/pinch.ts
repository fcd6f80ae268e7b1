import type { ViewFrame } from '#/platform/measureView';

export interface Finger {
  pageX: number;
  pageY: number;
}

export interface Pinch {
  /** Between the first two fingers. */
  distance: number;
  /** Their middle. */
  focus: { x: number; y: number };
}

export interface PinchTransform {
  scale: number;
  translateX: number;
  translateY: number;
}

export const UNPINCHED: PinchTransform = { scale: 1, translateX: 0, translateY: 0 };

const LARGEST_SCALE = 4;

/** Null while fewer than two fingers are down. */
export function readPinch([first, second]: readonly Finger[]): Pinch | null {
  if (!first || !second) return null;
  return {
    distance: Math.max(Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY), 1),
    focus: { x: (first.pageX + second.pageX) / 2, y: (first.pageY + second.pageY) / 2 },
  };
}

/** Moves a picture so that what was between the fingers stays there. It scales about the middle of its frame. */
export function getPinchTransform(frame: ViewFrame, start: Pinch, now: Pinch): PinchTransform {
  const scale = Math.min(Math.max(now.distance / start.distance, 1), LARGEST_SCALE);
  const fromMiddle = {
    x: start.focus.x - frame.x - frame.width / 2,
    y: start.focus.y - frame.y - frame.height / 2,
  };
  return {
    scale,
    translateX: now.focus.x - start.focus.x - fromMiddle.x * (scale - 1),
    translateY: now.focus.y - start.focus.y - fromMiddle.y * (scale - 1),
  };
}

/** A picture that is shown whole leaves bands of its frame empty. */
export function isOnPicture(
  { pageX, pageY }: Finger,
  frame: ViewFrame,
  picture: { width: number; height: number },
): boolean {
  const fit = Math.min(frame.width / picture.width, frame.height / picture.height);
  const fromMiddleX = Math.abs(pageX - frame.x - frame.width / 2);
  const fromMiddleY = Math.abs(pageY - frame.y - frame.height / 2);
  return fromMiddleX <= (picture.width * fit) / 2 && fromMiddleY <= (picture.height * fit) / 2;
}
