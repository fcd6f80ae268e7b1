/*
 * Draws a disc with an "i" cut out: its bar and dot run against the disc's direction, so they
 * remain holes.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function InfoIcon(props: IconProps) {
  return (
    <SolidIcon {...props} defaultColor={palette.white100}>
      <Path d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20ZM11 11a1 1 0 0 1 2 0v5.5a1 1 0 0 1-2 0V11ZM13.25 7.6a1.25 1.25 0 1 1-2.5 0 1.25 1.25 0 0 1 2.5 0Z" />
    </SolidIcon>
  );
}
