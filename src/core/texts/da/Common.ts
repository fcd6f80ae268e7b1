/**
 * Collects short Danish texts that name no particular feature, such as button labels and not-found
 * messages.
 */
export const Common = {
  continue: 'Fortsæt',
  cancel: 'Annuller',
  maybeLater: 'Måske senere',
  logout: 'Log ud',
  save: 'Gem',
  changesSaved: 'Ændringer gemt',
  pageNotFound: 'Siden findes ikke',
  itemGone: 'Det her findes ikke længere.',
};
