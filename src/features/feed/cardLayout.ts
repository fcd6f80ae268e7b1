import { useWindowDimensions } from 'react-native';
import { spacing } from '#/design/tokens';

const COVER_SIZE = 278;
const COVER_MARGIN = 36;
const TALLEST_CARD = 760;

/** Of a phone 390 wide, the cards fill the space between the header and the tab bar. */
const HEIGHT_PER_WIDTH = 660 / 358;

export function getFeedCardLayout(windowWidth: number) {
  const cardWidth = windowWidth - 2 * spacing.s4;
  return {
    cardWidth,
    cardHeight: Math.round(Math.min(cardWidth * HEIGHT_PER_WIDTH, TALLEST_CARD)),
    /** Of the square artwork on song and album cards. */
    coverSize: Math.round(Math.min(COVER_SIZE, windowWidth - 2 * COVER_MARGIN)),
  };
}

export function useFeedCardLayout() {
  return getFeedCardLayout(useWindowDimensions().width);
}
