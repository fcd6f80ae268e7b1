/*
 * Shows a brand to others: its card, its active pitches and a menu to share or report it. What the
 * route already told of the brand is combined with the loaded profile, and the card waits for a
 * name from either. The profile's id drives the rest: the pitches, the message button and the
 * report.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { POST_TYPE_ARTIST } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import { isFanRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ProfilePending } from '#/features/ownProfile/ProfilePending';
import { useProfile } from '#/features/profiles/queries';
import { PostMenuBottomSheet } from '#/features/reactions/postMenu/PostMenuBottomSheet';
import { ReportBottomSheet } from '#/features/reactions/reports/ReportBottomSheet';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import { MoreButton } from '../components/MoreButton';
import { BrandInfoCard } from './BrandInfoCard';
import { type BrandPreview, brandInfoOf } from './brandInfo';
import { BrandPitchList } from './PitchesTabContent';

interface VisitedBrandProfileProps {
  profileId: string | null;
  preview: BrandPreview;
  bottomInset: number;
  onBack: () => void;
}

/** A brand's page as others see it: who it is, and what it offers now. */
export function VisitedBrandProfile({ profileId, preview, bottomInset, onBack }: VisitedBrandProfileProps) {
  const t = useTranslation('BrandProfile');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const { user } = useSession();
  // The check for null keeps a page without an id from passing for the viewer's own when the
  // viewer has no id either.
  const isOwn = profileId !== null && profileId === user?.profileId;
  const profile = useProfile(profileId);
  const info = brandInfoOf(profile.data, preview);
  // One value for both sheets, so they can't be open together: choosing to report replaces the
  // menu.
  const [sheet, setSheet] = useState<'menu' | 'report' | null>(null);

  const shareId = info.handle.slice(1) || profileId;
  const { name, avatar } = info;
  // Goes straight to the conversation's screen and takes the name and picture along. It is handed
  // out below only when there is an id, so the parameters never carry null for it.
  const message = () =>
    router.push({ pathname: ROUTES.DIRECT_MESSAGE, params: { id: profileId, profileId, name, avatar } });
  // Fans can only write to artists, and nobody writes to themselves.
  const onMessage = profileId && !isOwn && !isFanRole(user?.role) ? message : undefined;

  // Until a name is known, the header falls back to the general title and `ProfilePending` takes
  // the card's place. The list isn't told that the brand is one's own, even when it is: from here
  // pitches open as they do for visitors.
  return (
    <View style={[styles.screen, { backgroundColor: colors.page }]}>
      <ScreenHeader
        title={name || t('title')}
        onBack={onBack}
        action={<MoreButton onPress={() => setSheet('menu')} />}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: bottomInset + spacing.s7 }]}
      >
        <View style={styles.head}>
          {name ? <BrandInfoCard info={info} onMessage={onMessage} /> : <ProfilePending profile={profile} />}
          <Text variant="h5" role="heading">
            {t('overview.activePitches')}
          </Text>
        </View>
        <BrandPitchList profileId={profileId} filter="ACTIVE" />
      </ScrollView>
      <PostMenuBottomSheet
        isOpen={sheet === 'menu'}
        onClose={() => setSheet(null)}
        isOwnPost={isOwn}
        onShare={
          shareId
            ? () => void shareFeedItem({ id: shareId, postType: POST_TYPE_ARTIST, authorName: name })
            : undefined
        }
        onReport={() => setSheet('report')}
      />
      <ReportBottomSheet
        isOpen={sheet === 'report'}
        onClose={() => setSheet(null)}
        contentId={profileId ?? undefined}
      />
    </View>
  );
}

/**
 * `page` has no side padding, since `BrandPitchList` brings its own; with both, the cards would be
 * set in twice. `head` pads the card and heading by the same measure, so their edges line up with
 * the cards.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { gap: spacing.s4, paddingTop: spacing.s2 },
  head: { gap: spacing.s4, paddingHorizontal: spacing.s4 },
});
