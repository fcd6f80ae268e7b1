/*
 * Draws a trophy cup with two handles, a stem and a foot. No line width is set here, unlike in
 * `ClockIcon`.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function CompetitionIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path d="M7 3.5h10v6.2a5 5 0 0 1-10 0V3.5ZM7 5.5H4v1.2a4 4 0 0 0 3.4 4M17 5.5h3v1.2a4 4 0 0 1-3.4 4M12 14.7v3M8 20.5h8" />
    </OutlineIcon>
  );
}
