export const PledgeContributors = {
  title: 'Bidragydere',
};
