/**
 * Wording for the list of settings, with the entries gathered under "items". A namespace such as
 * "Settings.items" makes the short names usable as keys, so renaming one changes the keys that
 * callers may pass.
 */
export const Settings = {
  title: 'Settings',
  items: {
    notificationsSettings: 'Notifications settings',
    subscriptionSettings: 'Subscription settings',
    messagesSettings: 'Messages settings',
    earningsAndPayouts: 'Earnings and payouts',
    appearance: 'Appearance',
    paymentMethods: 'Payment methods',
    paymentHistory: 'Payment history',
    privacyPolicy: 'Privacy policy',
    terms: 'Terms',
    helpCenter: 'Help center',
    contact: 'Contact',
  },
  accessibility: { back: 'Go back' },
} as const;
