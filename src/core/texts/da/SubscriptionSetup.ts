/**
 * Supplies Danish texts for pricing a subscription, during setup and later in settings. Only
 * description adds that the price can be changed under settings; settingsDescription omits that
 * sentence. The limits come in through {minimum} and {maximum}, so new limits need no new
 * translation.
 */
export const SubscriptionSetup = {
  title: 'Opsæt abonnement',
  settingsTitle: 'Abonnement',
  back: 'Gå tilbage',
  heading: 'Vælg prisen på dit abonnement',
  description:
    'Bestem, hvad fans skal betale for at abonnere på dit eksklusive indhold. Du kan altid ændre prisen under Indstillinger.',
  settingsDescription: 'Bestem, hvad fans skal betale for at abonnere på dit eksklusive indhold.',
  amount: 'Beløb',
  amountRequired: 'Indtast et beløb',
  saveFailed: 'Prisen på dit abonnement kunne ikke gemmes',
  perMonth: 'dkk / måned',
  limits: 'min. {minimum}dkk / maks. {maximum}dkk',
  next: 'Næste',
};
