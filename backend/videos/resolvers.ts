import { findContent, listContent, mayOpen } from '../content/access';
import { deleteContent } from '../content/deletion';
import { feedItemsFor } from '../feed/items';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { streamOf } from '../media/playing';
import { profilesOf } from '../profiles/ownership';
import { playWindow } from './playWindow';
import type { Video } from './records';

export const videoQueries = {
  getVideosByArtist: (_, { profileId }, context) =>
    listContent(context, context.database.videos, profileId).map((video) => videoAnswer(context, video)),
  getVideoById(_, { videoId }, context) {
    const video = findContent(context, context.database.videos, videoId);
    return video && videoAnswer(context, video);
  },
  getPlayVideoLists(_, { profileId, videoId }, context) {
    const { database, viewer } = context;
    const current = findContent(context, database.videos, videoId);
    if (!current) return { success: false, message: 'There is no such video.' };
    const tell = feedItemsFor(context, profilesOf(database, viewer));
    const items = playWindow(context, profileId, current).map(({ video, position }) => ({
      ...tell.video(video),
      __typename: 'PlayVideoItem' as const,
      position,
    }));
    return { success: true, data: { items } };
  },
} satisfies QueryResolvers;

export const videoMutations = {
  deleteVideo: (_, { videoId, profileId }, context) =>
    deleteContent(context, context.database.videos, videoId, profileId),
} satisfies MutationResolvers;

function videoAnswer(context: RequestContext, { cover, ...video }: Video) {
  const stream = mayOpen(context, video) ? streamOf(context, video.mediaId) : null;
  return {
    ...video,
    userId: context.database.profiles.get(video.profileId)?.userId ?? '',
    coverImageKey: cover,
    coverImageUrl: addressOf(cover, context.origin),
    videoUrl: stream?.url,
    videoUrlExpiresIn: stream?.expiresIn,
  };
}
