export { FollowersScreen as default } from '#/features/artistProfile/screens/FollowersScreen';
