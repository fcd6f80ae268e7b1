/**
 * Holds the Danish title for one's own pledges, matching the profile library label.
 */
export const MyPledges = {
  title: 'Mine pledges',
};
