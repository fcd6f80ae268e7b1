/**
 * Wording for saved ways to pay and to be paid, with headings that keep the default apart from the
 * others. The dialogs share the keys title, message and confirm, so one component can show them by
 * group; addSuccess adds labels for a small summary. Removing the default card has its own
 * message, because another saved method then takes its place, and that text must change if this
 * rule does. The menu label needs a card parameter that describes the card, or a screen reader
 * hears "{card}".
 */
export const SettingsPaymentMethods = {
  title: 'Payment methods',
  loadError: 'Payment methods could not be loaded.',
  retry: 'Try again',
  accessibility: { menu: 'Actions for {card}' },
  sections: {
    default: 'Default payment method',
    other: 'Other payment methods',
    defaultPayout: 'Default payout method',
    otherPayout: 'Other payout methods',
    addNew: 'Add new payment method',
  },
  labels: { expires: 'Expires' },
  add: { card: 'Credit or debit card', applePay: 'Apple pay', payoutMethod: 'Add new payout method' },
  actions: { setDefault: 'Set as default', remove: 'Remove', back: 'Back' },
  modals: {
    removeDefault: {
      title: 'Remove default card?',
      message:
        'Your next saved payment method will automatically become the default. If no other card is available, you’ll need to add a new payment method.',
      confirm: 'Remove',
    },
    setDefault: {
      title: 'Set as default payment method?',
      message: 'Your current default payment method will be replaced for future payments.',
      confirm: 'Set as default',
    },
    removePayment: {
      title: 'Remove payment method?',
      message:
        'Are you sure you want to remove this card? Future payments will no longer be available through this payment method.',
      confirm: 'Remove',
    },
    addSuccess: {
      title: 'Payment method added!',
      message: 'Your payment method has been added successfully.',
      paymentMethod: 'Payment method',
      card: 'Credit or debit card',
      status: 'Status',
      succeeded: 'Succeeded',
      confirm: 'Back to Payment Methods',
    },
  },
} as const;
