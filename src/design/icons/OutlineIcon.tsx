import { type DrawingProps, IconCanvas } from './IconCanvas';

interface OutlineIconProps extends DrawingProps {
  /** Used where the caller gives no colour, or an empty one. */
  defaultColor?: string;
  strokeWidth?: number;
}

/** An icon drawn with one pen: round ends, round corners, open inside. */
export function OutlineIcon({ color, defaultColor, strokeWidth = 1.8, ...canvas }: OutlineIconProps) {
  return (
    <IconCanvas
      {...canvas}
      paint={{
        stroke: color || defaultColor,
        strokeWidth,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      }}
    />
  );
}
