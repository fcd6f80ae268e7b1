import { useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DEFAULT_ARTIST_NAME } from '#/core/constants/names';
import { POST_TYPE } from '#/core/constants/postTypes';
import { artistPicture } from '#/core/images/artistPicture';
import { ROUTES } from '#/core/navigation/routes';
import { queryClient } from '#/core/query/queryClient';
import { useSession } from '#/core/session/sessionStore';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { ScreenStatusBar } from '#/design/components/ScreenStatusBar';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { useEventsByProfileId } from '#/features/catalogue/events/queries';
import type { ArtistEvent } from '#/features/catalogue/events/records';
import type { PublishedContent } from '#/features/catalogue/publishedLists';
import { SubscribeToUnlockModal } from '#/features/payments/subscriptions/components/SubscribeToUnlockModal';
import { usePremiumLock } from '#/features/payments/subscriptions/premiumLock';
import { useSubscribeToArtist } from '#/features/payments/subscriptions/useSubscribeToArtist';
import { setSelectedArtist } from '#/features/profiles/selectedArtist';
import { DeletePostModal } from '#/features/reactions/postMenu/DeletePostModal';
import { PostMenuBottomSheet } from '#/features/reactions/postMenu/PostMenuBottomSheet';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import { useEditContent } from '#/features/tabs/useEditContent';
import { EventContent } from './components/EventContent';
import { EventCover } from './components/EventCover';
import { GetTicketsSheet } from './components/GetTicketsSheet';
import { MoreEventsSection } from './components/MoreEventsSection';
import { ticketProvidersOf } from './ticketProviders';

/** From here on, the page itself lies below the status bar, and no longer the dark cover. */
const STATUS_BAR_SCROLL_THRESHOLD = 20;

export function EventDetail({ event, onBack }: { event: ArtistEvent; onBack: () => void }) {
  const router = useRouter();
  const editContent = useEditContent();
  const { theme, isDark } = useTheme();
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s6;
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  const [showsTickets, setShowsTickets] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const [eventToDelete, setEventToDelete] = useState<PublishedContent | null>(null);

  const { id, profileId } = event;
  const name = event.artistName?.trim() || DEFAULT_ARTIST_NAME;
  const avatar = artistPicture(event.artistPicture);
  const isOwner = profileId === useSession().user?.profileId;
  const { data: events = [], isLoading: isListLoading } = useEventsByProfileId(profileId);

  const mustSubscribe = usePremiumLock({ author: { name, profileId }, isExclusive: true });
  // Whether the event is exclusive stands only in the list. Until then, what may be held back isn't offered.
  const isLocked = mustSubscribe && events.some((other) => other.id === id && other.isExclusive);
  const isUndecided = mustSubscribe && isListLoading && event.time === null;

  const subscribeToArtist = useSubscribeToArtist();
  const subscribe = () => {
    setIsAsking(false);
    subscribeToArtist(name, { id: profileId, avatar });
  };
  const openArtist = () => {
    setSelectedArtist({ id: profileId, name, avatar });
    router.push({ pathname: ROUTES.ARTIST_PROFILE, params: { name, profileId } });
  };

  return (
    <View style={[styles.screen, { backgroundColor: theme.colors.background }]}>
      <ScreenStatusBar barStyle={isScrolled && !isDark ? 'dark-content' : 'light-content'} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom }}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          setIsScrolled(nativeEvent.contentOffset.y > STATUS_BAR_SCROLL_THRESHOLD)
        }
        refreshControl={<AppRefreshControl onRefresh={() => queryClient.invalidateQueries()} />}
      >
        <EventCover
          event={event}
          isLocked={isLocked}
          onSubscribe={subscribe}
          onBack={onBack}
          onMenu={isOwner ? () => setIsMenuOpen(true) : undefined}
          onShare={() => void shareFeedItem({ id, eventId: id, postType: POST_TYPE.EVENT, authorName: name })}
        />
        <EventContent
          event={event}
          artist={{ name, avatar }}
          isLocked={isLocked || isUndecided}
          onArtistPress={openArtist}
          onGetTickets={() => setShowsTickets(true)}
        />
        <MoreEventsSection
          artistName={name}
          events={events.filter((other) => other.id !== id)}
          isLocked={(other) => other.isExclusive && mustSubscribe}
          onPress={(other) => router.push({ pathname: ROUTES.EVENT_DETAIL, params: { id: other.id } })}
          onLockedPress={() => setIsAsking(true)}
        />
      </ScrollView>

      <GetTicketsSheet
        visible={showsTickets}
        providers={ticketProvidersOf(event.ticketPurchaseLinks)}
        onDismiss={() => setShowsTickets(false)}
      />
      <SubscribeToUnlockModal visible={isAsking} onClose={() => setIsAsking(false)} onSubscribe={subscribe} />
      {isOwner && (
        <PostMenuBottomSheet
          isOpen={isMenuOpen}
          onClose={() => setIsMenuOpen(false)}
          isOwnPost
          onEdit={() => editContent(POST_TYPE.EVENT, id)}
          onDelete={() => setEventToDelete({ id, postType: POST_TYPE.EVENT })}
        />
      )}
      <DeletePostModal post={eventToDelete} onClose={() => setEventToDelete(null)} onDeleted={onBack} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
