export { NotificationClickScreen as default } from '#/features/playback/NotificationClickScreen';
