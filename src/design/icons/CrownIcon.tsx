/*
 * Draws a filled crown above a base line.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CrownIcon(props: IconProps) {
  // The crown's fill repeats the fallback of `defaultColor`; change both together, or crown and
  // line differ when no colour is given.
  return (
    <OutlineIcon {...props} defaultWidth={20} defaultHeight={20} defaultColor="#E8C547" strokeWidth={1.75}>
      <Path
        d="M3.5 17.5 5 8.5l4.5 4L12 5.5l2.5 7 4.5-4 1.5 9z"
        fill={props.color || '#E8C547'}
        strokeWidth={1.25}
      />
      <Path d="M4 19.5h16" />
    </OutlineIcon>
  );
}
