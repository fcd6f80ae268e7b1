/** A browser keeps the field that has the focus in sight by itself. */
export const useKeyboardCover = (): number => 0;
