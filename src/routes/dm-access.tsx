export { DmAccessScreen as default } from '#/features/chat/access/DmAccessScreen';
