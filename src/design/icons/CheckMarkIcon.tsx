import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/** The bare mark: it spans the width of its box, without a margin. */
export function CheckMarkIcon(props: IconProps) {
  return (
    <OutlineIcon
      {...props}
      viewBox="3 3 11 9"
      defaultWidth={17}
      defaultHeight={17}
      defaultColor={palette.white100}
      strokeWidth={1.8}
    >
      <Path d="m3.9 7.75 3.1 3.35 6.1-7.2" />
    </OutlineIcon>
  );
}
