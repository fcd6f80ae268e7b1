import { Pressable, ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { PostBottomSheet } from '#/design/components/PostBottomSheet';
import { Text } from '#/design/components/Text';
import { CloseCross } from '#/design/icons/CloseCross';
import { ImageFile } from '#/design/icons/ImageFile';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, textVariants } from '#/design/tokens';
import { toFeedAuthor } from '#/features/catalogue/posts/mappers';
import { ImageCropper } from '#/features/media/cropping/ImageCropper';
import { PhotoSourceModal } from '#/features/media/photos/PhotoSourceModal';
import { useProfile } from '#/features/profiles/queries';
import { ExclusiveCard } from '../components/ExclusiveCard';
import { FormPending } from '../components/FormPending';
import type { ContentSheetProps } from '../contentSheet';
import { usePostForm } from './usePostForm';

const AVATAR_SIZE = 40;
const COMPOSER_MIN_HEIGHT = 237;
const THUMBNAIL_SIZE = 111;

/** A text with one to ten photos, new or to be changed. */
export function NewPostBottomSheet(sheet: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  const post = usePostForm(sheet);
  const { form, change } = post;
  const isEdit = sheet.itemId !== null;

  return (
    <PostBottomSheet
      isOpen={sheet.isOpen}
      onClose={post.discard}
      title={isEdit ? t('editTitle') : t('title')}
      closeLabel={t('close')}
      submitLabel={isEdit ? t('saveChanges') : t('submit')}
      onSubmit={post.submit}
      isFileComing={post.photoChoice.isChoosing}
      hasUnsavedChanges={post.hasUnsavedChanges}
      discard={{
        title: t('discard.title'),
        message: t('discard.message'),
        confirm: t('discard.confirm'),
        cancel: t('discard.cancel'),
      }}
      pending={!form && <FormPending start={post.start} />}
      overlay={
        <>
          <PhotoSourceModal
            {...post.photoChoice.sourceModal}
            title={t('photoSourceTitle')}
            subtitle={t('photoSourceSubtitle')}
          />
          <ImageCropper {...post.cropper} aspectRatio={1} fitMode="contain" />
        </>
      }
    >
      {form && (
        <>
          <Author />
          <Composer
            text={form.text}
            onChangeText={(text) => change({ text })}
            isFull={post.isFull}
            onAddPhoto={post.addPhoto}
          />
          <Photos
            uris={[...form.keptImages, ...form.newPhotos.map(({ uri }) => uri)]}
            isMoreComing={post.photoChoice.isChoosing}
            onRemove={(removed) =>
              change({
                keptImages: form.keptImages.filter((uri) => uri !== removed),
                newPhotos: form.newPhotos.filter(({ uri }) => uri !== removed),
              })
            }
          />
          <ExclusiveCard
            label={t('exclusive')}
            value={form.isExclusive}
            onChange={(isExclusive) => change({ isExclusive })}
          />
        </>
      )}
    </PostBottomSheet>
  );
}

function Author() {
  const { data: profile } = useProfile();
  const { name, avatar } = toFeedAuthor(profile);
  return (
    <View style={styles.author}>
      <Picture source={avatar} style={styles.avatar} />
      <Text variant="pSemiBold" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
    </View>
  );
}

interface ComposerProps {
  text: string;
  onChangeText: (text: string) => void;
  isFull: boolean;
  onAddPhoto: () => void;
}

function Composer({ text, onChangeText, isFull, onAddPhoto }: ComposerProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.composer, { backgroundColor: colors.raised }]}>
      <TextInput
        multiline
        value={text}
        onChangeText={onChangeText}
        accessibilityLabel={t('placeholder')}
        placeholder={t('placeholder')}
        placeholderTextColor={colors.placeholder}
        style={[textVariants.p, styles.text, { color: colors.textPrimary }]}
      />
      <Pressable
        accessibilityRole="button"
        onPress={onAddPhoto}
        style={[styles.addPhoto, { backgroundColor: colors.control }, isFull && styles.full]}
      >
        <ImageFile width={16} height={16} color={colors.textPrimary} />
        <Text variant="p2SemiBold">{t('addPhoto')}</Text>
      </Pressable>
    </View>
  );
}

interface PhotosProps {
  uris: readonly string[];
  /** The phone is still getting what was chosen. */
  isMoreComing: boolean;
  onRemove: (uri: string) => void;
}

function Photos({ uris, isMoreComing, onRemove }: PhotosProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  const { colors } = useTheme().theme;
  if (uris.length === 0 && !isMoreComing) return null;
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
    >
      <View style={styles.photos}>
        {uris.map((uri) => (
          <View key={uri} testID="post-photo">
            <Picture
              source={{ uri }}
              contentFit="contain"
              style={[styles.photo, { backgroundColor: colors.control }]}
            />
            <IconButton
              Icon={CloseCross}
              label={t('close')}
              size={10}
              look="onPicture"
              circle={22}
              style={styles.remove}
              onPress={() => onRemove(uri)}
            />
          </View>
        ))}
        {isMoreComing && (
          <View style={[styles.photo, styles.coming, { backgroundColor: colors.control }]}>
            <Loader />
          </View>
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  author: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: radius.full },
  name: { flex: 1 },
  composer: {
    minHeight: COMPOSER_MIN_HEIGHT,
    gap: spacing.s3,
    padding: spacing.s3,
    borderRadius: radius.r6,
  },
  text: { flex: 1, textAlignVertical: 'top', padding: 0 },
  addPhoto: {
    flexDirection: 'row',
    alignSelf: 'flex-start',
    alignItems: 'center',
    gap: spacing.s2,
    minHeight: 36,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.full,
  },
  full: { opacity: 0.5 },
  strip: { flexGrow: 0 },
  photos: { flexDirection: 'row', gap: spacing.s2 },
  photo: { width: THUMBNAIL_SIZE, height: THUMBNAIL_SIZE, borderRadius: radius.r4 },
  coming: { alignItems: 'center', justifyContent: 'center' },
  remove: { position: 'absolute', top: spacing.s1, right: spacing.s1 },
});
