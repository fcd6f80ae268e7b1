/**
 * Supplies Danish texts for saved posts; the {title} in the open label tells posts apart.
 */
export const SavedPosts = {
  title: 'Gemte opslag',
  empty: 'Ingen gemte opslag endnu',
  error: 'De gemte opslag kunne ikke indlæses.',
  accessibility: { back: 'Gå tilbage', open: 'Åbn {title}' },
};
