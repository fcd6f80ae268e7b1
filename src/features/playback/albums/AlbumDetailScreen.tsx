import { useLocalSearchParams, useRouter } from 'expo-router';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { PendingScreen } from '#/design/components/PendingScreen';
import { useAlbumById } from '#/features/catalogue/albums/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { AlbumDetail } from './AlbumDetail';

export function AlbumDetailScreen() {
  const t = useTranslation('Feed.albumDetail');
  const router = useRouter();
  const params = useLocalSearchParams();
  const { user } = useSession();
  const query = useAlbumById(getRouteParam(params.id) || null, getRouteParam(params.userId) || user?.id);
  const album = query.data;
  const goBack = () => navigateBackOrReplace(router, ROUTES.FEED);

  return (
    <ScreenWithTabBar>
      {album ? (
        <AlbumDetail
          key={album.id}
          album={album}
          title={getRouteParam(params.title)}
          artist={getRouteParam(params.artist)}
          onBack={goBack}
        />
      ) : (
        <PendingScreen
          title={t('title')}
          onBack={goBack}
          query={query}
          errorText={t('loadError')}
          emptyText={t('notFound')}
        />
      )}
    </ScreenWithTabBar>
  );
}
