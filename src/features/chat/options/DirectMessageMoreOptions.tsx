import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useNowUntil } from '#/core/dates/useNowUntil';
import { artistPicture } from '#/core/images/artistPicture';
import { useBack } from '#/core/navigation/back';
import { useStillInFront } from '#/core/navigation/inFront';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { GenericModal } from '#/design/components/GenericModal';
import { MenuBottomSheet } from '#/design/components/MenuBottomSheet';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { VerifiedBadge } from '#/design/icons/VerifiedBadge';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import {
  navigateProfileByRole,
  type ProfileSheetUser,
  profileFieldsByRole,
} from '#/features/people/openPerson';
import { findRole } from '#/features/people/roles/findRole';
import { useProfile } from '#/features/profiles/queries';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';
import { MediaViewer, type ShownMedia } from '../bubbles/MediaViewer';
import { isConversationMuted, muteUntilFromDuration } from '../muting';
import { useParticipantId } from '../participants';
import type { ChatMessage } from '../records';
import type { Peer } from '../thread/usePeer';
import { useConversationChanges } from '../useConversationChanges';
import { useConversations } from '../useConversations';
import { ConversationActions } from './ConversationActions';
import { ConversationSearch } from './ConversationSearch';
import { MuteMessagesSheet } from './MuteMessagesSheet';
import { OptionsHeader } from './OptionsHeader';
import { SharedMediaCell, toSharedMedia } from './SharedMedia';

interface DirectMessageMoreOptionsProps {
  conversationId: string;
  peer: Peer;
  /** Oldest first. */
  messages: ChatMessage[];
  onBack: () => void;
  onSelectSearchResult: (messageId: string) => void;
  onReportProblem: () => void;
  /** Told once the conversation is deleted. */
  onDeleted: () => void;
}

/** What belongs to a conversation apart from writing: who the other one is, what was shared, and being left alone. */
export function DirectMessageMoreOptions({
  conversationId,
  peer,
  messages,
  onBack,
  onSelectSearchResult,
  onReportProblem,
  onDeleted,
}: DirectMessageMoreOptionsProps) {
  const t = useTranslation('Chats');
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot() + spacing.s4;
  const [sheet, setSheet] = useState<'menu' | 'mute' | null>(null);
  const { mute, remove } = useConversationChanges();
  const isMuted = useIsMuted(conversationId);
  const person = useOpenPeer(peer);
  /** Null while nothing is looked for. */
  const [sought, setSought] = useState<string | null>(null);
  const [shown, setShown] = useState<ShownMedia | null>(null);
  const [isDeleting, setIsDeleting] = useState(false);
  const goBack = () => (sought === null ? onBack() : setSought(null));
  useBack(true, goBack);

  return (
    <AboveKeyboard style={[styles.screen, { backgroundColor: colors.background }]}>
      <OptionsHeader
        sought={sought}
        onSearchChange={setSought}
        onBack={goBack}
        onOptionsPress={() => setSheet('menu')}
      />
      <View style={styles.body}>
        <FlatList
          data={toSharedMedia(messages)}
          numColumns={3}
          keyExtractor={({ id }) => id}
          contentContainerStyle={{ paddingBottom }}
          renderItem={({ item }) => <SharedMediaCell item={item} onPress={() => setShown(item)} />}
          ListHeaderComponent={
            <>
              <Pressable
                accessibilityRole="button"
                accessibilityLabel={peer.name}
                onPress={person.open}
                style={({ pressed }) => [styles.peer, pressed && { opacity: PRESSED_OPACITY }]}
              >
                <Picture source={artistPicture(peer.avatar)} style={styles.avatar} />
                <View style={styles.name}>
                  <Text variant="h4" align="center">
                    {peer.name}
                  </Text>
                  {peer.isVerified && <VerifiedBadge />}
                </View>
              </Pressable>
              <ConversationActions
                isMuted={isMuted}
                onProfilePress={person.open}
                onSearchPress={() => setSought('')}
                onMutePress={() => setSheet('mute')}
                onUnmutePress={() => mute(conversationId, false)}
              />
              <Text variant="pSemiBold" role="heading" style={styles.title}>
                {t('moreOptions.sharedMedia')}
              </Text>
            </>
          }
          ListEmptyComponent={
            <Text color={colors.textSecondary} style={styles.empty}>
              {t('moreOptions.noSharedMedia')}
            </Text>
          }
        />
        {sought !== null && (
          <ConversationSearch
            sought={sought}
            messages={messages}
            peer={peer}
            onSelect={onSelectSearchResult}
            onClose={() => setSought(null)}
          />
        )}
      </View>
      <MediaViewer media={shown} onClose={() => setShown(null)} />
      <MenuBottomSheet
        isOpen={sheet === 'menu'}
        onClose={() => setSheet(null)}
        rows={[
          {
            Icon: DeleteIcon,
            text: t('moreOptions.deleteConversation'),
            onPress: () => setIsDeleting(true),
          },
          {
            Icon: ReportIcon,
            text: t('moreOptions.reportProblem'),
            isSerious: true,
            onPress: onReportProblem,
          },
        ]}
      />
      <MuteMessagesSheet
        isOpen={sheet === 'mute'}
        onClose={() => setSheet(null)}
        onSelectDuration={(duration) => mute(conversationId, true, muteUntilFromDuration(duration))}
      />
      <UserProfileSheets user={person.shown} onClose={person.close} />
      <GenericModal
        visible={isDeleting}
        variant="destructive"
        testID="delete-conversation-modal"
        title={t('deleteModal.title')}
        message={t('deleteModal.message')}
        confirmText={t('deleteModal.confirm')}
        confirmColor={palette.orange500}
        cancelText={t('deleteModal.cancel')}
        onConfirm={() => {
          setIsDeleting(false);
          remove(conversationId);
          onDeleted();
        }}
        onClose={() => setIsDeleting(false)}
      />
    </AboveKeyboard>
  );
}

/** Null when it can't be: the database doesn't have the conversation yet. */
function useIsMuted(conversationId: string): boolean | null {
  const participantId = useParticipantId();
  const conversation = useConversations()?.find(({ id }) => id === conversationId);
  const now = useNowUntil([(participantId && conversation?.mutedUntil[participantId]) || 0]);
  return conversation && participantId ? isConversationMuted(conversation, participantId, now) : null;
}

/** Artists and brands have a page; a fan is shown at a glance. Which of them somebody is says the profile. */
function useOpenPeer({ id, name, avatar }: Peer) {
  const router = useRouter();
  const [shown, show] = useState<ProfileSheetUser | null>(null);
  const { data: profile } = useProfile(id);
  const isStillInFront = useStillInFront();

  const open = async () => {
    const role = profile?.category || (await findRole(id));
    if (!isStillInFront()) return;
    const person = {
      id,
      profileId: id,
      username: profile?.username || name,
      displayName: name,
      avatar: artistPicture(avatar),
      ...profileFieldsByRole(role, id),
    };
    navigateProfileByRole(router, person, show);
  };
  return { shown, open: () => void open(), close: () => show(null) };
}

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0 },
  body: { flex: 1 },
  peer: { alignItems: 'center', gap: spacing.s3, paddingTop: spacing.s6, paddingHorizontal: spacing.s4 },
  avatar: { width: 104, height: 104, borderRadius: radius.full },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  title: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s3 },
  empty: { paddingHorizontal: spacing.s4 },
});
