import { type DrawingProps, IconCanvas } from './IconCanvas';

interface SolidIconProps extends DrawingProps {
  /** Used where the caller gives no colour, or an empty one. */
  defaultColor?: string;
}

/** An icon of filled shapes. A contour inside another one is a hole. */
export function SolidIcon({ color, defaultColor, ...canvas }: SolidIconProps) {
  return <IconCanvas {...canvas} paint={{ fill: color || defaultColor || 'none', fillRule: 'evenodd' }} />;
}
