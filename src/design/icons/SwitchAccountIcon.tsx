/*
 * A person with part of a second one behind, and a small plus at the left. The second figure is
 * two open arcs, so nothing of it runs through the first.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function SwitchAccountIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="0 0 21 21"
      defaultWidth={21}
      defaultHeight={21}
      defaultColor={palette.white100}
      strokeWidth={1.5}
    >
      <Circle cx={10.5} cy={6.7} r={3.1} />
      <Path d="M4.6 17.6a5.9 5.9 0 0 1 11.8 0M14.8 3.8a3.1 3.1 0 0 1 0 5.8M16.6 12.2a5.9 5.9 0 0 1 3.2 5.4M.9 7.5h3.8M2.8 5.6v3.8" />
    </OutlineIcon>
  );
}
