/**
 * Holds the Danish chats title, which reads the same as the English one.
 */
export const Chats = {
  title: 'Chats',
};
