import { useLocalSearchParams, useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useAlbumById } from '#/features/catalogue/albums/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { AlbumDetail } from './AlbumDetail';

export function AlbumDetailScreen() {
  const t = useTranslation('Feed.albumDetail');
  const router = useRouter();
  const params = useLocalSearchParams();
  const { colors } = useTheme().theme;
  const { user } = useSession();
  const userId = getRouteParam(params.userId) || user?.id;
  const albumId = getRouteParam(params.id) || null;
  const query = useAlbumById(albumId, userId);
  const album = query.data;
  const goBack = () => navigateBackOrReplace(router, ROUTES.FEED);

  if (album) {
    return (
      <ScreenWithTabBar>
        <AlbumDetail
          key={album.id}
          album={album}
          title={getRouteParam(params.title)}
          artist={getRouteParam(params.artist)}
          onBack={goBack}
        />
      </ScreenWithTabBar>
    );
  }

  return (
    <ScreenWithTabBar>
      <View style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader title={t('title')} onBack={goBack} />
        <View style={styles.middle}>
          <QueryState query={query} errorText={t('loadError')} emptyText={t('notFound')} />
        </View>
      </View>
    </ScreenWithTabBar>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.s6 },
});
