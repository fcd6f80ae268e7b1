/*
 * Draws an arrow pointing down into a tray. The shaft ends at y 15, exactly at the tip of the head
 * (10.5 + 4.5).
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function DownloadIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Path d="M4 15.5V18a2.5 2.5 0 0 0 2.5 2.5h11A2.5 2.5 0 0 0 20 18v-2.5" />
      <Path d="m7.5 10.5 4.5 4.5 4.5-4.5" />
      <Path d="M12 3.5V15" />
    </OutlineIcon>
  );
}
