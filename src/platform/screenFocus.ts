/** On a phone, where one stands is the screen reader's own business. */
export function useScreenFocus(_isInFront: boolean): void {}
