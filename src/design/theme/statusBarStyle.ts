/** Light signs on a dark screen, dark ones on a light screen. */
export function getStatusBarStyle(isDark: boolean): 'light-content' | 'dark-content' {
  return isDark ? 'light-content' : 'dark-content';
}
