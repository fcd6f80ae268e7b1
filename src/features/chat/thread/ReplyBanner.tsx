/*
 * Shows a title and a preview of the message being answered, one line each, with a button that
 * calls onCancel. It keeps no state, so it stays until its parent stops drawing it.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { CloseCross } from '#/design/icons/CloseCross';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { getReplyPreviewText } from '../bubbles/replyPreview';
import { CHAT_SENDER, type ChatMessage } from '../records';

interface ReplyBannerProps {
  message: ChatMessage;
  artistName: string;
  onCancel: () => void;
}

/** Says what is being answered. */
export function ReplyBanner({ message, artistName, onCancel }: ReplyBannerProps) {
  const t = useTranslation('Chats');
  const { colors } = useTheme().theme;
  // An empty name counts as missing here, too, because of ||. Only the title uses this fallback;
  // the preview gets artistName as it came.
  const name = artistName || t('thread.messageActions.artistFallback');
  return (
    <View style={styles.banner}>
      <View style={styles.texts}>
        <Text variant="p2SemiBold" numberOfLines={1}>
          {message.sender === CHAT_SENDER.USER
            ? t('thread.messageActions.replyingToYou')
            : t('thread.messageActions.replyingTo', { name })}
        </Text>
        <Text variant="p2" color={colors.textSecondary} numberOfLines={1}>
          {getReplyPreviewText(message, artistName, t)}
        </Text>
      </View>
      <IconButton
        Icon={CloseCross}
        label={t('thread.messageActions.cancelReply')}
        size={14}
        onPress={onCancel}
      />
    </View>
  );
}

/**
 * The texts take all the width left over, so a long line is cut short and doesn't push the cancel
 * button out.
 */
const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingHorizontal: spacing.s2 },
  texts: { flex: 1 },
});
