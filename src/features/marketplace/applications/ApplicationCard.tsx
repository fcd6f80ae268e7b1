/*
 * Shows one application as a pressable card with the artist's picture, name, status, pitch and
 * date, and opens its details when pressed. The same facts are given twice: as visible texts, and
 * through `nameAndRest` as what a screen reader says for the whole card. A change to one should be
 * made in the other as well.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { personPicture } from '#/core/images/personPicture';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';
import { StatusBadge, useStatusName } from '../components/StatusBadge';
import type { BrandApplication } from './records';

/** Leads to all that the artist has sent in. */
export function ApplicationCard({ application }: { application: BrandApplication }) {
  const t = useTranslation('BrandProfile');
  // Gives the status as words for reading aloud. The badge takes the raw status and shows it by
  // itself.
  const nameOfStatus = useStatusName();
  const router = useRouter();
  const { colors } = useTheme().theme;
  // The id is renamed because the details route receives it as the parameter `applicationId`. An
  // empty `appliedDate` gets no line of its own, so the card is then one line shorter and has no
  // gap at its foot.
  const { id: applicationId, artistName, artistAvatar, pitchTitle, status, appliedDate } = application;
  return (
    <Pressable
      accessibilityRole="button"
      {...nameAndRest(
        artistName,
        nameOfStatus(status),
        t('recentApplications.appliedFor', { title: pitchTitle }),
        appliedDate,
      )}
      onPress={() => router.push({ pathname: ROUTES.APPLICATION_DETAILS, params: { applicationId } })}
      style={({ pressed }) => [
        styles.card,
        { backgroundColor: colors.raised },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <Picture
        source={personPicture(artistAvatar)}
        style={[styles.avatar, { backgroundColor: colors.surfaceDisabled }]}
      />
      <View style={styles.texts}>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.name}>
            {artistName}
          </Text>
          <StatusBadge status={status} />
        </View>
        <Text variant="p2" numberOfLines={1} color={colors.textSecondary}>
          {t('recentApplications.appliedFor', { title: pitchTitle })}
        </Text>
        {appliedDate !== '' && (
          <Text variant="p2" color={colors.textTertiary}>
            {appliedDate}
          </Text>
        )}
      </View>
    </Pressable>
  );
}

/**
 * `texts` takes the width left by the 48-point picture. Inside it, `flexGrow` on the name pushes
 * the badge to the right edge while both fit on one line, and `maxWidth` holds a long name to the
 * width of the row, where it is cut to one line.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.r6,
  },
  avatar: { width: 48, height: 48, borderRadius: radius.full },
  texts: { flex: 1, gap: spacing.s0 },
  // Beside a long name, or one in large letters, the badge has no room: it goes below.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.s2 },
  name: { flexGrow: 1, maxWidth: '100%', fontFamily: fontFamily.semiBold },
});
