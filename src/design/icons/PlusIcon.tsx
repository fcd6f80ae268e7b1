/*
 * A plus coloured by `iconColor`; a plain `color` is overridden. At the default size the pen of 4
 * shows as 4 × 12 / 32 = 1.5.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

export function PlusIcon({ iconColor = palette.white100, ...rest }: IconProps) {
  return (
    <OutlineIcon
      {...rest}
      viewBox="0 0 32 32"
      defaultWidth={12}
      defaultHeight={12}
      color={iconColor}
      strokeWidth={4}
    >
      <Path d="M16 5v22M5 16h22" />
    </OutlineIcon>
  );
}
