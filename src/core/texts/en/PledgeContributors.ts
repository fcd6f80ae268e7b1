export const PledgeContributors = {
  title: 'Contributors',
} as const;
