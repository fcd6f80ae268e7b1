export const Donation = {
  title: 'Donation',
};
