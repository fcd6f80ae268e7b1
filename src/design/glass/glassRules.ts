import type { BlurMethod, BlurTint } from 'expo-blur';
import type { RefObject } from 'react';
import type { View } from 'react-native';
import { canBlurLive } from '#/platform/liveBlur';
import { palette, radius } from '../tokens';

/**
 * `floating`: a bar or button over content; `inset`: glass set into a surface; `media`: glass over pictures and
 * video.
 */
export type GlassVariant = 'floating' | 'inset' | 'media';

/** The view whose content shows through the glass: an expo-blur `BlurTargetView`. */
export type BlurTarget = RefObject<View | null>;

export const ANDROID_GLASS_BLUR_METHOD: BlurMethod = 'dimezisBlurViewSdk31Plus';

export const glassBlurIntensity = 18;

// Measures for glass that isn't drawn anywhere yet: the corners of an action bar, and round icon buttons that float over
// cover pictures.
export const glassActionBarRadius = radius.r6;
export const glassFloatingShadow = { elevation: 0 };
export const glassFloatingIconSurfaceStyle = {
  backgroundColor: palette.whiteAlpha10,
  borderColor: palette.whiteAlpha50,
};

/** A faint vertical gradient for round play buttons. */
export const playButtonGlassProps = {
  colors: [palette.whiteAlpha10, palette.whiteAlpha5],
  start: { x: 0, y: 0 },
  end: { x: 0, y: 1 },
} as const;

export function getGlassSurfaceStyle(variant: GlassVariant, isDark: boolean) {
  switch (variant) {
    case 'media':
      return { borderColor: palette.whiteAlpha5, fillColor: palette.blackAlpha24 };
    case 'inset':
      return { borderColor: palette.blackAlpha10, fillColor: palette.white200Alpha5 };
    case 'floating':
      return {
        borderColor: palette.blackAlpha5,
        fillColor: isDark ? palette.blackAlpha24 : palette.white200Alpha5,
      };
  }
}

/** The tab bar's look when it doesn't blur. */
export function getBottomNavStyle(isDark: boolean) {
  const { fillColor, borderColor } = getGlassSurfaceStyle('floating', isDark);
  return { backgroundColor: fillColor, borderColor };
}

export function getGlassIconColors(isDark: boolean) {
  return { primary: isDark ? palette.white100 : palette.black800, secondary: palette.black300 };
}

export function getGlassBlurTint(isDark: boolean, variant: GlassVariant = 'inset'): BlurTint {
  return isDark && variant !== 'media' ? 'dark' : 'extraLight';
}

export function getGlassBlurIntensity(variant: GlassVariant = 'inset'): number {
  return variant === 'floating' ? 16 : glassBlurIntensity;
}

/** Android divides the intensity by this. */
export function getGlassBlurReductionFactor(isDark: boolean, variant: GlassVariant = 'inset'): number {
  if (variant === 'floating') return 2;
  return variant === 'inset' && isDark ? 4 : 1;
}

export function shouldUseGlassBlur(variant: GlassVariant, blurTarget: BlurTarget | undefined): boolean {
  return canBlurLive && variant !== 'inset' && blurTarget !== undefined;
}
