/*
 * A solid pin drawn on a 1024 grid. The path's numbers fit that viewBox alone, so neither can
 * change without the other; the size is left to the canvas.
 */
import { Path } from 'react-native-svg';
import { palette } from '../tokens';
import type { IconProps } from './iconProps';
import { SolidIcon } from './SolidIcon';

export function PinIcon(props: IconProps) {
  return (
    <SolidIcon {...props} viewBox="0 0 1024 1024" defaultColor={palette.black900}>
      <Path d="M713 90l222 222a48 48 0 0 1-68 68l-12-12l-151 182a244 244 0 0 1-34 231a52 52 0 0 1-80 6l-148-148l-166 166L192 832l28-83l166-166L239 435a52 52 0 0 1 6-80a244 244 0 0 1 231-34l182-151l-12-12a48 48 0 0 1 68-68Z" />
    </SolidIcon>
  );
}
