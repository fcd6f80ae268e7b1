export { FollowedArtistsScreen as default } from '#/features/people/lists/FollowedArtistsScreen';
