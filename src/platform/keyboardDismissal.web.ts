/** A browser takes any scrolling for somebody's, also what it does by itself to keep the field in sight. */
export const dismissKeyboardOnDrag = {};
