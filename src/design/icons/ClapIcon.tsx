/*
 * Draws clapping hands as one path, in one of two paints: the lines alone while `fill` is "none",
 * otherwise a filled shape. Size and paint are settled here and passed to IconCanvas, which lays
 * out the box.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import { IconCanvas } from './IconCanvas';
import type { IconProps } from './iconProps';

/** `fill` is the clapped state's colour and wins over `color`; "none" is not clapped. */
export function ClapIcon({ size, width = 16, height = 16, color, fill, ...rest }: IconProps) {
  // `||` lets an empty `color` fall back too, while `??` below keeps a size of 0. `size` beats
  // both measures: size 20 with width 16 gives 20 by 20. Without `fill`, the shape is filled with
  // `ink`.
  const ink = color || palette.whiteAlpha50;
  return (
    <IconCanvas
      {...rest}
      viewBox="0 0 18 18"
      width={size ?? width}
      height={size ?? height}
      paint={fill === 'none' ? { stroke: ink } : { fill: fill || ink, fillRule: 'evenodd' }}
    >
      <Path d="M11.37 1.86L13.96 5.17L14.27 3.79A1.23 1.23 0 1 1 16.67 4.32L15.92 7.68A1.04 1.04 0 0 1 16.14 8.38A3.08 3.08 0 0 1 15.12 11.79L13.56 13.01A3.83 3.83 0 0 0 13.49 11.06A1.79 1.79 0 0 0 13.32 10.35L14 7.29A1.98 1.98 0 0 0 11.24 5.05L9.74 3.13A1.04 1.04 0 0 1 11.37 1.86ZM10.85 5.29A1.98 1.98 0 0 0 10.18 6.26L8.56 4.19A1.79 1.79 0 0 0 6.85 3.53A1.04 1.04 0 0 1 8.49 2.26L10.85 5.29ZM10.56 7.97L7.97 4.66A1.04 1.04 0 0 0 6.34 5.93L8.91 9.22A3.08 3.08 0 0 0 8.48 9.4L5.09 5.06A1.04 1.04 0 0 0 3.46 6.34L6.8 10.62L6.45 10.89L2.96 6.44A1.04 1.04 0 0 0 1.33 7.71L4.85 12.21A3.08 3.08 0 0 0 4.57 12.59L2.01 9.31A1.04 1.04 0 0 0 .38 10.59L4.93 16.41A1.04 1.04 0 0 0 5.4 16.75A3.08 3.08 0 0 0 9.07 16.66L11.72 14.59A3.08 3.08 0 0 0 12.74 11.18A1.04 1.04 0 0 0 12.52 10.48L13.27 7.12A1.23 1.23 0 1 0 10.87 6.59L10.56 7.97Z" />
    </IconCanvas>
  );
}
