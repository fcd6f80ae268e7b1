import { checkFilledText, checkText } from '../checks';
import { findContent, listContent, mayOpen } from '../content/access';
import { changedContent, newContent, requireOwnContent } from '../content/changes';
import { deleteContent } from '../content/deletion';
import { feedItemsFor } from '../feed/items';
import type { RequestContext } from '../graphql/context';
import type { MutationResolvers, QueryResolvers } from '../graphql/resolvers.generated';
import { addressOf } from '../media/addresses';
import { ownFileKey, ownMedium } from '../media/ownFiles';
import { streamOf } from '../media/playing';
import { notifyFollowers } from '../notifications/publishing';
import { profilesOf, requireActingArtist } from '../profiles/ownership';
import { playWindow } from './playWindow';
import type { Video } from './records';

const MAX_TITLE = 200;
const MAX_DESCRIPTION = 5000;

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
  createVideo(_, { input }, context) {
    const { id: profileId } = requireActingArtist(context, input.profileId);
    const video = context.database.videos.add({
      ...newContent(profileId, input),
      mediaId: ownMedium(context, input.mediaId, 'VIDEO').id,
      title: checkTitle(input.title),
      description: checkDescription(input.description),
      cover: input.coverImageKey ? ownFileKey(context, input.coverImageKey) : null,
    });
    notifyFollowers(context, 'video', video);
    return { success: true, message: 'The video is out.', data: videoAnswer(context, video) };
  },
  updateVideo(_, { videoId, input }, context) {
    const video = requireOwnContent(context, context.database.videos, videoId, input.profileId);
    const { title, description, coverImageKey } = input;
    const changes: Partial<Video> = changedContent(video, input);
    if (title !== undefined) changes.title = checkTitle(title ?? '');
    if (description !== undefined) changes.description = checkDescription(description);
    if (coverImageKey !== undefined) {
      changes.cover = coverImageKey ? ownFileKey(context, coverImageKey, [video.cover]) : null;
    }
    Object.assign(video, changes);
    return { success: true, message: 'The video is changed.', data: videoAnswer(context, video) };
  },
  deleteVideo: (_, { videoId, profileId }, context) =>
    deleteContent(context, context.database.videos, videoId, profileId),
} satisfies MutationResolvers;

const checkTitle = (title: string) => checkFilledText('a title', title, MAX_TITLE);
const checkDescription = (text: string | null | undefined) =>
  checkText('a description', text ?? '', MAX_DESCRIPTION);

export function videoAnswer(context: RequestContext, { cover, ...video }: Video) {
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
