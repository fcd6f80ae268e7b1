/**
 * Wording for setting a monthly subscription price, both during set-up and later in the settings,
 * which have a title and description of their own. The limits come from the caller: a minimum of
 * 20 and a maximum of 500 read "min. 20dkk / max. 500dkk". The currency is part of the texts here,
 * so a price in another one needs new texts.
 */
export const SubscriptionSetup = {
  title: 'Subscription set up',
  settingsTitle: 'Subscription settings',
  back: 'Go back',
  heading: 'Set your subscription price',
  description:
    'Choose how much fans will pay to subscribe to your exclusive content. You can change your pricing anytime in Settings.',
  settingsDescription: 'Choose how much fans will pay to subscribe to your exclusive content.',
  amount: 'Amount',
  amountRequired: 'Please enter an amount',
  saveFailed: 'Unable to save subscription price',
  perMonth: 'dkk / month',
  limits: 'min. {minimum}dkk / max. {maximum}dkk',
  next: 'Next',
} as const;
