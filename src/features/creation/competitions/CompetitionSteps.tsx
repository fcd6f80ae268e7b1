import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { formatDateDDMMYY } from '#/core/dates/calendar';
import { parseDateString } from '#/core/dates/dateText';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CalendarPickerModal } from '#/design/components/CalendarPickerModal';
import { IconButton } from '#/design/components/IconButton';
import { Input } from '#/design/components/Input';
import { Loader } from '#/design/components/Loader';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { ChevronRight } from '#/design/icons/ChevronRight';
import { CloseCross } from '#/design/icons/CloseCross';
import { ImageFile } from '#/design/icons/ImageFile';
import { useTheme } from '#/design/theme/ThemeProvider';
import { FIELD_HEIGHT, palette, radius, spacing } from '#/design/tokens';
import { COMPETITION_ENTRY_METHODS } from '#/features/competitions/records';
import { ShortVideo } from '#/features/playback/videos/ShortVideo';
import { chosen } from '#/platform/readAloud';
import { ExclusiveCard } from '../components/ExclusiveCard';
import type { CompetitionForm } from './competitionUpload';
import type { CompetitionFormController } from './useCompetitionForm';

interface StepProps {
  form: CompetitionForm;
  controller: CompetitionFormController;
}

const NAMESPACE = 'Feed.artistOwnerProfile.newCompetition';

/** What it is about. */
export function CompetitionInfoStep({ form, controller: { change } }: StepProps) {
  const t = useTranslation(NAMESPACE);
  return (
    <>
      <Input
        label={t('titleLabel')}
        placeholder={t('titlePlaceholder')}
        maxLength={100}
        value={form.title}
        onChangeText={(title) => change({ title })}
      />
      <Input
        multiline
        scrollEnabled={false}
        label={t('shortInfoLabel')}
        placeholder={t('shortInfoPlaceholder')}
        maxLength={300}
        value={form.shortInfo}
        onChangeText={(shortInfo) => change({ shortInfo })}
        style={styles.shortInfo}
      />
      <Input
        multiline
        scrollEnabled={false}
        label={t('descriptionLabel')}
        placeholder={t('descriptionPlaceholder')}
        maxLength={2000}
        value={form.description}
        onChangeText={(description) => change({ description })}
        style={styles.description}
      />
    </>
  );
}

/** When it runs, and what people can enter. */
export function CompetitionSettingsStep({ form, controller }: StepProps) {
  const t = useTranslation(NAMESPACE);
  const { colors } = useTheme().theme;
  const [picker, setPicker] = useState<'startDate' | 'endDate' | null>(null);
  const firstDay = (picker === 'endDate' && parseDateString(form.startDate)) || 'today';

  const select = (day: Date) => {
    if (picker === 'startDate') controller.handleStartDateSelect(day);
    else controller.handleEndDateSelect(day);
    setPicker(null);
  };

  return (
    <>
      <Text variant="p2SemiBold">{t('datesLabel')}</Text>
      <View style={styles.row}>
        {(['startDate', 'endDate'] as const).map((name) => {
          const day = parseDateString(form[name]);
          return (
            <Pressable
              key={name}
              accessibilityRole="button"
              accessibilityLabel={t(name)}
              onPress={() => setPicker(name)}
              style={[styles.date, { backgroundColor: colors.raised }]}
            >
              <Text color={day ? colors.textPrimary : colors.placeholder}>
                {day ? formatDateDDMMYY(day) : t('datePlaceholder')}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <Text variant="p2SemiBold">{t('entryMethodsLabel')}</Text>
      <View style={styles.row}>
        {COMPETITION_ENTRY_METHODS.map((method) => {
          const isOn = form.entryMethods.includes(method);
          return (
            <Pressable
              key={method}
              accessibilityRole="button"
              {...chosen(isOn)}
              onPress={() => controller.toggleEntryMethod(method)}
              style={[styles.pill, { backgroundColor: isOn ? colors.pillSelected : colors.raised }]}
            >
              <Text variant="p2SemiBold" color={isOn ? colors.onPillSelected : colors.textPrimary}>
                {t(`entryMethods.${method}`)}
              </Text>
            </Pressable>
          );
        })}
      </View>
      <CalendarPickerModal
        visible={picker !== null}
        selectedDate={picker && parseDateString(form[picker])}
        minimumDate={firstDay}
        onSelect={select}
        onClose={() => setPicker(null)}
      />
    </>
  );
}

/** The picture or video at its top, and a sound. */
export function CompetitionMediaStep({
  form,
  controller,
  onOpenAudio,
}: StepProps & { onOpenAudio: () => void }) {
  const t = useTranslation(NAMESPACE);
  const { colors } = useTheme().theme;
  const { media, audio } = form;
  return (
    <>
      {media ? (
        <View style={styles.preview}>
          {media.type === 'video' ? (
            <ShortVideo uri={media.uri} />
          ) : (
            <Picture source={{ uri: media.uri }} style={StyleSheet.absoluteFill} />
          )}
          <IconButton
            Icon={CloseCross}
            label={t('removeMedia')}
            size={14}
            look="onPicture"
            circle={32}
            style={styles.remove}
            onPress={() => controller.change({ media: null })}
          />
        </View>
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('uploadMedia')}
          onPress={controller.pickMedia}
          style={[styles.box, { backgroundColor: colors.raised, borderColor: colors.border }]}
        >
          {controller.isPicking ? (
            <Loader />
          ) : (
            <>
              <ImageFile width={64} height={64} color={colors.textSecondary} />
              <Text align="center">{t('uploadMedia')}</Text>
            </>
          )}
        </Pressable>
      )}
      {(audio || media?.type === 'image') && (
        <View style={[styles.audio, { backgroundColor: colors.raised }]}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('addAudioOptional')}
            onPress={onOpenAudio}
            style={styles.audioName}
          >
            <Text numberOfLines={1}>{audio?.name ?? t('addAudioOptional')}</Text>
          </Pressable>
          {audio ? (
            <IconButton
              Icon={CloseCross}
              label={t('removeAudio')}
              size={14}
              onPress={() => controller.change({ audio: null })}
            />
          ) : (
            <ChevronRight width={20} height={20} color={colors.textPrimary} />
          )}
        </View>
      )}
      {(audio || media) && (
        <ExclusiveCard
          label={t('exclusive')}
          value={form.isExclusive}
          onChange={(isExclusive) => controller.change({ isExclusive })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  shortInfo: { minHeight: 80, textAlignVertical: 'top' },
  description: { minHeight: 140, textAlignVertical: 'top' },
  row: { flexDirection: 'row', gap: spacing.s3 },
  date: {
    flex: 1,
    minHeight: FIELD_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r6,
  },
  pill: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: spacing.s5,
    borderRadius: radius.full,
  },
  preview: { height: 280, borderRadius: radius.r6, backgroundColor: palette.black900, overflow: 'hidden' },
  remove: { position: 'absolute', top: spacing.s3, right: spacing.s3 },
  box: {
    minHeight: 280,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s5,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.r6,
  },
  audio: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r6,
  },
  audioName: { flex: 1, minHeight: 56, justifyContent: 'center' },
});
