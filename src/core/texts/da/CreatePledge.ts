/**
 * Holds the Danish title for creating a pledge; "pledge" stays untranslated.
 */
export const CreatePledge = {
  title: 'Opret pledge',
};
