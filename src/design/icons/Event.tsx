/*
 * Draws a ticket with a notch in each side and a dashed tear line.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/** An event, as the ticket to it. */
export function Event(props: IconProps) {
  // The three dashes mirror each other around y 12, the middle of the ticket, which spans 6 to 18.
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M3 8.5A2.5 2.5 0 0 1 5.5 6h13A2.5 2.5 0 0 1 21 8.5v1a2.5 2.5 0 0 0 0 5v1a2.5 2.5 0 0 1-2.5 2.5h-13A2.5 2.5 0 0 1 3 15.5v-1a2.5 2.5 0 0 0 0-5v-1ZM14.5 6v1.5M14.5 11.25v1.5M14.5 16.5V18" />
    </OutlineIcon>
  );
}
