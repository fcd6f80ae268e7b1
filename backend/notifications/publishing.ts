import type { Content } from '../content/records';
import type { RequestContext } from '../graphql/context';
import type { Profile } from '../profiles/records';
import { type News, notifyAll } from './notify';

const KINDS = {
  post: { does: 'shared a new post', idKey: 'postId' },
  song: { does: 'released a new song', idKey: 'songId' },
  album: { does: 'released a new album', idKey: 'albumId' },
  video: { does: 'shared a new video', idKey: 'videoId' },
  event: { does: 'announced a new event', idKey: 'eventId' },
  competition: { does: 'started a new competition', idKey: 'competitionId' },
};

type Kind = keyof typeof KINDS;
type Published = Content & { title?: string };

/** Tells an artist's followers what has just come out. */
export function notifyFollowers(context: RequestContext, kind: Kind, content: Published): void {
  const { follows, profiles } = context.database;
  const artist = profiles.get(content.profileId);
  if (!artist || !content.isPublished) return;
  const followers = follows.filter(({ artistId }) => artistId === artist.id);
  notifyAll(
    context,
    followers.map(({ followerId }) => followerId),
    newsOfContent(kind, content, artist),
  );
}

export function newsOfContent(kind: Kind, { id, isExclusive, title }: Published, by: Profile): News {
  const { does, idKey } = KINDS[kind];
  return {
    by,
    does: title ? `${does} ${title}` : does,
    type: kind,
    contentId: id,
    data: {
      [idKey]: id,
      [`${kind}Title`]: title,
      isExclusive,
      competitionAction: kind === 'competition' ? 'started' : undefined,
    },
    // Who follows with several profiles is one person.
    isOnce: true,
  };
}
