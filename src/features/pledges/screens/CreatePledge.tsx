import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { AmountField } from '#/design/components/AmountField';
import { Announcement } from '#/design/components/Announcement';
import { Button } from '#/design/components/Button';
import { FormScrollView } from '#/design/components/FormScrollView';
import { GenericModal } from '#/design/components/GenericModal';
import { Input } from '#/design/components/Input';
import { LocationPicker } from '#/design/components/LocationPicker';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { SentBefore } from '#/design/components/SentBefore';
import { Text } from '#/design/components/Text';
import { InfoIcon } from '#/design/icons/InfoIcon';
import { ABOVE_SUBMIT, useKeepNoticesAbove } from '#/design/noticePlace';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing } from '#/design/tokens';
import { CoverImageField } from '#/features/media/photos/CoverImageField';
import { PhotoSourceModal } from '#/features/media/photos/PhotoSourceModal';
import { PledgePending } from '../components/PledgePending';
import { ArtistField } from '../pledgeForm/ArtistField';
import { EndDateField } from '../pledgeForm/EndDateField';
import { FormField } from '../pledgeForm/FormField';
import { PLEDGE_DESCRIPTION_MAX_LENGTH } from '../pledgeForm/pledgeForm';
import { useCreatePledgeForm } from '../pledgeForm/useCreatePledgeForm';

/** A fan's new pledge, or one of theirs to be changed. */
export function CreatePledge() {
  const t = useTranslation('CreatePledge');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot() + spacing.s6;
  useKeepNoticesAbove(ABOVE_SUBMIT);
  const form = useCreatePledgeForm();
  const { fields, errors, isEditMode, isSaving } = form;
  const leave = () => navigateBackOrReplace(router, ROUTES.MY_PLEDGES);

  return (
    <AboveKeyboard style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={t(isEditMode ? 'editTitle' : 'title')} onBack={leave} />
      <FormScrollView contentContainerStyle={[styles.form, { paddingBottom }]}>
        <SentBefore when={form.isFromBefore} />
        {/* What is changed while the form is being saved would be lost. */}
        <View style={[styles.fields, isSaving && styles.locked]}>
          <Input
            label={t('pledgeTitle')}
            placeholder={t('titlePlaceholder')}
            value={fields.title}
            onChangeText={form.handleTitleChange}
            editable={!isSaving}
            error={errors.title}
          />
          <View>
            <Input
              label={t('pledgeDescription')}
              placeholder={t('descriptionPlaceholder')}
              value={fields.description}
              onChangeText={form.handleDescriptionChange}
              onBlur={form.handleDescriptionBlur}
              editable={!isSaving}
              error={errors.description}
              multiline
              maxLength={PLEDGE_DESCRIPTION_MAX_LENGTH}
              style={styles.description}
            />
            <Text variant="infoText" align="right" color={colors.textTertiary}>
              {`${fields.description.length}/${PLEDGE_DESCRIPTION_MAX_LENGTH}`}
            </Text>
          </View>
          <FormField label={t('targetAmount')} error={form.amountError ?? errors.targetAmount}>
            <AmountField
              placeholder={t('amountPlaceholder')}
              unit={t('currency')}
              value={fields.amount}
              onChangeText={form.handleAmountChange}
              editable={!isSaving}
            />
          </FormField>
          <FormField label={t('endDate')} error={errors.endDate}>
            <EndDateField endDate={fields.endDate} onChange={form.handleDateSelect} />
          </FormField>
          <FormField label={t('location')} style={styles.place}>
            <LocationPicker
              placeholder={t('locationPlaceholder')}
              value={fields.location}
              onChange={form.setLocation}
            />
          </FormField>
          <FormField label={t('suggestedArtist')}>
            <ArtistField
              artist={fields.artist}
              onChoose={() => router.push(ROUTES.SUGGESTED_ARTISTS)}
              onRemove={form.removeArtist}
            />
          </FormField>
          <CoverImageField
            translationNamespace="CreatePledge"
            imageUri={form.coverUri}
            isChoosing={form.photoChoice.isChoosing}
            onEdit={form.photoChoice.open}
          />
        </View>
        <View style={styles.info}>
          <InfoIcon width={16} height={16} color={colors.textSecondary} />
          <Text variant="p2" color={colors.textSecondary} style={styles.infoText}>
            {t('infoText')}
          </Text>
        </View>
        {errors.general && (
          <Announcement align="center" color={colors.error}>
            {errors.general}
          </Announcement>
        )}
        {form.missingRecord ? (
          <View style={styles.pending}>
            <PledgePending pledge={form.missingRecord} />
          </View>
        ) : (
          <Button
            size="lg"
            title={t(isEditMode ? 'savePledge' : 'createPledge')}
            loading={isSaving || form.photoChoice.isChoosing}
            onPress={form.handleCreate}
          />
        )}
      </FormScrollView>
      <PhotoSourceModal
        {...form.photoChoice.sourceModal}
        title={t(form.coverUri ? 'editCover' : 'addCoverImage')}
        subtitle={t(form.coverUri ? 'editCoverSubtitle' : 'addCoverSubtitle')}
      />
      <GenericModal
        visible={form.hasSaved}
        title={t(isEditMode ? 'updateSuccessTitle' : 'successTitle')}
        message={t(isEditMode ? 'updateSuccessMessage' : 'successMessage')}
        confirmText={t('close')}
        confirmColor={palette.orange500}
        onConfirm={leave}
        onClose={leave}
      />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  form: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingTop: spacing.s4 },
  fields: { gap: spacing.s5 },
  locked: { pointerEvents: 'none', opacity: 0.6 },
  description: { minHeight: 104, textAlignVertical: 'top' },
  // The suggested places hang out over the fields below.
  place: { zIndex: 1 },
  info: { flexDirection: 'row', gap: spacing.s2 },
  infoText: { flex: 1 },
  pending: { minHeight: 57, alignItems: 'center', justifyContent: 'center', gap: spacing.s3 },
});
