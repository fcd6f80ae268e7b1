export { PitchApplicationsScreen as default } from '#/features/marketplace/applications/PitchApplicationsScreen';
