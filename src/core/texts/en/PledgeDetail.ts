export const PledgeDetail = {
  title: 'Pledge',
} as const;
