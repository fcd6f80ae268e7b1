import { getEventDateDisplay } from '#/core/dates/eventDates';
import { artistPicture } from '#/core/images/artistPicture';
import type { ExploreEvent, NearbyEvent } from './records';

export function mapNearbyEventToExploreEvent(event: NearbyEvent): ExploreEvent {
  const { day, month } = getEventDateDisplay(event.date);
  return {
    id: event.id,
    title: event.title,
    artist: event.artistName ?? '',
    location: event.address ?? '',
    month,
    day,
    image: artistPicture(event.coverImage),
  };
}
