/*
 * A gear with a round hole, in outline. Sets no fallback colour, so the stroke is whatever `color`
 * the caller passes.
 */
import { Circle, Path } from 'react-native-svg';
import type { IconProps } from './iconProps';
import { OutlineIcon } from './OutlineIcon';

/**
 * The contour goes once around 12 12, switching between two radii: 9.4 at the tips of the eight
 * teeth and 7.2 in the valleys. A new tooth shape has to be repeated at every turn.
 */
export function SettingsIcon(props: IconProps) {
  return (
    <OutlineIcon {...props} strokeWidth={1.625}>
      <Path d="M10.38 4.98L10.61 2.7A9.4 9.4 0 0 1 13.39 2.7L13.62 4.98A7.2 7.2 0 0 1 15.82 5.89L17.59 4.44A9.4 9.4 0 0 1 19.56 6.41L18.11 8.18A7.2 7.2 0 0 1 19.02 10.38L21.3 10.61A9.4 9.4 0 0 1 21.3 13.39L19.02 13.62A7.2 7.2 0 0 1 18.11 15.82L19.56 17.59A9.4 9.4 0 0 1 17.59 19.56L15.82 18.11A7.2 7.2 0 0 1 13.62 19.02L13.39 21.3A9.4 9.4 0 0 1 10.61 21.3L10.38 19.02A7.2 7.2 0 0 1 8.18 18.11L6.41 19.56A9.4 9.4 0 0 1 4.44 17.59L5.89 15.82A7.2 7.2 0 0 1 4.98 13.62L2.7 13.39A9.4 9.4 0 0 1 2.7 10.61L4.98 10.38A7.2 7.2 0 0 1 5.89 8.18L4.44 6.41A9.4 9.4 0 0 1 6.41 4.44L8.18 5.89A7.2 7.2 0 0 1 10.38 4.98Z" />
      <Circle cx={12} cy={12} r={3} />
    </OutlineIcon>
  );
}
