export { SavedVideosScreen as default } from '#/features/ownProfile/library/screens/SavedVideosScreen';
