/*
 * Shows an artist's videos as feed cards, beginning with the one named by the route. The list is
 * requested once the owner is known, then put in order, mapped to cards and given the reactions
 * already known, in that sequence, because ordering works on the video records and reactions on
 * the cards.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { POST_TYPE } from '#/core/constants/postTypes';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { mapVideoToFeedPost } from '#/features/catalogue/feedPosts/mappers';
import { useVideosByArtistProfile } from '#/features/catalogue/videos/queries';
import { loadStateOf } from '../loadState';
import { useArtistOwner } from '../useArtistOwner';
import { useOpenedArtist } from '../useOpenedArtist';
import { ArtistCards } from './ArtistCards';
import { toListAuthor } from './listAuthor';
import { useListFrom } from './listOrder';
import { useKnownReactions } from './useKnownReactions';

/** All videos of an artist, from the one that was pressed on. */
export function ArtistVideosScreen() {
  const t = useTranslation('Feed.artistProfile.tabs');
  const router = useRouter();
  const params = useLocalSearchParams();
  const { user } = useSession();
  const artist = useOpenedArtist();
  // Without an artist in the route, the viewer's own videos are shown.
  const profileId = artist.profileId || user?.profileId || null;
  const { profile, ownerId, isOwnerKnown, isOwnProfile } = useArtistOwner(profileId, artist.userId);
  // A null id holds the request back until `ownerId` is settled.
  const videos = useVideosByArtistProfile(isOwnerKnown ? profileId : null, ownerId);

  const author = toListAuthor(profile.data, artist);
  const ordered = useListFrom(videos.data ?? [], getRouteParam(params.videoId) || null);
  const posts = useKnownReactions(
    ordered.map((video) => mapVideoToFeedPost(video, author)),
    profileId,
    POST_TYPE.VIDEO,
  );
  // Runs after a deletion. A count of 1 is taken to be the deleted video itself, so the screen is
  // left; with 2 it stays open for the other.
  const leaveWithTheLast = () => {
    if (posts.length <= 1) navigateBackOrReplace(router, ROUTES.FEED);
  };

  return (
    <ArtistCards
      title={t('videos')}
      posts={posts}
      state={loadStateOf(videos)}
      onRefresh={() => videos.refetch()}
      onDeleted={leaveWithTheLast}
      isOwnProfile={isOwnProfile}
    />
  );
}
