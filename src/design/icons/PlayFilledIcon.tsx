/*
 * A disc with a play triangle cut out of it. Both contours must stay in one path, since
 * SolidIcon's even-odd rule makes the inner one a hole.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function PlayFilledIcon(props: IconProps) {
  return (
    <SolidIcon {...props} defaultColor={palette.white100}>
      <Path d="M12 2A10 10 0 1 0 14.9 2.43A10 10 0 0 0 12 2ZM15.96 11.4L10.36 8A.7 .7 0 0 0 9.3 8.6V15.4A.7 .7 0 0 0 10.36 16L15.96 12.6A.7 .7 0 0 0 15.96 11.4Z" />
    </SolidIcon>
  );
}
