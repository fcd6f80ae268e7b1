import { useNavigation, useRouter } from 'expo-router';
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { ROUTES } from '#/core/navigation/routes';
import { queryClient } from '#/core/query/queryClient';
import { useSession } from '#/core/session/sessionStore';
import { VIDEO_QUERY_KEYS } from '#/features/catalogue/videos/records';
import { getVideoById } from '#/features/catalogue/videos/service';
import type { LockedArtist } from '#/features/payments/subscriptions/components/SubscribePrompt';
import { isOwnFeedAuthor } from '#/features/payments/subscriptions/premiumLock';
import { isArtistSubscribed } from '#/features/payments/subscriptions/subscribedArtists';
import { useIsOwnArtist } from '#/features/people/artists/ownProfiles';
import { openArtist } from '#/features/people/openPerson';
import { useMiniPlayer } from '#/features/playback/useMiniPlayer';
import { useOpenVideoScreen, VIDEO_PLAY_SOURCE } from '#/features/playback/videos/openVideoScreen';
import type { SearchItem } from './records';

/** A press leads to the thing itself, or to what it costs. */
export function useOpenResult() {
  const router = useRouter();
  const navigation = useNavigation();
  const { user } = useSession();
  const openVideoScreen = useOpenVideoScreen();
  const isOwnArtist = useIsOwnArtist();
  const [lockedArtist, setLockedArtist] = useState<LockedArtist | null>(null);
  const [openingId, setOpeningId] = useState<string | null>(null);
  /** Another press, while a video's artist is still being asked for, is the one that counts. */
  const lastPressed = useRef<SearchItem | null>(null);

  const isLocked = (thing: { profileId: string; isExclusive: boolean }, artistName: string) =>
    thing.isExclusive &&
    !isOwnFeedAuthor(thing, user) &&
    !isOwnArtist(thing.profileId) &&
    !isArtistSubscribed(artistName, thing.profileId);

  const openVideo = async (item: Extract<SearchItem, { type: 'video' }>) => {
    const { id, videoId, authorName } = item;
    setOpeningId(id);
    // Whoever couldn't be told plays it all the same: the player says what is wrong, and can try again.
    const video = await queryClient
      .fetchQuery({ queryKey: VIDEO_QUERY_KEYS.byId(videoId), queryFn: () => getVideoById(videoId) })
      .catch(() => null);
    if (lastPressed.current !== item) return;
    setOpeningId(null);
    if (!navigation.isFocused()) return;
    if (video && isLocked(video, authorName)) setLockedArtist({ id: video.profileId, name: authorName });
    else {
      const profileId = video?.profileId ?? user?.profileId ?? '';
      openVideoScreen({ source: VIDEO_PLAY_SOURCE.SEARCH, profileId, videoId });
    }
  };

  const openResult = (item: SearchItem) => {
    lastPressed.current = item;
    setOpeningId(null);
    // It would cover the player and the prompt.
    Keyboard.dismiss();
    switch (item.type) {
      case 'artist':
        return openArtist(router, { id: item.artistId, displayName: item.title, avatar: item.image });
      case 'album': {
        const { albumId: id, title, authorName: artist } = item;
        return router.push({ pathname: ROUTES.ALBUM_DETAIL, params: { id, title, artist } });
      }
      case 'song': {
        const { songId, profileId, authorName: name } = item;
        if (isLocked(item, name)) return setLockedArtist({ id: profileId, name });
        return void useMiniPlayer.getState().loadPlaylist(songId, profileId);
      }
      case 'video':
        return void openVideo(item);
    }
  };

  return { openResult, openingId, lockedArtist, closePrompt: () => setLockedArtist(null) };
}
