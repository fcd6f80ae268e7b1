export { ApplicationDetailsScreen as default } from '#/features/marketplace/applicationDetails/ApplicationDetailsScreen';
