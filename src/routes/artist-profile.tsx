export {
  ArtistProfileScreen as default,
  ErrorBoundary,
} from '#/features/artistProfile/screens/ArtistProfileScreen';
