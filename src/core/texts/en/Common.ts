/**
 * Collects short English texts not tied to one feature. The logout key reads "Sign out".
 */
export const Common = {
  continue: 'Continue',
  cancel: 'Cancel',
  maybeLater: 'Maybe later',
  logout: 'Sign out',
  save: 'Save',
  changesSaved: 'Changes saved',
  pageNotFound: 'Page not found',
  itemGone: 'This is no longer here.',
} as const;
