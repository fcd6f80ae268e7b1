/*
 * A blue badge with a white tick. The shapes carry their own paint, so a caller's `color` doesn't
 * recolour them.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import { IconCanvas } from './IconCanvas';
import type { IconProps } from './iconProps';

/** The mark of a verified account, always in its own colours. */
export function VerifyIcon(props: IconProps) {
  // Eight arcs of radius 4.1 make the scalloped edge, each starting where the last ended. The tick
  // has to come second, or the badge would cover it.
  return (
    <IconCanvas {...props}>
      <Path
        d="M8.52 3.59A4.1 4.1 0 0 1 15.48 3.59A4.1 4.1 0 0 1 20.41 8.52A4.1 4.1 0 0 1 20.41 15.48A4.1 4.1 0 0 1 15.48 20.41A4.1 4.1 0 0 1 8.52 20.41A4.1 4.1 0 0 1 3.59 15.48A4.1 4.1 0 0 1 3.59 8.52A4.1 4.1 0 0 1 8.52 3.59Z"
        fill={palette.blue400}
      />
      <Path
        d="m8.2 12.3 2.7 2.7 5-5.7"
        stroke={palette.white100}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </IconCanvas>
  );
}
