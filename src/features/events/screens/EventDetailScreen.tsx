/*
 * Turns the route's id into an event and shows it, or a pending screen while there is none.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { PendingScreen } from '#/design/components/PendingScreen';
import { useEventById } from '#/features/catalogue/events/queries';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { EventDetail } from '../EventDetail';

export function EventDetailScreen() {
  const t = useTranslation('Events');
  const router = useRouter();
  // A missing or empty id becomes null, so the query never gets an empty string as an id.
  const query = useEventById(getRouteParam(useLocalSearchParams().id) || null);
  const event = query.data;
  // Shared by both branches, so going back works before the event has loaded.
  const goBack = () => navigateBackOrReplace(router, ROUTES.FEED);

  // Data wins over the query's state. The key remounts EventDetail when the id changes, so local
  // state from one event isn't carried to the next.
  return (
    <ScreenWithTabBar>
      {event ? (
        <EventDetail key={event.id} event={event} onBack={goBack} />
      ) : (
        <PendingScreen
          title={t('eventTag')}
          onBack={goBack}
          query={query}
          errorText={t('loadError')}
          emptyText={t('notFound')}
        />
      )}
    </ScreenWithTabBar>
  );
}
