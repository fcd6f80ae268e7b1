import { useRouter } from 'expo-router';
import { toLikeContentType } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import {
  type FeedAlbumPost,
  type FeedAuthor,
  type FeedCompetitionPost,
  type FeedEventPost,
  type FeedPost,
  type FeedSongPost,
  type FeedVideoPost,
  publishedKind,
} from '#/features/catalogue/feedPosts/records';
import { imageUri, remoteVideoUrl } from '#/features/catalogue/videos/mappers';
import { isCompetitionDeadlinePassed } from '#/features/competitions/timing';
import { useSubscribeToArtist } from '#/features/payments/subscriptions/useSubscribeToArtist';
import { useMiniPlayer } from '#/features/playback/useMiniPlayer';
import { useOpenVideoScreen, type VideoOpenRequest } from '#/features/playback/videos/openVideoScreen';
import { setSelectedArtist } from '#/features/profiles/selectedArtist';
import type { FeedBottomSheets } from '#/features/reactions/postMenu/useFeedBottomSheet';

export type FeedCardActions = ReturnType<typeof useFeedCardActions>;

/** Where the presses on feed cards lead. */
export function useFeedCardActions(
  videoSource: VideoOpenRequest['source'],
  sheets: FeedBottomSheets,
  /** For lists that have competitions. */
  openCompetition: (post: FeedCompetitionPost) => void = () => {},
) {
  const router = useRouter();
  const { user } = useSession();
  const { loadPlaylist } = useMiniPlayer();
  const openVideoScreen = useOpenVideoScreen();
  const subscribeToArtist = useSubscribeToArtist();

  return {
    openPostMenu: sheets.openPostMenu,
    openComments: sheets.openComments,
    share: sheets.share,

    openLikes: (post: FeedPost) =>
      router.push({
        pathname: ROUTES.LIKES,
        params: { contentId: post.id, type: toLikeContentType(publishedKind(post)) },
      }),

    openAuthor: ({ name, profileId, userId, avatar }: FeedAuthor) => {
      setSelectedArtist({ id: profileId, userId, name, avatar });
      router.push({
        pathname: ROUTES.ARTIST_PROFILE,
        params: { name, ...(profileId && { profileId }), ...(userId && { userId }) },
      });
    },

    subscribe: ({ name, profileId, avatar }: FeedAuthor) =>
      subscribeToArtist(name, { id: profileId, avatar }),

    playSong: ({ song }: FeedSongPost) => loadPlaylist(song.id, song.profileId),

    openVideo: ({ id, isPost, author, video, likes, comments, isBookmarked, knownAt }: FeedVideoPost) => {
      const profileId = author.profileId || user?.profileId;
      if (!profileId) return;
      const videoUrl = remoteVideoUrl(video.videoUrl);
      const { title, cover } = video;
      const kind = isPost ? 'POST' : 'VIDEO';
      const reactions = { likes, comments, isBookmarked, knownAt };
      openVideoScreen({
        source: videoSource,
        profileId,
        videoId: id,
        seed: videoUrl
          ? {
              id,
              kind,
              profileId,
              title,
              artist: author.name,
              coverUri: imageUri(cover),
              videoUrl,
              ...reactions,
            }
          : undefined,
      });
    },

    openAlbum: ({ id, author: { userId }, album }: FeedAlbumPost) =>
      router.push({
        pathname: ROUTES.ALBUM_DETAIL,
        params: { id, title: album.title, artist: album.artist, ...(userId && { userId }) },
      }),

    openEvent: ({ event }: FeedEventPost) =>
      router.push({ pathname: ROUTES.EVENT_DETAIL, params: { id: event.id } }),

    openCompetition,

    openCompetitionEntries: ({ id, author, competition }: FeedCompetitionPost) =>
      router.push({
        pathname: ROUTES.COMPETITION_ENTRIES,
        params: {
          competitionId: id,
          competitionTitle: competition.title,
          artistName: author.name,
          artistProfileId: author.profileId ?? '',
          artistUserId: author.userId ?? '',
          ...(isCompetitionDeadlinePassed(competition.endDate) && { ended: '1' }),
        },
      }),
  };
}
