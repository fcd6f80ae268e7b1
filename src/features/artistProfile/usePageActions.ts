import { useRouter } from 'expo-router';
import { POST_TYPE_ARTIST } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { stripAt } from '#/features/profiles/handles';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import type { ArtistProfileView } from './artistProfileView';

/** What an artist's page does for everybody, the artist included. */
export function usePageActions({ profileId, name }: ArtistProfileView) {
  const router = useRouter();
  return {
    bottomInset: useRoomAtFoot('tabBar'),
    onFollowersPress: () => router.push({ pathname: ROUTES.FOLLOWERS, params: { profileId } }),
    onSubscribersPress: () =>
      router.push({ pathname: ROUTES.ARTIST_SUBSCRIBERS, params: { profileId, name } }),
  };
}

/** By the username: artists share names. Undefined while it isn't known. */
export function shareProfile({ handle, name }: ArtistProfileView): (() => void) | undefined {
  const username = stripAt(handle);
  if (!username) return undefined;
  return () => void shareFeedItem({ id: username, postType: POST_TYPE_ARTIST, authorName: name });
}
