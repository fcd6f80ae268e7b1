/*
 * Draws a microphone in outline. The cradle's lowest point is y 18 (11.5 + 6.5), which is where
 * the stem begins.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function MicrophoneIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.black300} strokeWidth={1.5}>
      <Rect x={9} y={2.5} width={6} height={12} rx={3} />
      <Path d="M5.5 11.5a6.5 6.5 0 0 0 13 0M12 18v3.5M8.5 21.5h7" />
    </OutlineIcon>
  );
}
