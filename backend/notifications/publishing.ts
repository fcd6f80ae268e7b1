import type { Content } from '../content/records';
import type { RequestContext } from '../graphql/context';
import { notify } from './notify';

const KINDS = {
  post: { does: 'shared a new post', idKey: 'postId' },
  song: { does: 'released a new song', idKey: 'songId' },
  album: { does: 'released a new album', idKey: 'albumId' },
  video: { does: 'shared a new video', idKey: 'videoId' },
  event: { does: 'announced a new event', idKey: 'eventId' },
  competition: { does: 'started a new competition', idKey: 'competitionId' },
};

/** Tells an artist's followers what has just come out. */
export function notifyFollowers(
  context: RequestContext,
  kind: keyof typeof KINDS,
  { id, profileId, isExclusive, isPublished, title }: Content & { title?: string },
): void {
  const { follows, profiles } = context.database;
  const by = profiles.get(profileId);
  if (!by || !isPublished) return;
  const { does, idKey } = KINDS[kind];
  for (const { followerId } of follows.filter(({ artistId }) => artistId === profileId)) {
    notify(context, followerId, {
      by,
      does: title ? `${does} ${title}` : does,
      type: kind,
      contentId: id,
      data: { [idKey]: id, [`${kind}Title`]: title, isExclusive: isExclusive || null },
      // Who follows with several profiles is one person.
      isOnce: true,
    });
  }
}
