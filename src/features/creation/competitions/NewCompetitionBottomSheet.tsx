import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { PostBottomSheet } from '#/design/components/PostBottomSheet';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { MediaUploadStep } from '#/features/competitions/participation/MediaUploadStep';
import { ImageCropper } from '#/features/media/cropping/ImageCropper';
import { FormPending } from '../components/FormPending';
import type { ContentSheetProps } from '../contentSheet';
import { CompetitionInfoStep, CompetitionMediaStep, CompetitionSettingsStep } from './CompetitionSteps';
import { COMPETITION_TOTAL_STEPS, useCompetitionForm } from './useCompetitionForm';

/** A competition in three steps: what it is about, when it runs, and how it looks. */
export function NewCompetitionBottomSheet(sheet: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newCompetition');
  const { colors } = useTheme().theme;
  const controller = useCompetitionForm(sheet);
  const { form, step, change, crops } = controller;
  const [isChoosingAudio, setIsChoosingAudio] = useState(false);
  const closeAudio = () => setIsChoosingAudio(false);
  const heading = sheet.itemId === null ? t('heading') : t('editHeading');

  return (
    <PostBottomSheet
      isOpen={sheet.isOpen}
      onClose={controller.discard}
      title={t('title')}
      closeLabel={step === 1 ? t('close') : t('back')}
      closeUsesBackIcon={step > 1}
      submitLabel={t('continue')}
      onSubmit={controller.handleContinue}
      isFileComing={controller.isPicking}
      stickySubmit={false}
      hasUnsavedChanges={controller.hasUnsavedChanges}
      discard={{
        title: t('discard.title'),
        message: t('discard.message'),
        confirm: t('discard.confirm'),
        cancel: t('discard.cancel'),
      }}
      pending={!form && <FormPending start={controller.start} />}
      overlay={
        <>
          <ImageCropper {...crops.coverCropper} copy={{ title: t('cropTitle') }} />
          <ImageCropper {...crops.feedCropper} copy={{ title: t('feedCropTitle') }} />
          <Window
            animationType="slide"
            visible={isChoosingAudio}
            onRequestClose={closeAudio}
            accessibilityLabel={t('audioUploadTitle')}
          >
            <View style={[styles.audioPage, { backgroundColor: colors.background }]}>
              <ScreenHeader title="" onBack={closeAudio} />
              <View style={styles.audioStep}>
                <MediaUploadStep
                  mediaType="audio"
                  selected={form?.audio && { uri: '', mimeType: '', filename: form.audio.name }}
                  onSelect={(file) => change({ audio: { name: file.filename, file } })}
                  onRemove={() => change({ audio: null })}
                  onContinue={closeAudio}
                />
              </View>
            </View>
          </Window>
        </>
      }
    >
      {form && (
        <>
          <StepProgress step={step} />
          <Text variant="h4" align={step === COMPETITION_TOTAL_STEPS ? 'center' : 'left'} role="heading">
            {step === COMPETITION_TOTAL_STEPS ? t('mediaHeading') : heading}
          </Text>
          {step === 1 && <CompetitionInfoStep form={form} controller={controller} />}
          {step === 2 && <CompetitionSettingsStep form={form} controller={controller} />}
          {step === COMPETITION_TOTAL_STEPS && (
            <CompetitionMediaStep
              form={form}
              controller={controller}
              onOpenAudio={() => setIsChoosingAudio(true)}
            />
          )}
        </>
      )}
    </PostBottomSheet>
  );
}

function StepProgress({ step }: { step: number }) {
  const t = useTranslation('Feed.artistOwnerProfile.newCompetition');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.progress}>
      <View style={styles.bars}>
        {Array.from({ length: COMPETITION_TOTAL_STEPS }, (_, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a bar is its place.
            key={index}
            style={[styles.bar, { backgroundColor: index < step ? colors.primary : colors.line }]}
          />
        ))}
      </View>
      <Announcement variant="p2" color={colors.textSecondary}>
        {t('stepProgress', { step, total: COMPETITION_TOTAL_STEPS })}
      </Announcement>
    </View>
  );
}

const styles = StyleSheet.create({
  audioPage: { flex: 1 },
  audioStep: { flex: 1, gap: spacing.s3, padding: spacing.s4, paddingBottom: spacing.s8 },
  progress: { gap: spacing.s2 },
  bars: { flexDirection: 'row', gap: spacing.s2 },
  bar: { flex: 1, height: 4, borderRadius: radius.full },
});
