/*
 * A solid pin, split in two, with a slash through the split.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

/**
 * The pin's cut edges lie on y = x ± 2.6 and the slash's on y = x ± 1.3, which keeps a gap on both
 * sides. The slash can't widen past that without touching the pin.
 */
export function UnpinIcon(props: IconProps) {
  return (
    <SolidIcon {...props} defaultColor={palette.black900}>
      <Path d="M16.48 12.85A5.71 5.71 0 0 1 16.8 14.2L9.8 7.2A5.71 5.71 0 0 1 11.14 7.52L15.4 3.98L15.11 3.7A1.12 1.12 0 0 1 16.7 2.11L21.89 7.3A1.12 1.12 0 0 1 20.31 8.89L20.02 8.6L16.48 12.85ZM5.22 9.21A1.22 1.22 0 0 1 5.72 8.32L15.68 18.28A1.22 1.22 0 0 1 13.82 18.41L10.35 14.95L6.46 18.84L4.51 19.49L5.16 17.54L9.06 13.65L5.59 10.19A1.22 1.22 0 0 1 5.22 9.21Z" />
      <Path d="M3.5 2.2 21.8 20.5a.92.92 0 0 1-1.3 1.3L2.2 3.5A.92.92 0 0 1 3.5 2.2Z" />
    </SolidIcon>
  );
}
