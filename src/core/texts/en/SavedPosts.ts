export const SavedPosts = {
  title: 'Saved posts',
  empty: 'No saved posts yet',
  accessibility: { back: 'Go back', open: 'Open {title}' },
} as const;
