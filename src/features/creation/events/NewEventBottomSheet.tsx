import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Input } from '#/design/components/Input';
import { LocationPicker } from '#/design/components/LocationPicker';
import { PostBottomSheet } from '#/design/components/PostBottomSheet';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ImageCropper } from '#/features/media/cropping/ImageCropper';
import { CoverImageField } from '#/features/media/photos/CoverImageField';
import { PhotoSourceModal } from '#/features/media/photos/PhotoSourceModal';
import { ExclusiveCard } from '../components/ExclusiveCard';
import { FormPending } from '../components/FormPending';
import type { ContentSheetProps } from '../contentSheet';
import { DateTimeFields } from './DateTimeFields';
import { TicketLinksFields } from './TicketLinksFields';
import { useEventForm } from './useEventForm';

const DETAILS_MIN_HEIGHT = 120;

/** A concert or another event, new or to be changed. */
export function NewEventBottomSheet(sheet: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newEvent');
  const { colors } = useTheme().theme;
  const event = useEventForm(sheet);
  const { form, change, coverCrops, coverUri } = event;
  const isEdit = sheet.itemId !== null;

  return (
    <PostBottomSheet
      isOpen={sheet.isOpen}
      onClose={event.discard}
      title={isEdit ? t('editTitle') : t('title')}
      closeLabel={t('close')}
      submitLabel={isEdit ? t('saveChanges') : t('submit')}
      onSubmit={() => void event.submit()}
      loading={event.isSubmitting}
      isFileComing={coverCrops.isChoosing}
      hasUnsavedChanges={event.hasUnsavedChanges}
      discard={{
        title: t('discard.title'),
        message: t('discard.message'),
        confirm: t('discard.confirm'),
        cancel: t('discard.cancel'),
      }}
      pending={!form && <FormPending start={event.start} />}
      overlay={
        <>
          <PhotoSourceModal
            {...coverCrops.sourceModal}
            title={coverUri ? t('editCover') : t('addCoverImage')}
            subtitle={coverUri ? t('editCoverSubtitle') : t('addCoverSubtitle')}
          />
          <ImageCropper {...coverCrops.coverCropper} copy={{ title: t('cropTitle') }} />
          <ImageCropper {...coverCrops.feedCropper} copy={{ title: t('feedCropTitle') }} />
        </>
      }
    >
      {form && (
        // What is typed while the address is looked up wouldn't go along.
        <View style={[styles.form, event.isSubmitting && styles.locked]}>
          <Input
            label={t('eventTitle')}
            placeholder={t('titlePlaceholder')}
            value={form.title}
            onChangeText={(title) => change({ title })}
          />
          <DateTimeFields form={form} change={change} isEdit={isEdit} />
          <Input
            label={t('venue')}
            placeholder={t('venuePlaceholder')}
            value={form.venueName}
            onChangeText={(venueName) => change({ venueName })}
          />
          <View style={styles.address}>
            <Text variant="p2" color={colors.textSecondary}>
              {t('address')}
            </Text>
            <LocationPicker placeholder={t('addressPlaceholder')} {...event.addressField} />
          </View>
          <Input
            multiline
            scrollEnabled={false}
            label={t('details')}
            placeholder={t('detailsPlaceholder')}
            value={form.details}
            onChangeText={(details) => change({ details })}
            style={styles.details}
          />
          <TicketLinksFields links={form.ticketLinks} onChange={(ticketLinks) => change({ ticketLinks })} />
          <CoverImageField
            imageUri={coverUri ?? undefined}
            isChoosing={coverCrops.isChoosing}
            onEdit={coverCrops.open}
          />
          <ExclusiveCard
            label={t('exclusive')}
            value={form.isExclusive === true}
            onChange={(isExclusive) => change({ isExclusive })}
          />
        </View>
      )}
    </PostBottomSheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.s4 },
  locked: { pointerEvents: 'none', opacity: 0.7 },
  // The suggestions hang over what follows.
  address: { gap: spacing.s1, zIndex: 1 },
  details: { minHeight: DETAILS_MIN_HEIGHT, textAlignVertical: 'top' },
});
