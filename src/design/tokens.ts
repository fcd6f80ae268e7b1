/*
 * Holds the design values that styles are built from: raw colours, distances, corner radii,
 * strokes, type sizes and shadows. Most tables are plain constants marked `as const`, so a key is
 * checked when the code is compiled and its value keeps its exact type. Text styles are put
 * together from three of the tables: a variant names a face, a size and a line height, and
 * `textStyle` looks up each of them. Shadows come from one function in the same way, so that all
 * of them have the same five fields.
 */
import type { TextStyle, ViewStyle } from 'react-native';

/** The raw colours. Screens take them through the theme; a name that reads like an alpha step needn't have it. */
export const palette = {
  transparent: 'transparent',

  black100: '#D0D0D0',
  black200: '#B8B8B8',
  black300: '#A1A1A1',
  black400: '#898989',
  black500: '#717171',
  black600: '#5A5A5A',
  black700: 'rgba(48, 48, 52, 1)',
  black800: 'rgba(34, 34, 36, 1)',
  black900: 'rgba(27, 27, 29, 1)',

  black50: 'rgba(27, 27, 29, 0.5)',
  blackAlpha5: 'rgba(27, 27, 29, 0.05)',
  blackAlpha10: 'rgba(27, 27, 29, 0.1)',
  blackAlpha24: 'rgba(0, 0, 0, 0.24)',
  blackAlpha30: 'rgba(0, 0, 0, 0.30)',
  blackAlpha50: 'rgba(27, 27, 29, 0.5)',
  blackAlpha65: 'rgba(27, 27, 29, 0.65)',
  blackAlpha85: 'rgba(0, 0, 0, 0.85)',

  gray100: '#E5E5EA',
  gray200: '#F2F2F7',
  gray500: '#86868D',

  white100: '#FFFFFF',
  white150: '#FEFFEF',
  white200: '#F9FAFB',
  white300: '#F6F6F6',
  white400: '#F3F3F3',

  white50: 'rgba(255, 255, 255, 0.50)',
  whiteAlpha5: 'rgba(255, 255, 255, 0.05)',
  whiteAlpha10: 'rgba(255, 255, 255, 0.10)',
  whiteAlpha22: 'rgba(255, 255, 255, 0.22)',
  whiteAlpha30: 'rgba(255, 255, 255, 0.30)',
  whiteAlpha50: 'rgba(255, 255, 255, 0.50)',
  whiteAlpha82: 'rgba(255, 255, 255, 0.82)',
  white200Alpha5: 'rgba(249, 250, 251, 0.05)',

  orange100: '#FFE8D2',
  orange200: '#FFD2AE',
  orange300: '#FFBC89',
  orange400: '#FFAB66',
  orange500: '#FF9C46',
  orange600: '#F5892C',
  orange700: '#D96F12',
  orange800: '#B95C0D',
  orange900: '#8F470B',
  orangeAlpha10: 'rgba(255, 156, 70, 0.10)',
  orangeAlpha30: 'rgba(255, 156, 70, 0.30)',

  warmGlassAlpha38: 'rgba(97, 54, 45, 0.18)',

  badgeRed: '#FC1515',
  badgeRedLight: '#FFEFEF',
  badgeBlueLight: '#EEF1FD',
  badgeGreenLight: '#EAFBF1',
  badgeYellowLight: '#FFF9E8',
  badgePurple: '#AF15FC',
  badgePurpleLight: '#FBEFFF',
  badgeOrangeLight: '#FFE8D2',

  badgeRedDark: 'rgba(244, 74, 74, 0.16)',
  badgeBlueDark: 'rgba(42, 68, 202, 0.16)',
  badgeGreenDark: 'rgba(57, 215, 120, 0.16)',
  badgeYellowDark: 'rgba(255, 184, 0, 0.16)',
  badgePurpleDark: 'rgba(175, 82, 222, 0.16)',
  badgeOrangeDark: 'rgba(255, 156, 70, 0.16)',

  yellow100: '#FFB800',
  yellow200: '#FCC615',

  red100: '#F44A4A',
  red200: '#F04438',
  redAlpha10: 'rgba(244, 74, 74, 0.10)',
  redAlpha30: 'rgba(240, 68, 56, 0.30)',

  pink100: '#FF5078',

  green100: '#39D778',
  green200: '#23B55E',
  green300: '#EFFFF0',
  green400: '#26A330',

  blue100: '#2A44CA',
  blue200: '#EFF6FF',
  blue300: '#155DFC',
  blue400: '#32ADE6',

  purple100: '#AF52DE',
} as const;

/** Named groups, mostly for the default colours of icons. */
export const COLORS = {
  PRIMARY: {
    WHITE: palette.white100,
    BLACK: palette.black900,
    GRAY: palette.black500,
    GRAY_MEDIUM: palette.gray500,
    GRAY_LIGHT: palette.black300,
    ACCENT_REGULAR: palette.orange500,
  },
  SECONDARY: {
    BLACK: palette.black900,
    RED: palette.red100,
    PINK: palette.pink100,
    YELLOW: palette.yellow100,
    GREEN: palette.green100,
    BLUE: palette.blue100,
    PURPLE: palette.purple100,
    BLUE_LIGHT: palette.blue400,
    GRAY_LIGHT: palette.black300,
    GREEN_LIGHT: palette.green300,
  },
} as const;

/**
 * The number in a name is a rank and no multiplier: `s5` is 20 and `s6` is 24, but `s7` jumps to
 * 32. A name with `_5` lies somewhere between its neighbours, not always half-way: `s1_5` is 5,
 * between 4 and 8. `s0` is 2, so use `none` for no distance at all.
 */
