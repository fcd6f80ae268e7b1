/*
 * Draws a closed padlock; the shackle's legs end at y 10.5, the top edge of the body, so the two
 * move together.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function LockIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100} strokeWidth={2}>
      <Rect x={4.5} y={10.5} width={15} height={10.5} rx={3} />
      <Path d="M8 10.5V7a4 4 0 0 1 8 0v3.5" />
    </OutlineIcon>
  );
}
