/**
 * Holds the English title for creating a pledge, typed as a literal.
 */
export const CreatePledge = {
  title: 'Create pledge',
} as const;
