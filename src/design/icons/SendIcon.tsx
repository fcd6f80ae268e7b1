/*
 * Paints its own disc and plane, so the caller's `color` changes neither. It builds on IconCanvas
 * because OutlineIcon would apply one pen to everything.
 */
import { Circle, G, Path } from 'react-native-svg';
import { palette } from '../tokens';
import { IconCanvas } from './IconCanvas';
import type { IconProps } from './iconProps';

/** The whole send button: a paper plane on its disc. */
export function SendIcon(props: IconProps) {
  // The plane is drawn on a 24 grid. Doubled to 48 and moved by 26 it spans 26 to 74, centred on
  // the disc, and its pen becomes 3.5 wide.
  return (
    <IconCanvas {...props} viewBox="0 0 100 100" defaultWidth={40} defaultHeight={40}>
      <Circle cx={50} cy={50} r={50} fill="#FF914D" />
      <G
        transform="translate(26 26) scale(2)"
        stroke={palette.white100}
        strokeWidth={1.75}
        strokeLinecap="round"
        strokeLinejoin="round"
      >
        <Path d="m22 2-7 20-4-9-9-4z" />
        <Path d="M11 13 22 2" />
      </G>
    </IconCanvas>
  );
}
