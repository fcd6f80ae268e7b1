import { palette } from '../tokens';

const sharedColors = {
  textInverse: palette.white100,
  primary: palette.orange500,
  primaryLight: palette.orange100,
  primaryDark: palette.orange700,
  onPrimary: palette.white100,
  secondaryLight: palette.black700,
  secondaryDark: palette.black900,
  onSecondary: palette.white100,
  error: palette.red100,
  errorLight: palette.redAlpha10,
  onError: palette.white100,
  warning: palette.orange600,
  warningLight: palette.orange100,
  success: palette.green100,
  successLight: palette.green200,
  inputBorderFocused: palette.orange500,
};

const lightColors = {
  ...sharedColors,
  background: palette.white100,
  backgroundSecondary: palette.white200,
  backgroundTertiary: palette.white300,
  surface: palette.white100,
  surfaceSecondary: palette.white200,
  surfaceDisabled: palette.white400,
  textPrimary: palette.black900,
  textSecondary: palette.black500,
  textTertiary: palette.black400,
  textDisabled: palette.black300,
  secondary: palette.black900,
  border: palette.black300,
  borderLight: palette.white400,
  divider: palette.white300,
  inputBackground: palette.white300,
  inputBorder: palette.black300,
  placeholder: palette.black300,
};

export interface AppTheme {
  colors: Readonly<Record<keyof typeof lightColors, string>>;
}

export const lightTheme: AppTheme = { colors: lightColors };

export const darkTheme: AppTheme = {
  colors: {
    ...sharedColors,
    background: palette.black900,
    backgroundSecondary: palette.black800,
    backgroundTertiary: palette.black700,
    surface: palette.black700,
    surfaceSecondary: palette.black700,
    surfaceDisabled: palette.black600,
    textPrimary: palette.white100,
    textSecondary: palette.black200,
    textTertiary: palette.black300,
    textDisabled: palette.black500,
    secondary: palette.black800,
    border: palette.black600,
    borderLight: palette.black700,
    divider: palette.black700,
    inputBackground: palette.black700,
    inputBorder: palette.black600,
    placeholder: palette.black200,
  },
};
