import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateDDMMYYYY, toDateString } from '#/core/dates/calendar';
import { parseShownDate } from '#/core/dates/dateText';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CalendarPickerModal } from '#/design/components/CalendarPickerModal';
import { ChoiceField } from '#/design/components/ChoiceField';
import { Input } from '#/design/components/Input';
import { spacing } from '#/design/tokens';
import { formatEventTimeInput } from './eventTime';
import type { EventForm } from './eventUpload';

interface DateTimeFieldsProps {
  form: EventForm;
  change: (changes: Partial<EventForm>) => void;
  /** What has been may be corrected. */
  isEdit: boolean;
}

/** The day and the time on a clock at the venue. */
export function DateTimeFields({ form, change, isEdit }: DateTimeFieldsProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newEvent');
  const [isOpen, setIsOpen] = useState(false);
  const day = parseShownDate(form.date);

  return (
    <View style={styles.row}>
      <ChoiceField
        label={t('date')}
        text={day && formatDateDDMMYYYY(day)}
        placeholder={t('datePlaceholder')}
        onPress={() => setIsOpen(true)}
        style={styles.date}
      />
      <Input
        label={t('time')}
        placeholder={t('timePlaceholder')}
        keyboardType="number-pad"
        maxLength={5}
        value={form.time}
        onChangeText={(typed) => {
          const time = formatEventTimeInput(typed);
          if (time !== null) change({ time });
        }}
        containerStyle={styles.time}
      />
      <CalendarPickerModal
        visible={isOpen}
        selectedDate={day}
        minimumDate={isEdit ? undefined : 'today'}
        onClose={() => setIsOpen(false)}
        onSelect={(chosen) => {
          change({ date: toDateString(chosen) });
          setIsOpen(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s3 },
  // "DD / MM / ÅÅÅÅ" fits into a line.
  date: { flex: 3 },
  time: { flex: 2 },
});
