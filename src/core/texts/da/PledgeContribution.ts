export const PledgeContribution = {
  title: 'Bidrag',
};
