export { FollowArtistScreen as default } from '#/features/accounts/onboarding/followArtist/FollowArtistScreen';
