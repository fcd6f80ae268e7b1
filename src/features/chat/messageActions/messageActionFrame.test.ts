import { getMessageActionFrame } from './messageActionFrame';

const PHONE = { screenWidth: 390, screenHeight: 844, topInset: 47, bottomInset: 34, showMore: false };
const own = (x: number, y: number, width: number, height: number) => ({
  layout: { x, y, width, height },
  isUser: true,
});
const others = (x: number, y: number, width: number, height: number) => ({
  ...own(x, y, width, height),
  isUser: false,
});

test.each([
  [
    'in the middle',
    own(250, 300, 110, 40),
    { barWidth: 284, barLeft: 90, barTop: 300, bubbleTop: 358, menuLeft: 178, menuTop: 416 },
  ],
  [
    'with more reactions',
    { ...own(250, 300, 110, 40), showMore: true },
    { barWidth: 280, barLeft: 94, barTop: 300, bubbleTop: 394, menuTop: 452 },
  ],
  ["the other one's", others(20, 300, 200, 60), { bubbleLeft: 56, barLeft: 16, menuLeft: 56, menuTop: 436 }],
  ['at the foot', own(250, 700, 110, 40), { barTop: 506, bubbleTop: 564, menuTop: 622 }],
  ['at the head', own(250, 10, 110, 40), { barTop: 115, bubbleTop: 173 }],
  ['too long for the screen', others(56, 100, 280, 600), { barTop: 115, menuTop: 622 }],
  [
    'on a small phone',
    { ...own(10, 300, 100, 40), screenWidth: 300 },
    { barWidth: 268, barLeft: 16, menuLeft: 16 },
  ],
])('a message %s', (_, change, frame) => {
  expect(getMessageActionFrame({ ...PHONE, ...change })).toMatchObject(frame);
});
