export { CompetitionDetailScreen as default } from '#/features/competitions/details/CompetitionDetailScreen';
