import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { ClapIcon } from '#/design/icons/ClapIcon';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ReactionCount } from '../entries/ReactionCount';
import { useEntryReactions } from '../queries';
import type { CompetitionEntryDetail } from '../records';

interface EntryActionsProps {
  entry: CompetitionEntryDetail;
  /** When the entry came. */
  knownAt: number;
  /** Decides whether the clap counts. */
  onClap: (clap: () => void) => void;
  onComment: () => void;
  onShare: () => void;
}

export function EntryActions({ entry, knownAt, onClap, onComment, onShare }: EntryActionsProps) {
  const t = useTranslation('Feed.competitionEntries');
  const { colors } = useTheme().theme;
  const reactions = useEntryReactions(entry, knownAt);
  return (
    <View style={styles.row}>
      <ReactionCount
        Icon={ClapIcon}
        size={22}
        label={t('clap')}
        count={reactions.claps}
        isOn={reactions.hasClapped}
        onPress={() => onClap(() => void reactions.toggleClap())}
      />
      <ReactionCount
        Icon={CommentIcon}
        size={22}
        label={t('commentsLabel')}
        count={reactions.comments}
        onPress={onComment}
      />
      <IconButton
        Icon={ShareIcon}
        label={t('share')}
        size={22}
        color={colors.textSecondary}
        onPress={onShare}
      />
      <Text variant="p2" color={colors.textSecondary} style={styles.date}>
        {formatDay(entry.createdAt)}
      </Text>
    </View>
  );
}

/** "Mar 4, 2026", in both languages like the competition's last day. */
function formatDay(moment: string | null | undefined): string {
  const date = new Date(moment ?? '');
  if (Number.isNaN(date.getTime())) return '';
  return date.toLocaleDateString('en-US', { year: 'numeric', month: 'short', day: 'numeric' });
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
  },
  date: { marginLeft: 'auto' },
});
