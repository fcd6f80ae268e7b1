import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { CHAT_SENDER, type ChatQuote } from '../records';
import { getReplyPreviewText } from './replyPreview';

interface ReplyQuoteProps {
  quote: ChatQuote;
  /** In a message of the viewer's. */
  isOwn: boolean;
  artistName?: string;
  color: string;
}

/** What a message answers. */
export function ReplyQuote({ quote, isOwn, artistName, color }: ReplyQuoteProps) {
  const t = useTranslation('Chats');
  const { theme, isDark } = useTheme();
  const [fill, bar] = isOwn
    ? ['rgba(0, 0, 0, 0.12)', palette.white100]
    : isDark
      ? [palette.blackAlpha30, palette.white100]
      : [palette.blackAlpha5, theme.colors.primary];
  return (
    <View
      testID="replied-quote-container"
      style={[styles.quote, { backgroundColor: fill, borderColor: bar }]}
    >
      <Text variant="pSemiBold" color={color} numberOfLines={1}>
        {quote.sender === CHAT_SENDER.USER
          ? t('thread.messageActions.you')
          : artistName || t('thread.messageActions.artistFallback')}
      </Text>
      <Text variant="p2" color={isOwn ? palette.whiteAlpha82 : theme.colors.textSecondary} numberOfLines={1}>
        {getReplyPreviewText(quote, artistName, t)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  quote: {
    gap: spacing.s0,
    marginBottom: spacing.s1,
    paddingVertical: spacing.s1,
    paddingHorizontal: spacing.s2,
    borderLeftWidth: 3,
    borderRadius: radius.r2,
  },
});