export const spacing = {
  none: 0,
  s0: 2,
  s1: 4,
  s1_5: 5,
  s2: 8,
  s2_5: 10,
  s3: 12,
  s3_5: 14,
  s4: 16,
  s5: 20,
  s5_5: 22,
  s6: 24,
  s7: 32,
  s8: 40,
  s9: 48,
  s10: 56,
} as const;

/**
 * Ranks again, not sizes: `r4` is 8. `full` is far larger than half of any usual view, and the
 * platform cuts a radius down to what fits, so the ends become round whatever the height.
 */
export const radius = {
  none: 0,
  r1: 2,
  r2: 4,
  r3: 6,
  r4: 8,
  r5: 10,
  r6: 12,
  r7: 16,
  full: 9999,
} as const;

/** The upper corners of sheets. */
export const SHEET_RADIUS = 20;

/** Border widths. */
export const stroke = { s0: 0, s1: 0.5, s2: 1, s3: 1.5, s4: 2, s5: 2.5, s6: 3 } as const;

/** Of whatever a finger is on. */
export const PRESSED_OPACITY = 0.7;

/** Of a form's field, with one line in it. */
export const FIELD_HEIGHT = 57;

/** The names under which the root layout loads the faces. */
export const fontFamily = {
  regular: 'Poppins_Regular',
  medium: 'Poppins_Medium',
  semiBold: 'Poppins_SemiBold',
  bold: 'Poppins_Bold',
  extraBold: 'Poppins_ExtraBold',
  black: 'Poppins_Black',
} as const;

/**
 * In density-independent units, before the system's text scaling. The names don't run parallel to
 * those of `lineHeight`: `xl` is 18 here and 30 there.
 */
export const fontSize = { xs: 11, sm: 12, md: 14, lg: 16, xl: 18, xxl: 20, xxxl: 24, display: 34 } as const;

/**
 * Strings, as `TextStyle` takes them. The variants below don't use these: there the weight lies in
 * the face that `fontFamily` names.
 */
export const fontWeight = {
  regular: '400',
  medium: '500',
  semiBold: '600',
  bold: '700',
  black: '900',
} as const;

/**
 * Whole heights of a line, not factors of the font size. With a size of the same name, `sm`, `md`
 * and `lg` give one and a half times the size, such as 21 for 14.
 */
export const lineHeight = { compact: 14, xs: 17, sm: 18, md: 21, lg: 24, xl: 30, display: 44 } as const;

/**
 * `TextStyle` leaves these fields optional. `Required` lets whoever reads a variant calculate with
 * its size or line height without a check for undefined.
 */
type TextVariantStyle = Required<Pick<TextStyle, 'fontFamily' | 'fontSize' | 'lineHeight'>>;

/**
 * Takes names, not numbers, so a variant can't bring in a size that the tables lack.
 */
function textStyle(
  face: keyof typeof fontFamily,
  size: keyof typeof fontSize,
  line: keyof typeof lineHeight,
): TextVariantStyle {
  // For `h3`, 'semiBold', 'xxl' and 'xl' become Poppins_SemiBold, 20 and 30.
  return { fontFamily: fontFamily[face], fontSize: fontSize[size], lineHeight: lineHeight[line] };
}

/**
 * Some variants have equal values but separate entries: `h5`, `pSemiBold` and `button` are all 16
 * in a line of 24, and a change to one leaves the others alone. The bold twin of a variant needn't
 * have its line height: `p2` has 18, `p2SemiBold` 14, so going from one to the other moves what
 * lies below.
 */
export const textVariants = {
  h1: textStyle('black', 'display', 'display'),
  h2: textStyle('semiBold', 'xxxl', 'xl'),
  h3: textStyle('semiBold', 'xxl', 'xl'),
  h4: textStyle('bold', 'xl', 'md'),
  h5: textStyle('semiBold', 'lg', 'lg'),
  p: textStyle('regular', 'md', 'lg'),
  pSemiBold: textStyle('semiBold', 'lg', 'lg'),
  p2: textStyle('regular', 'sm', 'sm'),
  p2SemiBold: textStyle('semiBold', 'sm', 'compact'),
  button: textStyle('semiBold', 'lg', 'lg'),
  infoText: textStyle('regular', 'sm', 'sm'),
  captionSemiBold: textStyle('semiBold', 'xs', 'xs'),
  link: textStyle('medium', 'xs', 'xs'),
};

/**
 * Follows the keys above: a variant that is added there is allowed here at once, and one that is
 * removed fails to compile wherever it is named.
 */
export type TextVariant = keyof typeof textVariants;

/**
 * With all five fields present, a shadow that comes later in a style array fully replaces an
 * earlier one.
 */
type Shadow = Required<
  Pick<ViewStyle, 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius' | 'elevation'>
>;

// Opacity and radius are 0: only the elevation is drawn.
function shadow(elevation: number, offset: number, shadowColor: string = palette.black900): Shadow {
  // The offset would show only with an opacity above 0. On Android the elevation also decides
  // which sibling is drawn over another, so a larger shadow can lift a view above its neighbours.
  return {
    shadowColor,
    shadowOffset: { width: 0, height: offset },
    shadowOpacity: 0,
    shadowRadius: 0,
    elevation,
  };
}

/**
 * `none` sets the elevation to 0 and so takes away a shadow from an earlier style.
 * `highlightedTab` is the only one that isn't in the default `black900`.
 */
export const shadows = {
  none: shadow(0, 0),
  sm: shadow(2, 1),
  md: shadow(4, 2),
  lg: shadow(8, 4),
  xl: shadow(12, 8),
  mediaCard: shadow(8, 4),
  highlightedTab: shadow(5, 4, palette.white100),
};
