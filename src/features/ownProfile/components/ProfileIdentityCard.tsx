import { StyleSheet, View } from 'react-native';
import { personPicture } from '#/core/images/personPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { EditButton } from '#/features/profiles/components/EditButton';
import { ProfileSection } from '#/features/profiles/components/ProfileSection';
import { buildHandle, stripAt } from '#/features/profiles/handles';
import type { UserProfile } from '#/features/profiles/records';

interface ProfileIdentityCardProps {
  profile: UserProfile;
  onEdit: () => void;
}

export function ProfileIdentityCard({ profile, onEdit }: ProfileIdentityCardProps) {
  const t = useTranslation('Profile');
  const { colors } = useTheme().theme;
  const name = profile.fullName.trim() || stripAt(profile.username) || t('defaults.name');
  const handle = buildHandle(profile.username) || t('defaults.handle');

  return (
    <ProfileSection style={styles.card}>
      <View style={styles.person}>
        <Picture
          source={personPicture(profile.profilePicture)}
          accessibilityLabel={t('accessibility.avatar', { name })}
          style={styles.avatar}
        />
        <View style={styles.names}>
          <Text variant="h5" maxFontSizeMultiplier={1.3}>
            {name}
          </Text>
          <Text color={colors.textTertiary} maxFontSizeMultiplier={1.3} numberOfLines={1}>
            {handle}
          </Text>
        </View>
      </View>
      <EditButton onPress={onEdit} />
    </ProfileSection>
  );
}

const styles = StyleSheet.create({
  // The button goes below a name that needs the whole width.
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: spacing.s3,
    minHeight: 112,
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, flexGrow: 1, flexShrink: 1 },
  avatar: { width: 72, height: 72, borderRadius: radius.full },
  names: { flexShrink: 1 },
});
