/*
 * Draws the `apple` entry of the shared brand table as a solid icon.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';
import { SOCIAL_BRAND_ICONS } from './socialBrandIcons';

export function AppleIcon(props: IconProps) {
  // Box and paths come from the same entry, so they stay in scale.
  const { viewBox, paths } = SOCIAL_BRAND_ICONS.apple;
  return (
    <SolidIcon {...props} viewBox={viewBox} defaultColor={palette.white100}>
      {paths.map(({ d }) => (
        <Path key={d} d={d} />
      ))}
    </SolidIcon>
  );
}
