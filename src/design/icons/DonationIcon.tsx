/*
 * Draws an open hand below a coin. The group sets square caps and mitred joins for its shapes,
 * which inherit them unless they set their own; a shape moved out of the group would lose them.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function DonationIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <G strokeLinecap="butt" strokeLinejoin="miter">
        <Circle cx={16.5} cy={6.6} r={4} />
        <Rect x={2.45} y={11.7} width={4} height={9.05} />
        <Path d="M6.45 12.9h3.3c.8 0 1.5.2 2.2.7l1.9 1.3h2.1a1.75 1.75 0 0 1 0 3.5h-4.4" />
        <Path d="M17 15.9l3.1-1.7a1.6 1.6 0 0 1 1.6 2.7l-5.5 3.4a4 4 0 0 1-3.3.4l-6.450-2" />
      </G>
    </OutlineIcon>
  );
}
