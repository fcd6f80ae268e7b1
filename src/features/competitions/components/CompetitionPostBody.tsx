import { Pressable, StyleSheet, View } from 'react-native';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import type { ImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CardButton } from '#/design/components/CardButton';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { palette, radius, spacing } from '#/design/tokens';
import { getFeedCompetitionEntrants } from '../entrants';
import { CompetitionCountdown } from './CompetitionCountdown';

interface CompetitionPostBodyProps {
  title: string;
  endDate: string;
  participantAvatars: readonly ImageSource[];
  /** The number of avatars when absent. */
  entryCount?: number;
  onSeeDetails: () => void;
  onEntriesPress?: () => void;
}

/** The competition on its feed card: the time left, who takes part, and the way in. */
export function CompetitionPostBody({
  title,
  endDate,
  participantAvatars,
  entryCount,
  onSeeDetails,
  onEntriesPress,
}: CompetitionPostBodyProps) {
  const t = useTranslation('Feed');
  return (
    <View style={styles.body}>
      <View style={styles.text}>
        <Text variant="pSemiBold" color={palette.white100} numberOfLines={2}>
          {title}
        </Text>
        <CompetitionCountdown endDate={endDate} />
        <Entrants avatars={participantAvatars} total={entryCount} onPress={onEntriesPress} />
      </View>
      <CardButton
        title={t('actions.seeDetails')}
        label={t('accessibility.seeEventDetails', { title })}
        onPress={onSeeDetails}
      />
    </View>
  );
}

interface EntrantsProps {
  avatars: readonly ImageSource[];
  total?: number;
  onPress?: () => void;
}

function Entrants({ avatars, total, onPress }: EntrantsProps) {
  const t = useTranslation('Feed');
  const entrants = getFeedCompetitionEntrants(avatars, total);
  if (entrants.avatars.length === 0 && !entrants.showOverflow) return null;

  return (
    <Pressable
      testID="competition-entries"
      accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
      accessibilityLabel={t('competitionEntries.entriesCount', { count: total ?? avatars.length })}
      disabled={!onPress}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={styles.entrants}
    >
      {entrants.avatars.map((avatar, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: lists hand a card on, and its portraits are kept for the next faces.
        <Picture key={index} source={avatar} style={styles.entrant} />
      ))}
      {entrants.showOverflow && (
        <View style={[styles.entrant, styles.overflow]}>
          <Text variant="link" color={palette.white100}>
            {t('competitionCard.participantOverflowLabel')}
          </Text>
        </View>
      )}
    </Pressable>
  );
}

const AVATAR_SIZE = 23;
const AVATAR_OVERLAP = 8;

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.s3 },
  text: { flex: 1, gap: spacing.s2 },
  entrants: { flexDirection: 'row', alignSelf: 'flex-start', paddingLeft: AVATAR_OVERLAP },
  entrant: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    marginLeft: -AVATAR_OVERLAP,
    borderRadius: radius.full,
    backgroundColor: palette.black700,
  },
  overflow: { alignItems: 'center', justifyContent: 'center' },
});
