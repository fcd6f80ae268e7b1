import type { BubbleFrame } from '../bubbles/Bubble';

export const QUICK_REACTIONS = ['❤️', '😂', '😭', '😮', '😡', '👍'];
export const MORE_REACTIONS = ['🔥', '🎉', '😍', '🙏', '👏', '😢'];

const REACTION_BAR_GAP = 10;
const MENU_GAP = 18;
const MENU_WIDTH = 196;
/** Room for its rows. */
const MENU_HEIGHT = 188;
/** The least distance to the sides and to the bottom of the screen. */
const SCREEN_GUTTER = 16;
/** Below the phone's own bar, where the thread has its header. */
const HEADER_HEIGHT = 68;
export const AVATAR_SIZE = 32;
export const AVATAR_GAP = 8;

/** Places in the window, in points. */
export interface MessageActionFrame {
  bubbleLeft: number;
  bubbleTop: number;
  barWidth: number;
  barLeft: number;
  barTop: number;
  menuLeft: number;
  menuTop: number;
  /** That the bar offers. */
  reactions: string[];
}

interface Surroundings {
  layout: BubbleFrame;
  isUser: boolean;
  showMore: boolean;
  screenWidth: number;
  screenHeight: number;
  topInset: number;
  bottomInset: number;
}

/** Where the reactions stand above a message, and the menu below it: all of them on the screen. */
export function getMessageActionFrame({
  layout: { x, y, width, height },
  isUser,
  showMore,
  screenWidth,
  screenHeight,
  topInset,
  bottomInset,
}: Surroundings): MessageActionFrame {
  const bubbleLeft = isUser ? x : Math.max(x, SCREEN_GUTTER + AVATAR_SIZE + AVATAR_GAP);
  const barWidth = Math.min(screenWidth - 2 * SCREEN_GUTTER, showMore ? 280 : 284);
  const barHeight = showMore ? 84 : 48;
  const topLimit = topInset + HEADER_HEIGHT;
  const bottomLimit = screenHeight - Math.max(bottomInset, SCREEN_GUTTER);

  // The bar takes the message's place, and the message moves down.
  const belowBar = barHeight + REACTION_BAR_GAP + height + MENU_GAP;
  const lowestBarTop = bottomLimit - MENU_HEIGHT - belowBar;
  const barTop = Math.max(topLimit, Math.min(y, lowestBarTop));
  return {
    bubbleLeft,
    bubbleTop: barTop + barHeight + REACTION_BAR_GAP,
    barWidth,
    barLeft: clamp(
      bubbleLeft + width / 2 - barWidth / 2,
      SCREEN_GUTTER,
      screenWidth - barWidth - SCREEN_GUTTER,
    ),
    barTop,
    menuLeft: clamp(bubbleLeft, SCREEN_GUTTER, screenWidth - MENU_WIDTH - SCREEN_GUTTER),
    // A long message would push it off the screen: there it lies over the message's end.
    menuTop: Math.min(barTop + belowBar, bottomLimit - MENU_HEIGHT),
    reactions: showMore ? [...QUICK_REACTIONS, ...MORE_REACTIONS] : QUICK_REACTIONS,
  };
}

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);
