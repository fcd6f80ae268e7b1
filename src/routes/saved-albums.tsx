export { SavedAlbumsScreen as default } from '#/features/ownProfile/library/screens/SavedAlbumsScreen';
