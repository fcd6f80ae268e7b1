import { useLocalSearchParams, useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useEventById } from '#/features/catalogue/events/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { EventDetail } from '../EventDetail';

export function EventDetailScreen() {
  const t = useTranslation('Events');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const eventId = getRouteParam(useLocalSearchParams().id) || null;
  const query = useEventById(eventId);
  const event = query.data;
  const goBack = () => navigateBackOrReplace(router, ROUTES.FEED);

  if (event) {
    return (
      <ScreenWithTabBar>
        <EventDetail key={event.id} event={event} onBack={goBack} />
      </ScreenWithTabBar>
    );
  }

  return (
    <ScreenWithTabBar>
      <View style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader title={t('eventTag')} onBack={goBack} />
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
