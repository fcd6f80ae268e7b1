/*
 * A star that can be open or solid. `color` paints the outline and `fill` the interior, which
 * stays open when `fill` isn't given.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function StarIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} defaultColor={palette.white100}>
      <Path
        d="M12 3.1L14.53 9.22L21.13 9.73L16.09 14.03L17.64 20.47L12 17L6.36 20.47L7.91 14.03L2.87 9.73L9.47 9.22Z"
        fill={props.fill ?? 'none'}
      />
    </OutlineIcon>
  );
}
