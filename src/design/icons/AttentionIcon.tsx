/*
 * Draws a red disc by default. The exclamation mark runs the opposite way round from the disc,
 * which cuts it out as a hole.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function AttentionIcon(props: IconProps) {
  return (
    <SolidIcon {...props} defaultColor={palette.red200}>
      <Path d="M12 1a11 11 0 1 0 0 22 11 11 0 0 0 0-22ZM11 6a1 1 0 0 1 2 0v8a1 1 0 0 1-2 0V6Zm2.25 11.25a1.25 1.25 0 1 1-2.5 0 1.25 1.25 0 0 1 2.5 0Z" />
    </SolidIcon>
  );
}
