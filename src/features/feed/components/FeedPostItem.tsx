import { POST_TYPE } from '#/core/constants/postTypes';
import type { FeedPost } from '#/features/catalogue/feedPosts/records';
import type { FeedCardActions } from '../cardActions';
import { AlbumPostCard } from './AlbumPostCard';
import { CompetitionPostCard } from './CompetitionPostCard';
import { EventPostCard } from './EventPostCard';
import { PhotoPostCard } from './PhotoPostCard';
import { SongPostCard } from './SongPostCard';
import { VideoPostCard } from './VideoPostCard';

/** One post as a card of its kind. */
export function FeedPostItem({ post, actions }: { post: FeedPost; actions: FeedCardActions }) {
  switch (post.postType) {
    case POST_TYPE.POST:
      return <PhotoPostCard post={post} actions={actions} />;
    case POST_TYPE.VIDEO:
      return <VideoPostCard post={post} actions={actions} />;
    case POST_TYPE.SONG:
      return <SongPostCard post={post} actions={actions} />;
    case POST_TYPE.ALBUM:
      return <AlbumPostCard post={post} actions={actions} />;
    case POST_TYPE.EVENT:
      return <EventPostCard post={post} actions={actions} />;
    case POST_TYPE.COMPETITION:
      return <CompetitionPostCard post={post} actions={actions} />;
  }
}
