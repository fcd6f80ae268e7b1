export const PledgeContribution = {
  title: 'Contribute',
} as const;
