/*
 * Draws a map pin with its tip at 12,21.5. The ring shares its centre, 12,9.7, with the arc of the
 * pin's head.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function LocationIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={1.7}>
      <Path d="M12 21.5c4-3.5 7.5-7.4 7.5-11.8a7.5 7.5 0 0 0-15 0c0 4.4 3.5 8.3 7.5 11.8Z" />
      <Circle cx={12} cy={9.7} r={2.8} />
    </OutlineIcon>
  );
}
