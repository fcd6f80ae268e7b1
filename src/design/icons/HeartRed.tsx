import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

/** The liked state of `HeartIcon`: as large as that one with its line. */
export function HeartRed({ fill = palette.red100, ...rest }: IconProps) {
  return (
    <SolidIcon {...rest} color={fill}>
      <Path d="M11.3 21.22L3.5 13.62A6.03 6.03 0 0 1 12 5.09A6.02 6.02 0 0 1 20.51 13.61L12.7 21.22A1 1 0 0 1 11.3 21.22Z" />
    </SolidIcon>
  );
}
