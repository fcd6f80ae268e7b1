/** A parameter given twice arrives as a list; the first one counts. */
export function getRouteParam(value: string | string[] | undefined): string | undefined {
  return Array.isArray(value) ? value[0] : value;
}

/** Values of the parameter `source`: where a list of people was opened. */
export const NAV_SOURCE = { USER_SHEET: 'user-sheet' } as const;

/** Parameters of a step of the onboarding that somebody opens again later: with any `mode` it leads to no next step. */
export const FROM_SETTINGS = { mode: 'settings' } as const;
