import { Pressable, StyleSheet, View } from 'react-native';
import { personPicture } from '#/core/images/personPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { PRESSED_OPACITY, palette, radius, spacing } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';
import type { PledgeContributor } from '../records';

const SHOWN_COUNT = 7;

interface ContributorSummaryProps {
  contributors: readonly PledgeContributor[];
  onPress: () => void;
}

/** Some faces, and how many more there are. */
export function ContributorSummary({ contributors, onPress }: ContributorSummaryProps) {
  const t = useTranslation('PledgeDetail');
  const remaining = contributors.length - SHOWN_COUNT;
  return (
    <Pressable
      accessibilityRole="button"
      {...nameAndRest(t('contributed'), String(contributors.length))}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <View style={styles.faces}>
        {contributors.slice(0, SHOWN_COUNT).map(({ profileId, username, avatar }, index) => (
          <Picture key={profileId || username || index} source={personPicture(avatar)} style={styles.face} />
        ))}
        {remaining > 0 && (
          <View style={[styles.face, styles.others]}>
            <Text variant="link" color={palette.white100}>{`+${remaining}`}</Text>
          </View>
        )}
      </View>
      <Text variant="p2SemiBold">{t('contributed')}</Text>
    </Pressable>
  );
}

const FACE_SIZE = 23;
const OVERLAP = 8;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: spacing.s2 },
  faces: { flexDirection: 'row', paddingLeft: OVERLAP },
  face: {
    width: FACE_SIZE,
    height: FACE_SIZE,
    marginLeft: -OVERLAP,
    borderRadius: radius.full,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.whiteAlpha10,
    backgroundColor: palette.black700,
  },
  // Room for three digits.
  others: {
    width: undefined,
    minWidth: FACE_SIZE,
    paddingHorizontal: spacing.s0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.black900,
  },
});
