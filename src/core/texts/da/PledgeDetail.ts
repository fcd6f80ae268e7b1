/**
 * Supplies Danish texts for viewing one pledge. The pledged text is a fragment, "af {goal} nået",
 * that reads on from an amount placed before it, and averageWillingness ends in a colon because a
 * value follows.
 */
export const PledgeDetail = {
  title: 'Pledge',
  back: 'Tilbage',
  actions: 'Muligheder for pledge',
  pledged: 'af {goal} nået',
  contributed: 'Har bidraget',
  averageWillingness: 'Vil i snit betale:',
  pledgeAction: 'Vis interesse',
  updatePledgeAction: 'Opdater dit bidrag',
  loading: 'Henter pledge…',
  loadError: 'Dette pledge kunne ikke indlæses.',
  notFound: 'Pledge ikke fundet',
  contributeError: 'Dit bidrag kunne ikke sendes. Prøv igen.',
};
