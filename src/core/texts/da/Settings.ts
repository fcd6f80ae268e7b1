/**
 * Supplies the Danish settings title and row labels. Other texts send users here by name:
 * subscription setup mentions "Indstillinger" and the profile's deletion message mentions
 * "Kontakt", so renaming either label affects them too.
 */
export const Settings = {
  title: 'Indstillinger',
  items: {
    notificationsSettings: 'Notifikationer',
    subscriptionSettings: 'Abonnement',
    messagesSettings: 'Beskeder',
    earningsAndPayouts: 'Indtjening og udbetalinger',
    appearance: 'Udseende',
    paymentMethods: 'Betalingsmetoder',
    paymentHistory: 'Betalingshistorik',
    privacyPolicy: 'Privatlivspolitik',
    terms: 'Vilkår',
    helpCenter: 'Hjælp',
    contact: 'Kontakt',
  },
  accessibility: { back: 'Gå tilbage' },
};
