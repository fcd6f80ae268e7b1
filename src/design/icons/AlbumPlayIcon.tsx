import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/** The play sign on an album's picture: its line softens the corners. */
export function AlbumPlayIcon({ color = palette.black900, fill, ...rest }: IconProps) {
  const paint = fill || color;
  return (
    <OutlineIcon
      {...rest}
      viewBox="0 0 13 15"
      defaultWidth={13}
      defaultHeight={15}
      color={paint}
      strokeWidth={1.27402}
    >
      <Path d="M1.2 1.3 11.7 7.5 1.2 13.7z" fill={paint} />
    </OutlineIcon>
  );
}
