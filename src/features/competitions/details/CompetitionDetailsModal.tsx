import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useByTheClock } from '#/core/dates/clock';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { usePremiumLock } from '#/features/payments/subscriptions/premiumLock';
import { AvatarGroup } from '../components/AvatarGroup';
import { useCompetitionDetail } from '../queries';
import type { CompetitionPreview } from '../records';
import { CompetitionBottomActions } from './CompetitionBottomActions';
import { CompetitionHero } from './CompetitionHero';
import { CompetitionOptionsModal } from './CompetitionOptionsModal';
import { CompetitionDeadlineSection, CompetitionDetailsSection } from './CompetitionSections';
import { competitionView } from './competitionView';
import { DetailsTopBar } from './DetailsTopBar';

interface CompetitionDetailsModalProps {
  /** It is open while there is one. What isn't known yet is loaded. */
  competition: CompetitionPreview | null;
  /** Empty when nobody knows it. */
  artistName: string;
  onClose: () => void;
  /** The modal is all that a route shows: what it opens takes its place. */
  isScreen?: boolean;
}

/** All about one competition, with the ways to take part and to the entries. */
export function CompetitionDetailsModal({ competition, onClose, ...rest }: CompetitionDetailsModalProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const id = competition?.id ?? null;
  // A competition that has been closed stays for its way out, and each opening starts anew.
  const [shown, setShown] = useState({ id, competition, opening: 0 });
  if (id !== shown.id) {
    setShown({ id, competition: competition ?? shown.competition, opening: shown.opening + (id ? 1 : 0) });
  }

  return (
    <Window
      animationType="slide"
      visible={competition !== null}
      onRequestClose={onClose}
      accessibilityLabel={t('modalTitle')}
    >
      {shown.competition && (
        <Details key={shown.opening} competition={shown.competition} onClose={onClose} {...rest} />
      )}
    </Window>
  );
}

interface DetailsProps extends CompetitionDetailsModalProps {
  competition: CompetitionPreview;
}

function Details({ competition, artistName, onClose, isScreen = false }: DetailsProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const tCard = useTranslation('Feed.competitionCard');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const scrollOffset = useSharedValue(0);
  const [isScrolled, setIsScrolled] = useState(false);
  const [isParticipating, setIsParticipating] = useState(false);

  const query = useCompetitionDetail(competition.id);
  const { data: detail } = query;
  const view = competitionView(competition, detail);
  const isExpired = useByTheClock(() => competitionView(competition, detail).isExpired);
  const mustSubscribe = usePremiumLock({
    author: { name: artistName, profileId: detail?.profileId, userId: detail?.userId },
    isExclusive: detail?.isExclusive ?? false,
  });
  // The server holds them back from who must subscribe, and leaves them out where there are none.
  const isLocked = mustSubscribe && !detail?.entries;

  const openEntries = () => {
    const entries = {
      pathname: ROUTES.COMPETITION_ENTRIES,
      params: {
        competitionId: competition.id,
        competitionTitle: view.title,
        artistName,
        ...(detail && { artistProfileId: detail.profileId, artistUserId: detail.userId }),
        ...(isExpired && { ended: '1' }),
      },
    } as const;
    router.push(entries);
    // A screen stays beneath them, to come back to.
    if (!isScreen) onClose();
  };

  return (
    <View style={[styles.page, { backgroundColor: colors.background }]}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          const { y } = nativeEvent.contentOffset;
          scrollOffset.set(y);
          setIsScrolled(y > SCROLLED);
        }}
        contentContainerStyle={{ paddingBottom: bottom + spacing.s6 }}
      >
        <CompetitionHero
          {...view}
          isLocked={isLocked}
          isShown={!isParticipating}
          scrollOffset={scrollOffset}
        />
        <View style={[styles.body, { backgroundColor: colors.background }]}>
          <Text variant="h2" role="heading">
            {view.title}
          </Text>
          {view.entryCount > 0 && (
            <Pressable
              accessibilityRole="button"
              disabled={isLocked}
              onPress={openEntries}
              style={styles.entrants}
            >
              <AvatarGroup avatars={view.avatars} bgColor={colors.background} />
              <Text variant="p2" color={colors.textSecondary}>
                {`+${view.entryCount} ${tCard('entriesLabel')}`}
              </Text>
            </Pressable>
          )}
          {view.shortInfo ? <Text>{view.shortInfo}</Text> : null}
          <CompetitionDetailsSection title={t('detailsSectionTitle')} paragraphs={view.paragraphs} />
          <CompetitionDeadlineSection
            title={t('deadlineSectionTitle')}
            deadline={view.deadline}
            isExpired={isExpired}
          />
          <CompetitionBottomActions
            competitionId={competition.id}
            artistName={artistName}
            query={query}
            isLocked={isLocked}
            isExpired={isExpired}
            isParticipating={isParticipating}
            onParticipating={setIsParticipating}
            onSeeAllEntries={openEntries}
          />
        </View>
      </ScrollView>
      <DetailsTopBar
        title={t('modalTitle')}
        isScrolled={isScrolled}
        onBack={onClose}
        onOptions={() => setIsMenuOpen(true)}
      />
      <CompetitionOptionsModal
        isMenuOpen={isMenuOpen}
        onCloseMenu={() => setIsMenuOpen(false)}
        competitionId={competition.id}
        artist={{ name: artistName, profileId: detail?.profileId, userId: detail?.userId }}
        onEdit={isScreen ? undefined : onClose}
        onDeleted={onClose}
      />
    </View>
  );
}

const SCROLLED = 20;

const styles = StyleSheet.create({
  page: { flex: 1 },
  body: {
    gap: spacing.s4,
    marginTop: -spacing.s8,
    padding: spacing.s4,
    paddingTop: spacing.s6,
    borderTopLeftRadius: radius.r7,
    borderTopRightRadius: radius.r7,
  },
  entrants: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: spacing.s2 },
});
