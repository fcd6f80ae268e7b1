/**
 * Supplies Danish texts for listing, adding and removing payment and payout methods. Removing the
 * default card has its own dialog, because it has a consequence that removing another card lacks:
 * the message says the next saved card becomes the default automatically, or that a new method
 * must be added if there is none. That wording, and the statement in setDefault that future
 * payments use the chosen card, must stay in step with what the app does. The {card} placeholder
 * tells the menus of several cards apart.
 */
export const SettingsPaymentMethods = {
  title: 'Betalingsmetoder',
  loadError: 'Betalingsmetoderne kunne ikke indlæses.',
  retry: 'Prøv igen',
  accessibility: { menu: 'Handlinger for {card}' },
  sections: {
    default: 'Standardkort',
    other: 'Andre betalingsmetoder',
    defaultPayout: 'Din udbetalingsmetode',
    otherPayout: 'Andre udbetalingsmetoder',
    addNew: 'Tilføj ny betalingsmetode',
  },
  labels: { expires: 'Udløber' },
  add: { card: 'Betalingskort', applePay: 'Apple Pay', payoutMethod: 'Tilføj ny udbetalingsmetode' },
  actions: { setDefault: 'Brug som standard', remove: 'Fjern', back: 'Tilbage' },
  modals: {
    removeDefault: {
      title: 'Fjern standardkort?',
      message:
        'Dit næste gemte kort bliver automatisk dit standardkort. Har du ikke andre kort, skal du tilføje en ny betalingsmetode.',
      confirm: 'Fjern',
    },
    setDefault: {
      title: 'Brug som standard?',
      message: 'Fremover betaler du med dette kort i stedet for dit nuværende standardkort.',
      confirm: 'Brug som standard',
    },
    removePayment: {
      title: 'Fjern betalingsmetode?',
      message: 'Er du sikker på, at du vil fjerne kortet? Så kan du ikke længere betale med det.',
      confirm: 'Fjern',
    },
    addSuccess: {
      title: 'Betalingsmetode tilføjet!',
      message: 'Din nye betalingsmetode er klar til brug.',
      paymentMethod: 'Betalingsmetode',
      card: 'Betalingskort',
      status: 'Status',
      succeeded: 'Gennemført',
      confirm: 'Tilbage til betalingsmetoder',
    },
  },
};
