/*
 * Draws a box that looks like glass, from back to front: a live blur with a tint over it or else a
 * plain fill, then the sheen's gradients, then the children. The rules in `glassRules` choose
 * between blur and fill and supply the colours by variant and theme. The decorative layers are
 * positioned absolutely and let touches through, while the content stays in the layout and so
 * gives the surface its size.
 */
import { BlurView } from 'expo-blur';
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { palette, radius, stroke } from '../tokens';
import {
  ANDROID_GLASS_BLUR_METHOD,
  type BlurTarget,
  type GlassVariant,
  getGlassBlurIntensity,
  getGlassBlurReductionFactor,
  getGlassBlurTint,
  getGlassSurfaceStyle,
  shouldUseGlassBlur,
} from './glassRules';

interface GlassSurfaceProps extends ViewProps {
  /**
   * The default `inset` stays filled even with a `blurTarget`, because `shouldUseGlassBlur` rules
   * that variant out.
   */
  variant?: GlassVariant;
  /** A pill or circle when absent. */
  borderRadius?: number;
  /** Without one, the surface is filled. */
  blurTarget?: BlurTarget;
  /** A new key builds the blur anew, for new content behind it. */
  blurContentKey?: string;
  disableBlur?: boolean;
  /**
   * For the box round the children; `style` goes to the outer surface. Round the corners through
   * `borderRadius` rather than `style`, since the inner layers read only that prop.
   */
  contentStyle?: StyleProp<ViewStyle>;
}

export function GlassSurface({
  variant = 'inset',
  borderRadius = radius.full,
  blurTarget,
  blurContentKey = 'default',
  disableBlur = false,
  style,
  contentStyle,
  children,
  ...rest
}: GlassSurfaceProps) {
  const { isDark } = useTheme();
  const { borderColor, fillColor } = getGlassSurfaceStyle(variant, isDark);
  // For example, `floating` with a target blurs where the platform can; without a target it shows
  // `fillColor`.
  const isBlurred = !disableBlur && shouldUseGlassBlur(variant, blurTarget);
  const innerTint = variant === 'inset' && !isDark ? palette.whiteAlpha10 : palette.blackAlpha10;
  // The native layers keep the look they were made with, so a new look makes new ones.
  const look = `${isDark ? 'dark' : 'light'}-${variant}`;

  // The tint lies one unit in, so its corner radius is one smaller: 12 gives 11, and 0 stays 0
  // instead of going negative.
  return (
    <View
      {...rest}
      style={[
        styles.surface,
        { borderRadius, borderColor, backgroundColor: isBlurred ? palette.transparent : fillColor },
        style,
      ]}
    >
      {isBlurred && (
        <>
          <BlurView
            key={`${look}-${blurContentKey}`}
            blurTarget={blurTarget}
            blurMethod={ANDROID_GLASS_BLUR_METHOD}
            blurReductionFactor={getGlassBlurReductionFactor(isDark, variant)}
            intensity={getGlassBlurIntensity(variant)}
            tint={getGlassBlurTint(isDark, variant)}
            style={[styles.insideBorder, { borderRadius }]}
          />
          <View
            style={[
              styles.insideBorder,
              { borderRadius: Math.max(borderRadius - 1, 0), backgroundColor: innerTint },
            ]}
          />
        </>
      )}
      <GlassSheen key={look} borderRadius={borderRadius} innerTint={innerTint} />
      <View style={[styles.content, contentStyle]}>{children}</View>
    </View>
  );
}

/** Body, border shine and lens highlight: the three gradients that make a fill or a blur look like glass. */
function GlassSheen({ borderRadius, innerTint }: { borderRadius: number; innerTint: string }) {
  // Each gradient is transparent near its middle, so its shades gather towards opposite corners.
  // Only the third changes with the look, through `innerTint`.
  return (
    <>
      <LinearGradient
        colors={[palette.whiteAlpha10, palette.transparent, palette.blackAlpha30]}
        locations={[0, 0.48, 1]}
        start={{ x: 0.08, y: 0 }}
        end={{ x: 0.92, y: 1 }}
        style={[styles.insideBorder, { borderRadius, opacity: 0.28 }]}
      />
      <LinearGradient
        colors={[palette.whiteAlpha50, palette.transparent, palette.whiteAlpha50]}
        locations={[0, 0.56, 1]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.layer, { borderRadius, opacity: 0.42 }]}
      />
      <LinearGradient
        colors={[innerTint, palette.transparent, palette.blackAlpha10]}
        locations={[0, 0.54, 1]}
        start={{ x: 0.08, y: 0 }}
        end={{ x: 0.92, y: 1 }}
        style={[styles.insideBorder, { borderRadius, opacity: 0.18 }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  surface: { borderWidth: stroke.s2, overflow: 'hidden' },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  insideBorder: { position: 'absolute', inset: 1, pointerEvents: 'none' },
  content: { alignSelf: 'stretch' },
});
