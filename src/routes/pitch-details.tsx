export { PitchDetailsScreen as default } from '#/features/marketplace/pitchDetails/PitchDetailsScreen';
