/*
 * Assigns palette colours to roles, once for dark and once for light, and builds the larger set
 * for sub-pages on top of them. Nothing here follows the current theme: the caller passes or
 * applies `isDark` and has to pick again when it changes.
 */
import { palette } from '../tokens';

/**
 * Both sets have this type, so a new role doesn't compile until it has a colour in each.
 */
interface ThemeColors {
  text: string;
  textSecondary: string;
  background: string;
  backgroundAlt: string;
  /**
   * The same colour as `backgroundAlt` in both sets, so a card on that ground needs something else
   * to set it apart.
   */
  card: string;
  inputBg: string;
  inputBorder: string;
  inputActiveBg: string;
  inputText: string;
  pill: string;
  pillSelected: string;
  pillText: string;
  placeholder: string;
  backBtnBg: string;
  backBtnBorder: string;
  backBtnIcon: string;
  /**
   * In the dark set this is lighter than `background`. In the light set the two are equal, and
   * only `dropdownBorder` marks the edge.
   */
  dropdownBg: string;
  dropdownBorder: string;
  /** Vertical fades over the edges of scrolling content, drawn from the first colour to the second. */
  gradientTop: readonly [string, string];
  /**
   * The reverse of `gradientTop`: the solid colour, equal to `background`, comes second and so
   * lies at the lower edge. Swapped, the fade would end in a hard line there.
   */
  gradientBottom: readonly [string, string];
}

/** A second, smaller set beside the theme's colours; pick `dark` or `light` by `isDark`. */
export const themeColors: { readonly dark: Readonly<ThemeColors>; readonly light: Readonly<ThemeColors> } = {
  dark: {
    text: palette.white100,
    textSecondary: palette.whiteAlpha50,
    background: palette.black900,
    backgroundAlt: palette.black800,
    card: palette.black800,
    inputBg: palette.black700,
    inputBorder: palette.black600,
    inputActiveBg: palette.black600,
    inputText: palette.white100,
    pill: palette.black700,
    pillSelected: palette.orange500,
    pillText: palette.white100,
    placeholder: palette.whiteAlpha50,
    backBtnBg: palette.whiteAlpha10,
    backBtnBorder: palette.blackAlpha5,
    backBtnIcon: palette.black400,
    dropdownBg: palette.black800,
    dropdownBorder: palette.black600,
    gradientTop: [palette.black900, palette.blackAlpha5],
    gradientBottom: [palette.blackAlpha5, palette.black900],
  },
  light: {
    text: palette.black800,
    textSecondary: palette.black400,
    background: palette.white100,
    backgroundAlt: palette.white200,
    card: palette.white200,
    inputBg: palette.white400,
    inputBorder: palette.blackAlpha10,
    inputActiveBg: palette.white100,
    inputText: palette.black800,
    pill: palette.white400,
    pillSelected: palette.black900,
    pillText: palette.black800,
    placeholder: palette.black400,
    backBtnBg: palette.white400,
    backBtnBorder: palette.blackAlpha5,
    backBtnIcon: palette.black400,
    dropdownBg: palette.white100,
    dropdownBorder: palette.blackAlpha10,
    gradientTop: [palette.white100, palette.whiteAlpha5],
    gradientBottom: [palette.whiteAlpha5, palette.white100],
  },
};

/** The colours of the sub-pages of onboarding, settings and chat. */
export function getSubpageTheme(isDark: boolean) {
  // The added names stand beside the copied ones and replace none: in the dark set `inputBg` is
  // still `black700` while `inputBackground` is `whiteAlpha10`. Each call makes a new object, so
  // as a dependency of a hook it would count as changed every time.
  return isDark
    ? {
        ...themeColors.dark,
        mutedText: palette.black200,
        headerBackground: palette.black900,
        headerBorderColor: palette.whiteAlpha5,
        inputBackground: palette.whiteAlpha10,
        inputBorderColor: palette.white50,
        avatarPlaceholderBg: palette.black600,
      }
    : {
        ...themeColors.light,
        mutedText: palette.black400,
        headerBackground: palette.white200,
        headerBorderColor: palette.blackAlpha5,
        inputBackground: palette.white400,
        inputBorderColor: palette.blackAlpha5,
        avatarPlaceholderBg: palette.black100,
      };
}

/**
 * Taken from both branches: a name added to just one of them can't be read as a plain string
 * through this type.
 */
export type SubpageTheme = ReturnType<typeof getSubpageTheme>;
