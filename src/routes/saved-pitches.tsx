export { SavedPitchesScreen as default } from '#/features/marketplace/screens/SavedPitchesScreen';
