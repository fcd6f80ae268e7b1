/**
 * Wording for saved posts. The label that opens one needs a title parameter.
 */
export const SavedPosts = {
  title: 'Saved posts',
  empty: 'No saved posts yet',
  error: 'Unable to load saved posts.',
  accessibility: { back: 'Go back', open: 'Open {title}' },
} as const;
