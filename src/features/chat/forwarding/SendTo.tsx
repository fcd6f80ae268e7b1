import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useBack } from '#/core/navigation/back';
import { findByText } from '#/core/search/findByText';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { Button } from '#/design/components/Button';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { SearchInput } from '#/design/components/SearchInput';
import { Text } from '#/design/components/Text';
import { CheckMarkIcon } from '#/design/icons/CheckMarkIcon';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing, stroke } from '#/design/tokens';
import { chosen } from '#/platform/readAloud';
import { OutOfMessagesModal } from '../access/OutOfMessagesModal';
import { type SuggestedArtistItem, useSuggestedList } from '../recipients/useSuggestedList';
import type { ChatMessage } from '../records';
import { useForwarding } from './useForwarding';

interface SendToProps {
  message: ChatMessage;
  onBack: () => void;
  onSent: () => void;
}

/** Passes a message on to an artist. */
export function SendTo({ message, onBack, onSent }: SendToProps) {
  const t = useTranslation('Chats');
  const { colors } = useTheme().theme;
  const roomAtFoot = useRoomAtFoot();
  const { artists, query } = useSuggestedList();
  const [sought, setSought] = useState('');
  const [selectedId, setSelectedId] = useState<string | null>(null);
  const selected = artists.find(({ id }) => id === selectedId);
  const forwarding = useForwarding(message, onSent);
  useKeepNoticesAbove(selected ? FOOTER_HEIGHT : 0);
  useBack(true, onBack);

  return (
    <AboveKeyboard testID="send-to-screen" style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={t('thread.sendTo.title')} onBack={onBack} />
      <View style={[styles.search, { borderColor: colors.line }]}>
        <SearchInput
          placeholder={t('thread.sendTo.search')}
          autoCapitalize="none"
          value={sought}
          onChangeText={setSought}
          containerStyle={styles.field}
        />
      </View>
      {query.isPending ? (
        <Loader fullScreen />
      ) : (
        <FlatList
          data={findByText(artists, sought, ({ username, displayName }) => [username, displayName])}
          numColumns={3}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.grid, { paddingBottom: roomAtFoot + spacing.s4 }]}
          ListEmptyComponent={
            <Text align="center" color={colors.textSecondary} style={styles.status}>
              {t(query.data ? 'noResults' : 'error')}
            </Text>
          }
          renderItem={({ item }) => (
            <Target
              artist={item}
              // Private words must not go to somebody else of the same name.
              isNameShared={artists.some(
                ({ id, displayName }) => id !== item.id && displayName === item.displayName,
              )}
              isSelected={item.id === selectedId}
              onPress={() => setSelectedId(item.id === selectedId ? null : item.id)}
            />
          )}
        />
      )}
      {selected && (
        <View style={[styles.footer, { paddingBottom: roomAtFoot + spacing.s3 }]}>
          <Button
            size="lg"
            title={t('thread.sendTo.send')}
            loading={forwarding.isSending}
            onPress={() => forwarding.send(selected.id)}
            style={styles.send}
          />
        </View>
      )}
      {selected && (
        <OutOfMessagesModal
          visible={forwarding.isOutOfMessages}
          artist={{ id: selected.id, name: selected.displayName, avatar: selected.avatarUri ?? '' }}
          onClose={forwarding.closeOutOfMessages}
        />
      )}
    </AboveKeyboard>
  );
}

interface TargetProps {
  artist: SuggestedArtistItem;
  isNameShared: boolean;
  isSelected: boolean;
  onPress: () => void;
}

function Target({ artist, isNameShared, isSelected, onPress }: TargetProps) {
  const t = useTranslation('Chats.thread.sendTo');
  const { theme, isDark } = useTheme();
  const { colors } = theme;
  const { username, displayName, avatar } = artist;
  const [badge, mark] = isDark ? [palette.white100, palette.black900] : [colors.primary, colors.onPrimary];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('artist', { name: isNameShared ? `${displayName}, ${username}` : displayName })}
      {...chosen(isSelected)}
      onPress={onPress}
      style={({ pressed }) => [styles.target, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <View>
        <Picture source={avatar} style={styles.avatar} />
        {isSelected && (
          <View style={[styles.badge, { backgroundColor: badge }]}>
            <CheckMarkIcon width={14} height={14} color={mark} />
          </View>
        )}
      </View>
      <Text variant="p2" align="center" numberOfLines={2} maxFontSizeMultiplier={1.3}>
        {displayName}
      </Text>
      {isNameShared && (
        <Text
          variant="infoText"
          align="center"
          color={colors.textSecondary}
          numberOfLines={1}
          maxFontSizeMultiplier={1.3}
        >
          {username}
        </Text>
      )}
    </Pressable>
  );
}

const AVATAR_SIZE = 60;
const CHECK_BADGE_SIZE = 20;
/** With the button in it. */
const FOOTER_HEIGHT = 80;

const styles = StyleSheet.create({
  screen: { position: 'absolute', inset: 0 },
  search: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s3, borderBottomWidth: stroke.s2 },
  field: { borderRadius: radius.full, paddingHorizontal: spacing.s4 },
  grid: { paddingHorizontal: spacing.s2, paddingTop: spacing.s4 },
  status: { paddingTop: spacing.s10 },
  target: {
    width: '33.33%',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s2,
    paddingBottom: spacing.s5,
  },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: CHECK_BADGE_SIZE,
    height: CHECK_BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
  send: { borderRadius: radius.r7 },
  footer: { paddingHorizontal: spacing.s4, paddingTop: spacing.s3 },
});
