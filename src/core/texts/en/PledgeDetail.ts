/**
 * Wording for one pledge and its progress. {goal} is inserted with String, without grouping or
 * currency: the number 12000 reads "of 12000 pledged", so a caller that wants more passes a
 * formatted string. The action has a second label for changing an earlier pledge.
 */
export const PledgeDetail = {
  title: 'Pledge',
  back: 'Back',
  actions: 'Pledge actions',
  pledged: 'of {goal} pledged',
  contributed: 'Contributed',
  averageWillingness: 'Avg willingness to pay:',
  pledgeAction: 'Pledge',
  updatePledgeAction: 'Update pledge',
  loading: 'Loading pledge…',
  loadError: 'Unable to load this pledge.',
  notFound: 'Pledge not found',
  contributeError: 'Unable to submit your pledge. Please try again.',
} as const;
