export const PledgeDetail = {
  title: 'Pledge',
};
