import { StyleSheet, View } from 'react-native';
import { personPicture } from '#/core/images/personPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { radius, spacing } from '#/design/tokens';
import { ProfilePhotoChoice } from '#/features/media/photos/ProfilePhotoChoice';
import type { UploadAsset } from '#/features/media/uploads/records';

interface EditedPhotoProps {
  /** The profile's address of its picture; empty when it has none. */
  saved: string;
  /** The one that takes its place when the form is saved. */
  photo: UploadAsset | null;
  isLocked: boolean;
  choice: ProfilePhotoChoice;
}

export function EditedPhoto({ saved, photo, isLocked, choice }: EditedPhotoProps) {
  const t = useTranslation('EditProfile');

  return (
    <View style={styles.column}>
      <Picture
        source={personPicture(photo?.uri || saved)}
        accessibilityLabel={t('avatarLabel')}
        style={styles.picture}
      />
      <Button
        size="sm"
        variant="outline"
        title={t('edit')}
        accessibilityLabel={t('editPhoto')}
        loading={choice.isChoosing}
        disabled={isLocked}
        onPress={choice.open}
      />
      <ProfilePhotoChoice {...choice} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: spacing.s3 },
  picture: { width: 91, height: 91, borderRadius: radius.full },
});
