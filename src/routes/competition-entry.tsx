export { CompetitionEntryScreen as default } from '#/features/competitions/entry/CompetitionEntryScreen';
