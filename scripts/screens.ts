import type { Visit } from '../e2e/app';

export interface Screen extends Visit {
  /** For a screen that shows something else first. */
  waitMs?: number;
}

/** Who opens which screen, in what state. A route that isn't named here is opened by a fan. */
export const SCREENS: Record<string, Screen> = {
  start: { path: '/', waitMs: 2500 },
  'sign-up': { path: '/sign-up' },
  'sign-up-brand': { path: '/sign-up?userType=brand' },
  'verify-email': { path: '/verify-email?email=nora@example.com' },
  'finish-sign-up': { path: '/finish-sign-up' },
};
