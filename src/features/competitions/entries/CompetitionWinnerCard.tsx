/*
 * Shows the winning entry of a competition in a card with a crowned picture, a name and counts.
 * The picture and the name are separate buttons: the first passes the winner back to the parent,
 * the second the entry id and name. Claps and comments come from useEntryReactions, the hook the
 * rows use as well, rather than straight from the winner record.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { formatCount } from '#/core/texts/formatCount';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ClapIcon } from '#/design/icons/ClapIcon';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { CrownIcon } from '#/design/icons/CrownIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { useEntryReactions } from '../queries';
import type { CompetitionWinner } from '../records';

interface CompetitionWinnerCardProps {
  winner: CompetitionWinner;
  /**
   * When the winner data came; it goes to the reactions hook together with the counts.
   */
  knownAt: number;
  onPressEntry: (entryId: string, name: string) => void;
  onPressUser: (winner: CompetitionWinner) => void;
}

export function CompetitionWinnerCard({
  winner,
  knownAt,
  onPressEntry,
  onPressUser,
}: CompetitionWinnerCardProps) {
  const t = useTranslation('Feed.competitionEntries');
  const { colors } = useTheme().theme;
  // The record calls its entry entryId where the hook takes id; the spread supplies the two
  // counts.
  const { claps, comments } = useEntryReactions({ id: winner.entryId, ...winner }, knownAt);
  // An empty or missing name shows the translated word for winner, but onPressEntry then gets an
  // empty string, not this placeholder.
  const name = winner.name || t('winner');
  // The texts double as React keys below, and the label in each keeps them apart when both counts
  // are equal.
  const counts = [
    { Icon: ClapIcon, text: `${formatCount(claps)} ${t('clap')}` },
    { Icon: CommentIcon, text: `${formatCount(comments)} ${t('commentsLabel')}` },
  ];
  return (
    <View testID="competition-winner" style={[styles.card, { backgroundColor: colors.faint }]}>
      <Text variant="pSemiBold">{t('winner')}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t('goToProfile')}: ${name}`}
        onPress={() => onPressUser(winner)}
      >
        <Picture source={artistPicture(winner.imageUrl)} style={styles.picture} />
        <View style={styles.crown}>
          <CrownIcon width={30} height={30} />
        </View>
      </Pressable>
      <Text
        variant="h5"
        numberOfLines={1}
        role="button"
        onPress={() => onPressEntry(winner.entryId, winner.name ?? '')}
      >
        {name}
      </Text>
      <View style={styles.counts}>
        {counts.map(({ Icon, text }) => (
          <View key={text} style={[styles.count, { backgroundColor: colors.background }]}>
            <Icon width={16} height={16} color={colors.textPrimary} />
            <Text variant="p2">{text}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The crown is taken out of the flow and raised above the top, so it overlaps the picture without
 * moving it.
 */
const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: spacing.s4,
    margin: spacing.s4,
    padding: spacing.s4,
    borderRadius: radius.r7,
  },
  picture: {
    width: 88,
    height: 88,
    marginTop: spacing.s2,
    borderRadius: radius.full,
    borderWidth: 2,
    borderColor: palette.orange500,
  },
  crown: { position: 'absolute', top: -spacing.s3, alignSelf: 'center' },
  counts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.s3 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s2,
    borderRadius: radius.r4,
  },
});
