/*
 * Serves the event screen as a route, wrapped once by editable.
 */
import { EventDetailScreen } from '#/features/events/screens/EventDetailScreen';
import { editable } from '#/shell/editable';

export default editable(EventDetailScreen);
