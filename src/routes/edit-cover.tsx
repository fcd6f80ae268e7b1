export { EditCoverScreen as default } from '#/features/creation/videos/cover/EditCoverScreen';
