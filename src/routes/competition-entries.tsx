export { CompetitionEntriesScreen as default } from '#/features/competitions/entries/CompetitionEntriesScreen';
