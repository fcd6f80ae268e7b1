import { useLocalSearchParams, useRouter } from 'expo-router';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { artistPicture } from '#/core/images/artistPicture';
import { getRouteParam, NAV_SOURCE } from '#/core/navigation/parameters';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useFollowedArtists } from '../artists/queries';
import type { ArtistSummary } from '../artists/records';
import { openArtist } from '../openPerson';
import { FollowingScreen } from './FollowingScreen';

/** Whom the viewer follows, or the person whose quick view led here. */
export function FollowedArtistsScreen() {
  const t = useTranslation('Following');
  const router = useRouter();
  const params = useLocalSearchParams();
  const isFromSheet = getRouteParam(params.source) === NAV_SOURCE.USER_SHEET;
  const personId = (isFromSheet && getRouteParam(params.profileId)) || null;
  const artists = useReloadOnFocus(useFollowedArtists(personId));

  return (
    <FollowingScreen
      translationNamespace="Following"
      users={(artists.data ?? []).map(toListUser)}
      query={artists}
      errorText={t('error')}
      emptyText={t(personId ? 'emptyOtherUser' : 'empty')}
      onUserPress={(artist) => openArtist(router, artist)}
      activeTab={personId ? undefined : BOTTOM_TABS.PROFILE}
    />
  );
}

const toListUser = ({ id, username, fullName, profilePicture }: ArtistSummary) => ({
  id,
  artistId: id,
  username,
  displayName: fullName || username,
  avatar: artistPicture(profilePicture),
  verified: true,
});
