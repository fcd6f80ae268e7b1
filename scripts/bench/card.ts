/** Finds the feed's cards: each has a button that leads to its author. */
export const CARD = '[aria-label$="profile"]';
