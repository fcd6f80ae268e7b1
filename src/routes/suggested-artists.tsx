export { SuggestedArtists as default } from '#/features/pledges/screens/SuggestedArtists';
