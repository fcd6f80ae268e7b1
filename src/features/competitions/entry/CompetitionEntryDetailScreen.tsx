import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useByTheClock } from '#/core/dates/clock';
import { artistPicture } from '#/core/images/artistPicture';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { showFailure } from '#/core/notices/noticeStore';
import { offerText } from '#/core/notices/offerText';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { IconButton } from '#/design/components/IconButton';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import {
  navigateProfileByRole,
  type ProfileSheetUser,
  profileFieldsByRole,
} from '#/features/people/openPerson';
import type { ReplyTarget } from '#/features/reactions/comments/records';
import { useComments } from '#/features/reactions/comments/useComments';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { dismissKeyboardOnDrag } from '#/platform/keyboardDismissal';
import { useCompetitionDetail, useCompetitionEntryDetail } from '../queries';
import { isCompetitionDeadlinePassed } from '../timing';
import { CompetitionEntryCommentComposer } from './CompetitionEntryCommentComposer';
import { CompetitionEntryCommentsList } from './CompetitionEntryCommentsList';
import { CompetitionEntryOptionsModal } from './CompetitionEntryOptionsModal';
import { EntryActions } from './EntryActions';
import { EntryMedia } from './EntryMedia';
import { useCompetitionEntryComposeMode } from './useCompetitionEntryComposeMode';

/** One entry: its picture, clip or sound, with claps and comments. While somebody writes, the comments have all the room. */
export function CompetitionEntryDetailScreen() {
  const t = useTranslation('Feed.competitionEntries');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const aboveBars = useRoomAtFoot('tabBar');
  const params = useLocalSearchParams();
  const competitionId = getRouteParam(params.competitionId) || null;
  const entryId = getRouteParam(params.entryId) || null;

  const query = useCompetitionEntryDetail(competitionId, entryId);
  const { data: entry } = query;
  const competition = useCompetitionDetail(competitionId).data;
  const hasEnded = useByTheClock(() => isCompetitionDeadlinePassed(competition?.endDate));
  const thread = useComments(entryId, 'ENTRY');
  const { user } = useSession();

  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);
  const { isComposing, ...composing } = useCompetitionEntryComposeMode();
  const [wantsToWrite, setWantsToWrite] = useState<object | null>(null);

  const name =
    entry?.participantName ||
    entry?.fullName ||
    entry?.username ||
    getRouteParam(params.participantName) ||
    '';
  const isOwn = Boolean(entry && (entry.profileId === user?.profileId || entry.userId === user?.id));

  const leave = () => {
    if (router.canGoBack() || !competitionId) return router.back();
    const ended = hasEnded ? { ended: '1' } : {};
    router.replace({ pathname: ROUTES.COMPETITION_ENTRIES, params: { competitionId, ...ended } });
  };
  const openProfile = () => {
    if (!entry) return;
    const { profileId, role, username } = entry;
    const person = {
      id: profileId,
      profileId,
      ...profileFieldsByRole(role, profileId),
      username: username || name,
      displayName: name,
      avatar: artistPicture(entry.profileUrl),
    };
    navigateProfileByRole(router, person, setPerson);
  };
  const share = () => void offerText(`${name} - Tolvenrik`).catch(() => {});
  const write = (target: ReplyTarget | null) => {
    if (hasEnded) return showFailure(t('endedToast'));
    thread.setReplyTarget(target);
    setWantsToWrite({});
  };

  if (!entryId) {
    return (
      <View style={[styles.missing, { backgroundColor: colors.background }]}>
        <Text>{t('missingEntry')}</Text>
      </View>
    );
  }
  return (
    <ScreenWithTabBar hidesBar={isComposing}>
      <AboveKeyboard style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader
          title={name}
          onTitlePress={openProfile}
          onBack={leave}
          action={
            <IconButton Icon={ThreeDotsIcon} label={t('options')} onPress={() => setIsMenuOpen(true)} />
          }
        />
        <View style={isComposing && styles.folded}>
          <EntryMedia query={query} isShown={!isComposing} />
          {entry && (
            <EntryActions
              key={entry.id}
              entry={entry}
              knownAt={query.dataUpdatedAt}
              onClap={(clap) => (hasEnded ? showFailure(t('endedToast')) : clap())}
              onComment={() => write(null)}
              onShare={share}
            />
          )}
        </View>
        <ScrollView
          key={entryId}
          style={styles.screen}
          keyboardShouldPersistTaps="handled"
          {...dismissKeyboardOnDrag}
          contentContainerStyle={styles.comments}
        >
          {entry && <CompetitionEntryCommentsList thread={thread} hasTitle={!isComposing} onReply={write} />}
        </ScrollView>
        <View style={{ paddingBottom: isComposing ? 0 : aboveBars }}>
          <CompetitionEntryCommentComposer
            thread={thread}
            hasEnded={hasEnded}
            wantsToWrite={wantsToWrite}
            onDisabledPress={() => showFailure(t('endedToast'))}
            {...composing}
          />
        </View>
      </AboveKeyboard>
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
      <CompetitionEntryOptionsModal
        isMenuOpen={isMenuOpen}
        onCloseMenu={() => setIsMenuOpen(false)}
        entryId={entryId}
        competitionId={competitionId}
        profileId={entry?.profileId}
        isOwn={isOwn}
        onOpenProfile={openProfile}
        onShare={share}
        onDeleted={leave}
      />
    </ScreenWithTabBar>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  missing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  folded: { height: 0, overflow: 'hidden', pointerEvents: 'none' },
  comments: { padding: spacing.s4 },
});
