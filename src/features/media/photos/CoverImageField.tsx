import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ImageFile } from '#/design/icons/ImageFile';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke } from '#/design/tokens';
import { IMAGE_CROP } from '../cropping/cropGeometry';

interface CoverImageFieldProps {
  imageUri: string | null | undefined;
  /** Asks for a photo, the first or another one. */
  onEdit: () => void;
  /** Where its texts stand. */
  namespace?: 'Feed.artistOwnerProfile.newEvent' | 'CreatePledge';
}

/** The wide picture of an event or a pledge, in its form. */
export function CoverImageField({
  imageUri,
  onEdit,
  namespace = 'Feed.artistOwnerProfile.newEvent',
}: CoverImageFieldProps) {
  const t = useTranslation(namespace);
  const { colors } = useTheme().theme;
  return (
    <View style={styles.field}>
      <Text variant="p2">{t('coverImage')}</Text>
      {imageUri ? (
        <>
          <Picture source={{ uri: imageUri }} style={styles.frame} />
          <Button
            size="sm"
            variant="tertiary"
            title={t('editCover')}
            onPress={onEdit}
            style={[styles.edit, { backgroundColor: colors.control }]}
          />
        </>
      ) : (
        <Pressable
          accessibilityRole="button"
          onPress={onEdit}
          style={({ pressed }) => [
            styles.frame,
            styles.empty,
            { backgroundColor: colors.raised, borderColor: colors.line },
            pressed && styles.pressed,
          ]}
        >
          <ImageFile width={36} height={36} color={colors.textPrimary} />
          <Text variant="pSemiBold">{t('addCoverImage')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: spacing.s2 },
  frame: { width: '100%', aspectRatio: IMAGE_CROP.COVER_ASPECT_RATIO, borderRadius: radius.r6 },
  empty: { alignItems: 'center', justifyContent: 'center', gap: spacing.s2, borderWidth: stroke.s2 },
  pressed: { opacity: 0.7 },
  edit: { alignSelf: 'center' },
});
