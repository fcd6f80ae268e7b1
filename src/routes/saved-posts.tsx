export { SavedPostsScreen as default } from '#/features/ownProfile/library/screens/SavedPostsScreen';
