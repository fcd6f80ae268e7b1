/**
 * Danish texts of the Activity namespace, so far just a title.
 */
export const Activity = {
  title: 'Aktivitet',
};
