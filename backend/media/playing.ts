import type { RequestContext } from '../graphql/context';

/** Where a song or a video can be played, and for how many seconds. Nowhere while its file is missing. */
export function streamOf({ database, objects, origin }: RequestContext, mediaId: string) {
  const medium = database.media.get(mediaId);
  return medium?.isConfirmed ? objects.signedAddress(origin, medium.key) : null;
}
