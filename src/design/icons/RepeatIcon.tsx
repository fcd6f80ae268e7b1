/*
 * Two arrows chasing each other, the second being the first turned half round 12 12. Sets no
 * fallback colour.
 */
import { Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function RepeatIcon(props: IconProps) {
  return (
    <OutlineIcon {...props}>
      <Path d="M4 11.5V10a4 4 0 0 1 4-4h11.5M16.5 3l3 3-3 3M20 12.5V14a4 4 0 0 1-4 4H4.5M7.5 21l-3-3 3-3" />
    </OutlineIcon>
  );
}
