/**
 * Wording for pledging an amount, from loading the pledge through the choice of a contribution to
 * success or failure. The notice promises that nobody is charged, so it holds just as long as
 * submitting takes no payment. Failing to load, not finding the pledge, a missing amount and a
 * failed submission have separate messages, because the user can do something different about
 * them.
 */
export const PledgeContribution = {
  title: 'Pledge',
  back: 'Go back',
  chooseContribution: 'Choose your contribution',
  currency: 'dkk',
  otherAmount: 'Other amount',
  loading: 'Loading pledge…',
  loadError: 'Unable to load this pledge.',
  notFound: 'Pledge not found',
  notice:
    'No payment will be made. Your pledge is used to show interest only. You will not be charged, this simply helps artists, labels, and promoters understand fan demand and how much fans would be willing to pay if the event became reality.',
  submit: 'Pledge',
  enterAmountError: 'Please enter an amount',
  submitError: 'Unable to submit your pledge. Please try again.',
  successTitle: 'Pledge submitted',
  successMessage: 'Your interest has been registered successfully!',
  close: 'Close',
} as const;
