export const Donation = {
  title: 'Donation',
} as const;
