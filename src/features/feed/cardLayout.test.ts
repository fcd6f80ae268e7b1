import { getFeedCardLayout } from './cardLayout';

test.each([
  [320, { cardWidth: 288, cardHeight: 531, coverSize: 248 }],
  [390, { cardWidth: 358, cardHeight: 660, coverSize: 278 }],
  [480, { cardWidth: 448, cardHeight: 760, coverSize: 278 }],
])('a window %i wide', (width, layout) => expect(getFeedCardLayout(width)).toEqual(layout));
