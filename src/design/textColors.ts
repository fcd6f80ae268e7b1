import { palette } from './tokens';

/** For screens that colour text from the palette. In light mode both are the same dark grey. */
export function getThemedTextColors(isDark: boolean): { primary: string; secondary: string } {
  return { primary: getPrimaryTextColor(isDark), secondary: getSecondaryTextColor(isDark) };
}

export function getPrimaryTextColor(isDark: boolean): string {
  return isDark ? palette.white100 : palette.black800;
}

export function getSecondaryTextColor(isDark: boolean): string {
  return isDark ? palette.black200 : palette.black800;
}
