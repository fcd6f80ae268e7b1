/*
 * Draws a disc with a cross cut out of it. The cross runs clockwise and the disc counterclockwise,
 * so it stays a hole under either fill rule.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function CrossCircle(props: IconProps) {
  return (
    <SolidIcon {...props} defaultColor={palette.white100}>
      <Path d="M12 2A10 10 0 1 0 14.9 2.43A10 10 0 0 0 12 2ZM16.11 9.31L13.41 12L16.11 14.69A1 1 0 1 1 14.69 16.11L12 13.41L9.31 16.11A1 1 0 0 1 7.89 14.69L10.59 12L7.89 9.31A1 1 0 1 1 9.31 7.89L12 10.59L14.69 7.89A1 1 0 1 1 16.11 9.31Z" />
    </SolidIcon>
  );
}
