/*
 * Shows a form's cover in one of two states: the picture with an edit button below it, or an empty
 * box that can be pressed to add one. Both call the same `onEdit`, and the field keeps no state of
 * its own: the caller passes the new `imageUri` and says through `isChoosing` when a choice is
 * under way.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { useFieldLook } from '#/design/fieldLook';
import { ImageFile } from '#/design/icons/ImageFile';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, spacing, stroke } from '#/design/tokens';
import { IMAGE_CROP } from '../cropping/cropGeometry';

interface CoverImageFieldProps {
  imageUri: string | undefined;
  /** Adds a cover, or changes it. */
  onEdit: () => void;
  /** While the camera or the library opens. */
  isChoosing?: boolean;
  /** Whose texts the field has. */
  translationNamespace?: 'Feed.artistOwnerProfile.newEvent' | 'CreatePledge';
}

/** The cover of a form. */
export function CoverImageField({
  imageUri,
  onEdit,
  isChoosing = false,
  translationNamespace = 'Feed.artistOwnerProfile.newEvent',
}: CoverImageFieldProps) {
  // Each namespace the prop allows has to hold `coverImage`, `editCover` and `addCoverImage`.
  const t = useTranslation(translationNamespace);
  const { colors } = useTheme().theme;
  // The empty box takes this look whole, with its border colour replaced by the later `outline`
  // entry. The picture takes only the corner radius.
  const look = useFieldLook();
  // The branch below depends on this source, not on `imageUri`: an address that yields no source
  // shows the empty box.
  const cover = getImageSource(imageUri);
  return (
    <View style={styles.column}>
      <Text variant="p2" color={colors.textSecondary}>
        {t('coverImage')}
      </Text>
      {cover ? (
        <>
          <View style={[styles.frame, { borderRadius: look.borderRadius }]}>
            <FillingPicture source={cover} />
          </View>
          <Button
            size="sm"
            variant="outline"
            title={t('editCover')}
            loading={isChoosing}
            onPress={onEdit}
            style={styles.edit}
          />
        </>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('addCoverImage')}
          disabled={isChoosing}
          onPress={onEdit}
          style={({ pressed }) => [
            styles.frame,
            styles.empty,
            look,
            { borderColor: colors.outline },
            pressed && { opacity: PRESSED_OPACITY },
          ]}
        >
          {isChoosing ? (
            <Loader />
          ) : (
            <>
              <ImageFile width={36} height={36} color={colors.textSecondary} />
              <Text color={colors.textSecondary}>{t('addCoverImage')}</Text>
            </>
          )}
        </Pressable>
      )}
    </View>
  );
}

/**
 * Picture and empty box share `frame`, so the box already has the proportions of the cover that
 * will fill it.
 */
const styles = StyleSheet.create({
  column: { gap: spacing.s2 },
  frame: { aspectRatio: IMAGE_CROP.COVER_ASPECT_RATIO, overflow: 'hidden' },
  empty: { alignItems: 'center', justifyContent: 'center', gap: spacing.s2, borderWidth: stroke.s2 },
  edit: { alignSelf: 'center' },
});
