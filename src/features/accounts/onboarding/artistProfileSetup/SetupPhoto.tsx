import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { CameraIcon } from '#/design/icons/CameraIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import { ProfilePhotoChoice } from '#/features/media/photos/ProfilePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';

const AVATAR_SIZE = 115;

interface SetupPhotoProps {
  photo: UploadAsset | null;
  isLocked: boolean;
  choice: ProfilePhotoChoice;
}

/** The profile photo as a circle with a button below. Both open the choice. */
export function SetupPhoto({ photo, isLocked, choice }: SetupPhotoProps) {
  const t = useTranslation('ArtistProfileSetup');
  const { colors } = useTheme().theme;
  const { isChoosing } = choice;
  const button = {
    accessibilityRole: 'button',
    accessibilityLabel: photo ? t('editPhoto') : t('addPhoto'),
    disabled: isLocked || isChoosing,
    onPress: choice.open,
  } as const;

  return (
    <View style={styles.column}>
      {/* The button below says the same to screen readers. */}
      <Pressable
        {...button}
        tabIndex={-1}
        style={[styles.circle, { backgroundColor: colors.inputBackground }]}
      >
        {photo ? (
          <Picture
            source={{ uri: photo.uri }}
            accessibilityLabel={t('avatarLabel')}
            style={StyleSheet.absoluteFill}
          />
        ) : isChoosing ? (
          <ActivityIndicator color={colors.textSecondary} />
        ) : (
          <CameraIcon width={36} height={36} color={colors.textSecondary} />
        )}
      </Pressable>
      <Pressable
        {...button}
        style={({ pressed }) => [
          styles.pill,
          { backgroundColor: colors.pill },
          (pressed || isChoosing) && { opacity: PRESSED_OPACITY },
        ]}
      >
        {isChoosing ? (
          <ActivityIndicator size="small" color={colors.textSecondary} />
        ) : (
          <Text variant="p2SemiBold">{photo ? t('edit') : t('addPhoto')}</Text>
        )}
      </Pressable>
      <ProfilePhotoChoice {...choice} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.s3 },
  circle: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    overflow: 'hidden',
  },
  pill: {
    minWidth: 96,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
});
