import type { ProductAnalytics } from './productAnalytics';

const ignore = () => {};

/** Only the phone app reports how it's used. */
export const productAnalytics: ProductAnalytics = {
  init: () => console.warn('Usage is reported by the phone app only.'),
  track: ignore,
  identify: ignore,
  reset: ignore,
  setOptOut: ignore,
};
