export const SavedPosts = {
  title: 'Gemte opslag',
  empty: 'Ingen gemte opslag endnu',
  accessibility: { back: 'Gå tilbage', open: 'Åbn {title}' },
};
