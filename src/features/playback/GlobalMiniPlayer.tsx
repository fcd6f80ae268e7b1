/** The bar with the current song, above whatever screen is open. */
export function GlobalMiniPlayer() {
  return null;
}
