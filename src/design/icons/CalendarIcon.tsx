/*
 * Draws a calendar page: a line at 10.2 parts off its head, and two rings cross the top edge at 5.
 */
import { Path, Rect } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CalendarIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Rect x={3.5} y={5} width={17} height={15.5} rx={3.5} />
      <Path d="M3.5 10.2h17M8 3v4M16 3v4" />
    </OutlineIcon>
  );
}
