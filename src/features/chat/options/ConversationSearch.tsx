import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { formatChatDayLabel } from '#/core/dates/chatTimes';
import { artistPicture } from '#/core/images/artistPicture';
import { personPicture } from '#/core/images/personPicture';
import { comparable } from '#/core/search/findByText';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { useProfile } from '#/features/profiles/queries';
import { useParticipantId } from '../participants';
import { CHAT_SENDER, type ChatMessage } from '../records';
import type { Peer } from '../thread/usePeer';

interface ConversationSearchProps {
  sought: string;
  /** Oldest first. */
  messages: ChatMessage[];
  peer: Peer;
  onSelect: (messageId: string) => void;
  onClose: () => void;
}

/** The messages that hold a word, the newest first. Until there is one, a press leaves the search. */
export function ConversationSearch({ sought, messages, peer, onSelect, onClose }: ConversationSearchProps) {
  const t = useTranslation('Chats');
  const { theme, isDark } = useTheme();
  const { colors } = theme;
  const { bottom } = useSafeAreaInsets();
  const ownPicture = useProfile(useParticipantId()).data?.profilePicture;
  const word = comparable(sought.trim());
  if (!word) {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close search"
        onPress={onClose}
        style={[styles.layer, { backgroundColor: isDark ? palette.blackAlpha65 : palette.blackAlpha24 }]}
      />
    );
  }

  const found = messages.filter(({ text, isUnsent }) => !isUnsent && text && comparable(text).includes(word));
  return (
    <FlatList
      data={found.reverse()}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      style={[styles.layer, { backgroundColor: colors.background }]}
      contentContainerStyle={{ paddingBottom: bottom + spacing.s4 }}
      ListEmptyComponent={
        <Text align="center" color={colors.textSecondary} style={styles.empty}>
          {t('moreOptions.noResults')}
        </Text>
      }
      renderItem={({ item: { id, text = '', sender, createdAtMs } }) => {
        const isOwn = sender === CHAT_SENDER.USER;
        const name = isOwn ? t('thread.messageActions.you') : peer.name;
        const picture = isOwn ? personPicture(ownPicture) : artistPicture(peer.avatar);
        return (
          <Pressable
            accessibilityRole="button"
            onPress={() => onSelect(id)}
            style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
          >
            <Picture source={picture} style={styles.avatar} />
            <View style={styles.texts}>
              <Highlighted text={text} word={word} />
              <Text variant="infoText" color={colors.textSecondary} numberOfLines={1}>
                {`${name} · ${formatChatDayLabel(createdAtMs)}`}
              </Text>
            </View>
          </Pressable>
        );
      }}
    />
  );
}

function Highlighted({ text, word }: { text: string; word: string }) {
  const compared = comparable(text);
  // Where characters have become fewer, nobody knows which ones to mark.
  if (compared.length !== text.length) return <Text>{text}</Text>;
  const start = compared.indexOf(word);
  const end = start + word.length;
  return (
    <Text>
      {text.slice(0, start)}
      <Text style={styles.found}>{text.slice(start, end)}</Text>
      {text.slice(end)}
    </Text>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0 },
  empty: { paddingTop: spacing.s10 },
  row: {
    flexDirection: 'row',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  avatar: { width: 40, height: 40, borderRadius: radius.full },
  texts: { flex: 1 },
  found: { backgroundColor: palette.orangeAlpha30 },
});
