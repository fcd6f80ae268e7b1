/** For lists and forms: who scrolls by hand puts the keyboard away. */
export const dismissKeyboardOnDrag = { keyboardDismissMode: 'on-drag' } as const;
