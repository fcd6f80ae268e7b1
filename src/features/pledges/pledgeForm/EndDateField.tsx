import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { formatDateDDMMYY } from '#/core/dates/calendar';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CalendarPickerModal } from '#/design/components/CalendarPickerModal';
import { Text } from '#/design/components/Text';
import { CalendarIcon } from '#/design/icons/CalendarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { FIELD_HEIGHT, PRESSED_OPACITY, radius, spacing, stroke } from '#/design/tokens';

interface EndDateFieldProps {
  endDate: string | null;
  onChange: (day: Date) => void;
}

export function EndDateField({ endDate, onChange }: EndDateFieldProps) {
  const t = useTranslation('CreatePledge');
  const { colors } = useTheme().theme;
  const [isOpen, setIsOpen] = useState(false);
  const date = endDate ? new Date(endDate) : null;
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={date ? `${t('endDate')} ${formatDateDDMMYY(date)}` : t('endDate')}
        onPress={() => setIsOpen(true)}
        style={({ pressed }) => [
          styles.field,
          { backgroundColor: colors.inputBackground, borderColor: colors.outline },
          pressed && { opacity: PRESSED_OPACITY },
        ]}
      >
        <Text color={date ? colors.textPrimary : colors.placeholder}>
          {date ? formatDateDDMMYY(date) : t('endDatePlaceholder')}
        </Text>
        <CalendarIcon width={20} height={20} color={colors.textSecondary} />
      </Pressable>
      <CalendarPickerModal
        visible={isOpen}
        selectedDate={date}
        minimumDate="today"
        onSelect={(day) => {
          onChange(day);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: FIELD_HEIGHT,
    paddingHorizontal: spacing.s4,
    borderRadius: radius.r4,
    borderWidth: stroke.s2,
  },
});
