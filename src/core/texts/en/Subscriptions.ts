/**
 * Wording for a user's subscriptions. The button labels cover both subscribing and following, in
 * the state before and after. The screen reader label for managing needs a username parameter to
 * say whose subscription it is.
 */
export const Subscriptions = {
  title: 'Subscriptions',
  search: { placeholder: 'Search' },
  actions: {
    manage: 'Manage',
    subscribe: 'Subscribe',
    subscribed: 'Subscribed',
    follow: 'Follow',
    following: 'Following',
  },
  accessibility: { back: 'Go back', manage: 'Manage subscription for {username}' },
  empty: "You don't have any active subscriptions yet.",
  error: 'Unable to load subscriptions.',
} as const;
