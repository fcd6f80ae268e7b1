import { isPublic, mayOpen, newestFirst } from '../content/access';
import type { RequestContext } from '../graphql/context';
import type { PlayPosition } from '../graphql/resolvers.generated';
import type { Video } from './records';

/**
 * A video with those before and after it. They lie in a circle: the given profile's videos, newest first, then
 * everybody else's. What the caller may not play is left out, but for the video that was asked for.
 */
export function playWindow(context: RequestContext, profileId: string, current: Video): PlacedVideo[] {
  const { database } = context;
  const circle = database.videos
    .filter((video) => video === current || (isPublic(database, video) && mayOpen(context, video)))
    .sort(
      (a, b) => Number(b.profileId === profileId) - Number(a.profileId === profileId) || newestFirst(a, b),
    );

  const place = circle.indexOf(current);
  const previous = circle.at(place - 1);
  const next = circle[(place + 1) % circle.length];
  const window: PlacedVideo[] = [{ video: current, position: 'current' }];
  // Of two videos, the other one is the next.
  if (previous && circle.length > 2) window.unshift({ video: previous, position: 'previous' });
  if (next && circle.length > 1) window.push({ video: next, position: 'next' });
  return window;
}

interface PlacedVideo {
  video: Video;
  position: PlayPosition;
}
