export { SavedSongsScreen as default } from '#/features/ownProfile/library/screens/SavedSongsScreen';
