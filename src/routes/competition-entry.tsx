export { CompetitionEntryDetailScreen as default } from '#/features/competitions/entry/CompetitionEntryDetailScreen';
