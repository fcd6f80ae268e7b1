export { LikesScreen as default } from '#/features/reactions/likes/LikesScreen';
