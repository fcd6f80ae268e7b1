/*
 * Shows one month as a grid of days in a window and hands the pressed day to its caller. The
 * window's own properties stay with the outer component, while all others go through the card to
 * `Month`. `Month` keeps the month on show in its state, and derives from it the title, the cells
 * and which days are chosen or too early. Choosing a day only calls `onSelect`; pressing outside
 * the card or asking the window to close calls `onClose`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getCalendarDays, MONTH_NAMES, startOfDay, WEEK_DAYS } from '#/core/dates/calendar';
import { chosen } from '#/platform/readAloud';
import { useTheme } from '../theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing } from '../tokens';
import { PressOutside } from './PressOutside';
import { Text } from './Text';
import { Window } from './Window';

interface CalendarPickerModalProps extends MonthProps {
  visible: boolean;
  onClose: () => void;
}

interface MonthProps {
  /** Called with local midnight of the chosen day. The caller closes the picker. */
  onSelect: (day: Date) => void;
  /**
   * Null or undefined marks no day and opens the current month.
   */
  selectedDate?: Date | null;
  /** The first day that can be chosen; its time of day plays no part. */
  minimumDate?: Date | 'today';
}

export function CalendarPickerModal({ visible, onClose, ...month }: CalendarPickerModalProps) {
  return (
    <Window
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={onClose}
      accessibilityLabel="Calendar"
    >
      <View style={styles.backdrop}>
        <PressOutside onPress={onClose} />
        <CalendarCard {...month} />
      </View>
    </Window>
  );
}

/**
 * The key is the date in milliseconds. When it changes, React mounts a new `Month`, whose states
 * start afresh; while it stays the same, the month that somebody has paged to is kept.
 */
function CalendarCard(month: MonthProps) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.card, { backgroundColor: colors.background }]}>
      {/* Another date opens its month. */}
      <Month key={month.selectedDate?.getTime()} {...month} />
    </View>
  );
}

function Month({ onSelect, selectedDate, minimumDate }: MonthProps) {
  const { theme } = useTheme();
  const { textPrimary, textTertiary, primary, onPrimary } = theme.colors;
  // Holds the first of a month, never the chosen day. The function runs at mounting only, so later
  // renders don't undo the paging.
  const [shown, setShown] = useState(() => startOfMonth(selectedDate ?? new Date()));
  // `month` runs from 0 to 11. The month buttons add or subtract one without a check, because
  // `Date` carries over: from January 2025, `new Date(2025, -1, 1)` is 1 December 2024.
  const [year, month] = [shown.getFullYear(), shown.getMonth()];
  const title = `${MONTH_NAMES[month]} ${year}`;
  // As it is when the calendar opens: its form may have been open for days.
  const [today] = useState(() => new Date());
  // Undefined without a minimum, and then no day is disabled. Cutting off the time keeps the first
  // day itself open: a minimum of 10 May, 15:00, becomes 10 May, 00:00, and the cell of 10 May
  // isn't earlier than that.
  const firstDay = minimumDate && startOfDay(minimumDate === 'today' ? today : minimumDate);

  return (
    <>
      <View style={styles.header}>
        <MonthButton label="Previous month" sign="‹" onPress={() => setShown(new Date(year, month - 1, 1))} />
        <Text variant="pSemiBold" accessibilityLiveRegion="polite">
          {title}
        </Text>
        <MonthButton label="Next month" sign="›" onPress={() => setShown(new Date(year, month + 1, 1))} />
      </View>
      <View style={styles.weekDays}>
        {WEEK_DAYS.map((name) => (
          <Text key={name} variant="p2" align="center" color={textTertiary} style={styles.weekDay}>
            {name}
          </Text>
        ))}
      </View>
      <View style={styles.grid}>
        {getCalendarDays(year, month).map((day, cell) => {
          // biome-ignore lint/suspicious/noArrayIndexKey: an empty cell has nothing but its place.
          if (day === null) return <View key={`empty ${cell}`} style={styles.cell} />;
          // Local midnight, the same form that `startOfDay` gives the dates it is compared with.
          const date = new Date(year, month, day);
          // Two `Date` objects are never equal by `===`, so their milliseconds are compared. `<`
          // in the next line turns them into numbers by itself.
          const isSelected = selectedDate != null && startOfDay(selectedDate).getTime() === date.getTime();
          const isTooEarly = firstDay !== undefined && date < firstDay;
          return (
            <Pressable
              key={day}
              accessibilityRole="button"
              accessibilityLabel={`${day} ${title}`}
              {...chosen(isSelected)}
              disabled={isTooEarly}
              onPress={() => onSelect(date)}
              style={({ pressed }) => [
                styles.cell,
                pressed && { backgroundColor: theme.colors.backgroundTertiary },
                isSelected && { backgroundColor: primary },
              ]}
            >
              <Text color={isSelected ? onPrimary : isTooEarly ? textTertiary : textPrimary}>{day}</Text>
            </Pressable>
          );
        })}
      </View>
    </>
  );
}

/**
 * Screen readers get `label`, since the sign alone says nothing about months.
 */
function MonthButton({ label, sign, onPress }: { label: string; sign: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={({ pressed }) => [styles.monthButton, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Text variant="pSemiBold">{sign}</Text>
    </Pressable>
  );
}

/**
 * Paging from a day such as the 31st could skip a month, as 31 February carries over into March.
 * The first exists in all of them.
 */
const startOfMonth = (date: Date) => new Date(date.getFullYear(), date.getMonth(), 1);

/**
 * Seven cells of 14.28% make 99.96% of the row. Rounded up to 14.29% they would make 100.03%, and
 * the seventh would wrap into the next row.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha50,
  },
  card: { width: '90%', maxWidth: 420, padding: spacing.s5, borderRadius: 20, elevation: 5 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.s3,
  },
  monthButton: { padding: spacing.s2 },
  weekDays: { flexDirection: 'row', marginBottom: spacing.s1 },
  weekDay: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: '14.28%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
