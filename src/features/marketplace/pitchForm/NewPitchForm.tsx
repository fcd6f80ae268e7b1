import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { endOfDay, formatDateMMDDYY } from '#/core/dates/calendar';
import { parseMoment } from '#/core/dates/dateText';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AmountField } from '#/design/components/AmountField';
import { CalendarPickerModal } from '#/design/components/CalendarPickerModal';
import { ChoiceField } from '#/design/components/ChoiceField';
import { DropdownMenu } from '#/design/components/DropdownMenu';
import { Input } from '#/design/components/Input';
import { Text } from '#/design/components/Text';
import { ChevronDown } from '#/design/icons/ChevronDown';
import { useTheme } from '#/design/theme/ThemeProvider';
import { FIELD_HEIGHT, palette, spacing } from '#/design/tokens';
import { PITCH_CATEGORY_ORDER } from '../pitches/categories';
import { PitchCover, type PitchCoverChoice } from './PitchCover';
import { PitchQuestions } from './PitchQuestions';
import type { usePitchForm } from './usePitchForm';

interface NewPitchFormProps {
  form: ReturnType<typeof usePitchForm>;
  isEdit: boolean;
  coverChoice: PitchCoverChoice;
}

/** What stands in the sheets for a new pitch and for one that is changed. */
export function NewPitchForm({ form: pitch, isEdit, coverChoice }: NewPitchFormProps) {
  const t = useTranslation('Marketplace.createPitch');
  const tEdit = useTranslation('Marketplace.editPitch');
  const { colors } = useTheme().theme;
  const { form, change } = pitch;

  return (
    // What is typed while the pitch is on its way wouldn't go with it.
    <View style={[styles.form, pitch.isSubmitting && styles.locked]}>
      <View>
        <Text variant="h3">{isEdit ? tEdit('heading') : t('heading')}</Text>
        <Text color={colors.textSecondary}>{isEdit ? tEdit('subtitle') : t('subtitle')}</Text>
      </View>
      <Input
        label={t('campaignTitle')}
        placeholder={t('titlePlaceholder')}
        value={form.title}
        onChangeText={(title) => change({ title })}
      />
      <CategoryField value={form.category} onChange={(category) => change({ category })} />
      <View style={styles.row}>
        <View style={[styles.half, styles.labelled]}>
          <Text variant="p2" color={colors.textSecondary}>
            {t('honorarium')}
          </Text>
          <AmountField
            placeholder={t('honorariumPlaceholder')}
            unit={t('currency')}
            value={form.honorarium}
            onChangeText={pitch.handleHonorariumChange}
            style={styles.amount}
          />
        </View>
        <DeadlineField value={form.deadline} onChange={(deadline) => change({ deadline })} />
      </View>
      <Input
        label={t('description')}
        placeholder={t('descriptionPlaceholder')}
        multiline
        numberOfLines={5}
        value={form.description}
        onChangeText={(description) => change({ description })}
        style={styles.description}
      />
      <PitchQuestions
        questions={form.questions}
        onAdd={pitch.handleAddQuestion}
        onRemove={pitch.handleRemoveQuestion}
        onChange={pitch.handleQuestionChange}
      />
      <PitchCover cover={form.cover} choice={coverChoice} />
    </View>
  );
}

interface FieldProps<Value> {
  value: Value | null;
  onChange: (value: Value) => void;
}

function CategoryField({ value, onChange }: FieldProps<(typeof PITCH_CATEGORY_ORDER)[number]>) {
  const t = useTranslation('Marketplace');
  const { textPrimary } = useTheme().theme.colors;
  const anchor = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ChoiceField
        ref={anchor}
        label={t('createPitch.category')}
        text={value && t(`categories.${value}`)}
        placeholder={t('createPitch.categoryPlaceholder')}
        isExpanded={isOpen}
        onPress={() => setIsOpen(true)}
        icon={<ChevronDown width={20} height={20} color={textPrimary} />}
      />
      <DropdownMenu
        open={isOpen}
        anchorRef={anchor}
        options={PITCH_CATEGORY_ORDER.map((id) => ({ id, label: t(`categories.${id}`) }))}
        selectedId={value}
        onClose={() => setIsOpen(false)}
        onSelect={({ id }) => {
          const chosen = PITCH_CATEGORY_ORDER.find((category) => category === id);
          if (chosen) onChange(chosen);
        }}
      />
    </>
  );
}

function DeadlineField({ value, onChange }: FieldProps<string>) {
  const t = useTranslation('Marketplace.createPitch');
  const date = value ? new Date(parseMoment(value)) : null;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <ChoiceField
        label={t('deadline')}
        text={date && formatDateMMDDYY(date)}
        placeholder={t('deadlinePlaceholder')}
        onPress={() => setIsOpen(true)}
        style={styles.half}
      />
      <CalendarPickerModal
        visible={isOpen}
        selectedDate={date}
        minimumDate="today"
        onClose={() => setIsOpen(false)}
        onSelect={(day) => {
          onChange(endOfDay(day).toISOString());
          setIsOpen(false);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: spacing.s4 },
  locked: { pointerEvents: 'none', opacity: 0.7 },
  row: { flexDirection: 'row', gap: spacing.s3 },
  half: { flex: 1 },
  labelled: { gap: spacing.s1 },
  // As its neighbours, which have no outline.
  amount: { minHeight: FIELD_HEIGHT, borderColor: palette.transparent },
  description: { minHeight: 140, textAlignVertical: 'top' },
});
