export { FeedScreen as default } from '#/shell/FeedScreen';
