import type { Comment } from '../comments/records';
import type { Database } from '../database';
import type { LikeContentType } from '../graphql/resolvers.generated';
import type { Profile } from '../profiles/records';
import type { News } from './notify';

interface Target {
  contentId: string;
  type: LikeContentType;
}

/** Whom to tell, and what: `notify(context, ...newsOfLike(database, content, liker))`. */
type ToldTo = [profileId: string, news: News];

export function newsOfLike(database: Database, content: Target, by: Profile): ToldTo {
  const { makerId, name, data } = whatIsKnownOf(database, content);
  const { contentId } = content;
  return [makerId, { by, does: `liked your ${name}`, type: 'like', contentId, data, isOnce: true }];
}

/** Of a comment to whoever made what it is about, of an answer to whoever wrote the comment. */
export function newsOfComment(database: Database, comment: Comment, by: Profile): ToldTo {
  const { makerId, name, data } = whatIsKnownOf(database, comment);
  const { contentId, text: quote } = comment;
  const told = { by, contentId, data: { ...data, quote, commentId: comment.id } };
  if (comment.repliesTo === null) {
    return [makerId, { ...told, does: `commented on your ${name}`, type: 'comment' }];
  }
  const answered = database.comments.get(comment.repliesTo);
  return [answered?.profileId ?? '', { ...told, does: 'replied to your comment', type: 'reply' }];
}

function whatIsKnownOf(database: Database, { contentId, type }: Target) {
  const entry = type === 'ENTRY' ? database.competitionEntries.get(contentId) : null;
  const content = findContent(database, type, entry?.competitionId ?? contentId);
  return {
    makerId: entry?.profileId ?? content?.profileId ?? '',
    name: entry ? 'competition entry' : type.toLowerCase(),
    data: {
      contentId,
      contentKind: type.toLowerCase(),
      // A song is found among its artist's only.
      contentProfileId: content?.profileId,
      competitionId: entry?.competitionId,
      detail: content?.title,
    },
  };
}

function findContent(
  { posts, songs, albums, videos, events, competitions }: Database,
  type: LikeContentType,
  id: string,
): { profileId: string; title?: string } | null {
  const tables = {
    POST: posts,
    SONG: songs,
    ALBUM: albums,
    VIDEO: videos,
    EVENT: events,
    COMPETITION: competitions,
    ENTRY: competitions,
  };
  if (type === 'SONG') {
    for (const { profileId, tracks } of albums) {
      const track = tracks.find((one) => one.id === id);
      if (track) return { profileId, title: track.title };
    }
  }
  return tables[type].get(id);
}
