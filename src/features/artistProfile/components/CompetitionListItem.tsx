/*
 * Draws one competition as a row in a list that can be locked. The countdown and the number of
 * entries are worked out once and used twice: as the facts handed to LockedRow together with the
 * title, and as the visible badge and text inside it. LockedRow also receives the locked state and
 * the press, so this component makes no decision of its own about either.
 */
import { StyleSheet, View } from 'react-native';
import { useCountdown } from '#/core/dates/useCountdown';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { LockedRow } from '#/design/components/LockedRow';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { StarIcon } from '#/design/icons/StarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { TimerBadge } from '#/features/competitions/components/TimerBadge';
import type { CompetitionSummary } from '#/features/competitions/records';
import { formatCompetitionRemainingTime } from '#/features/competitions/timing';

interface CompetitionListItemProps {
  competition: CompetitionSummary;
  isLocked: boolean;
  onPress: () => void;
}

export function CompetitionListItem({ competition, isLocked, onPress }: CompetitionListItemProps) {
  const t = useTranslation('Feed.competitionCard');
  const { colors } = useTheme().theme;
  const { title, endDate, isExclusive } = competition;
  // A competition without a participants list is treated like one with an empty list, so the code
  // below can read its length and slice it.
  const participants = competition.participants ?? [];
  const countdown = useCountdown(() => formatCompetitionRemainingTime(endDate));
  // Becomes false instead of a text when nobody takes part, and the same value then hides the
  // whole block of avatars. With 7 participants it starts with "+7", the full count, while at most
  // five pictures are drawn beside it.
  const entries = participants.length > 0 && `+${participants.length} ${t('entriesLabel')}`;
  return (
    <LockedRow label={title} facts={[countdown.timeLeft, entries]} isLocked={isLocked} onPress={onPress}>
      <View style={styles.signs}>
        {isExclusive && <StarIcon width={22} height={22} color={colors.primary} fill={colors.primary} />}
        <TimerBadge {...countdown} />
      </View>
      <Text variant="h4">{title}</Text>
      {entries && (
        <View style={styles.entries}>
          <View style={styles.avatars}>
            {participants.slice(0, SHOWN_AVATARS).map(({ avatar }, index) => (
              <Picture
                // biome-ignore lint/suspicious/noArrayIndexKey: somebody can take part more than once.
                key={index}
                source={artistPicture(avatar)}
                style={[styles.avatar, { borderColor: colors.background }]}
              />
            ))}
          </View>
          <Text variant="p2" color={colors.textSecondary}>
            {entries}
          </Text>
        </View>
      )}
    </LockedRow>
  );
}

const SHOWN_AVATARS = 5;
/**
 * Each avatar is pulled left by this much, so it covers part of the one before. The row's left
 * padding has the same size and makes up for the first avatar's shift; change both together or the
 * first one sticks out.
 */
const OVERLAP = spacing.s2;

const styles = StyleSheet.create({
  signs: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  entries: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  avatars: { flexDirection: 'row', paddingLeft: OVERLAP },
  avatar: { width: 24, height: 24, marginLeft: -OVERLAP, borderRadius: radius.full, borderWidth: 2 },
});
