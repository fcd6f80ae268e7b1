/**
 * Holds the English chats title, a single text without placeholders.
 */
export const Chats = {
  title: 'Chats',
} as const;
