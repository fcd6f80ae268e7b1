import type { TextProps } from 'react-native';

/** Text grows with the size that the person has chosen on the phone, up to so many times its own. */
export function limitTextScale(times: number | null): Pick<TextProps, 'maxFontSizeMultiplier'> {
  return { maxFontSizeMultiplier: times };
}
