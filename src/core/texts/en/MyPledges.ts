/**
 * The title above a user's own pledges.
 */
export const MyPledges = {
  title: 'My pledges',
} as const;
