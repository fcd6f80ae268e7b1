import { palette } from '../tokens';

/** All colours by what they are for: in the light theme, in the dark one. */
const colors = {
  background: [palette.white100, palette.black900],
  backgroundSecondary: [palette.white200, palette.black800],
  backgroundTertiary: [palette.white300, palette.black700],
  /** The background's own colour, but see-through: where a fade into it begins. */
  backgroundClear: ['rgba(255, 255, 255, 0)', 'rgba(27, 27, 29, 0)'],
  /** Behind groups of settings and lists, which are `raised`. */
  page: [palette.white200, palette.black900],
  raised: [palette.white100, palette.black800],
  surface: [palette.white100, palette.black700],
  surfaceSecondary: [palette.white200, palette.black700],
  surfaceDisabled: [palette.white400, palette.black600],
  /** Round buttons and code boxes, on any ground. */
  control: [palette.white400, palette.whiteAlpha10],
  /** Round buttons with a white icon. */
  darkControl: [palette.black50, palette.white50],
  controlBorder: [palette.blackAlpha5, palette.whiteAlpha50],
  pill: [palette.white400, palette.black700],
  pillSelected: [palette.black900, palette.orange500],
  onPillSelected: [palette.white100, palette.black900],
  tabBar: [palette.whiteAlpha82, palette.blackAlpha65],

  textPrimary: [palette.black900, palette.white100],
  textSecondary: [palette.black500, palette.black200],
  textTertiary: [palette.black400, palette.black300],
  textDisabled: [palette.black300, palette.black500],
  /** Over pictures, video and coloured badges. */
  textInverse: [palette.white100, palette.white100],
  placeholder: [palette.black300, palette.black200],

  primary: [palette.orange500, palette.orange500],
  primaryLight: [palette.orange100, palette.orange100],
  primaryDark: [palette.orange700, palette.orange700],
  onPrimary: [palette.white100, palette.white100],
  secondary: [palette.black900, palette.black800],
  secondaryLight: [palette.black700, palette.black700],
  secondaryDark: [palette.black900, palette.black900],
  onSecondary: [palette.white100, palette.white100],

  error: [palette.red100, palette.red100],
  errorLight: [palette.redAlpha10, palette.redAlpha10],
  onError: [palette.white100, palette.white100],
  /** Behind an icon in the error colour. */
  errorTile: [palette.redAlpha10, palette.white100],
  warning: [palette.orange600, palette.orange600],
  warningLight: [palette.orange100, palette.orange100],
  success: [palette.green100, palette.green100],
  successLight: [palette.green200, palette.green200],

  border: [palette.black300, palette.black600],
  borderLight: [palette.white400, palette.black700],
  divider: [palette.white300, palette.black700],
  /** Thin lines on any ground: below a header, around a field or a menu. */
  line: [palette.blackAlpha10, palette.whiteAlpha10],
  /** Fainter: the edge of a card. */
  outline: [palette.blackAlpha5, palette.whiteAlpha10],
  /** Hardly there: the track of a switch that is off. */
  faint: [palette.blackAlpha5, palette.whiteAlpha5],
  inputBackground: [palette.white300, palette.black700],
  inputBorder: [palette.black300, palette.black600],
  inputBorderFocused: [palette.orange500, palette.orange500],

  // Behind a badge's coloured text. In the dark theme the ground shows through.
  orangeTint: [palette.badgeOrangeLight, palette.badgeOrangeDark],
  redTint: [palette.badgeRedLight, palette.badgeRedDark],
  // Blue text can't be read on the dark theme's blue.
  blueTint: [palette.blue200, palette.blue200],
  greenTint: [palette.badgeGreenLight, palette.badgeGreenDark],
  purpleTint: [palette.badgePurpleLight, palette.badgePurpleDark],
  yellowTint: [palette.badgeYellowLight, palette.badgeYellowDark],
} as const;

export interface AppTheme {
  colors: Readonly<Record<keyof typeof colors, string>>;
}

function themeOf(appearance: 0 | 1): AppTheme {
  const entries = Object.entries(colors).map(([name, pair]) => [name, pair[appearance]]);
  return { colors: Object.fromEntries(entries) as AppTheme['colors'] };
}

export const lightTheme = themeOf(0);
export const darkTheme = themeOf(1);
