export { DirectMessageScreen as default } from '#/features/chat/thread/DirectMessageScreen';
