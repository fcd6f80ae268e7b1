export { EventDetailScreen as default } from '#/features/events/screens/EventDetailScreen';
