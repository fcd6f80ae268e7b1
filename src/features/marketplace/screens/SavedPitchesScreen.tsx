import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { useReloadOnFocus } from '#/core/query/useReloadOnFocus';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useLibraryPitches } from '#/features/reactions/saves/queries';
import { ListScreen } from '#/features/tabs/ListScreen';
import { MarketplaceCard } from '../components/MarketplaceCard';
import { mapSavedPitchToMarketplacePitch } from '../pitches/mappers';
import { openPitchDetails } from '../pitches/openPitchDetails';
import { useSavedPitches } from '../pitches/useSavedPitches';

export function SavedPitchesScreen() {
  const t = useTranslation('SavedPitches');
  const tMarketplace = useTranslation('Marketplace');
  const router = useRouter();
  const { page } = useTheme().theme.colors;
  const library = useReloadOnFocus(useLibraryPitches());
  const { isSaved, toggleSavedPitch } = useSavedPitches(
    (id) => library.data?.some((pitch) => pitch.id === id) === true,
    library.dataUpdatedAt,
  );

  return (
    <ListScreen
      title={t('title')}
      items={(library.data ?? []).map(mapSavedPitchToMarketplacePitch)}
      renderItem={(pitch) => (
        <View style={styles.card}>
          <MarketplaceCard
            pitch={pitch}
            noDate=""
            isBookmarked={isSaved(pitch.id)}
            onToggleBookmark={toggleSavedPitch}
            onPress={() => openPitchDetails(router, pitch)}
          />
        </View>
      )}
      query={library}
      errorText={tMarketplace('loadError')}
      emptyText={t('empty')}
      backgroundColor={page}
      activeTab={BOTTOM_TABS.MARKETPLACE}
    />
  );
}

const styles = StyleSheet.create({ card: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s3 } });
