/*
 * Shows the places found for a text, or a single line that says why there are none. It holds no
 * state of its own: the text, the results and the loading flag come from the picker, and a press
 * hands the chosen place back. What is shown is also announced, except while loading.
 */
import { Pressable, StyleSheet, View } from 'react-native';
// React Native's own can't be scrolled on Android where it hangs out of the field's box.
import { ScrollView } from 'react-native-gesture-handler';
import type { PlacePrediction } from '#/core/places/googlePlaces';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useTheme } from '../theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '../tokens';
import { useAnnouncement } from './Announcement';
import { Text } from './Text';

/**
 * The picker searches from this length on, and the list explains shorter texts by it. Sharing the
 * number keeps the two in step.
 */
export const SEARCH_FROM_LENGTH = 3;

interface PlaceSuggestionsProps {
  /** The height of the field above. */
  top: number;
  /**
   * Decides only which reason is given, so it may differ from the text that is in the field.
   */
  typed: string;
  loading: boolean;
  places: PlacePrediction[];
  /** Nobody could be asked. */
  isDown: boolean;
  onChoose: (place: PlacePrediction) => void;
  /**
   * Together with `onBlur` it is passed to each suggestion, so the picker knows that the focus is
   * still inside and doesn't close the list.
   */
  onFocus: () => void;
  onBlur: () => void;
}

/** The list that hangs out below a place field: suggestions, or why there are none. */
export function PlaceSuggestions({
  top,
  typed,
  loading,
  places,
  isDown,
  onChoose,
  ...focus
}: PlaceSuggestionsProps) {
  const t = useTranslation('LocationPicker');
  const { colors } = useTheme().theme;
  // Loading goes before everything else, so the places of the former search are hidden while a new
  // one runs.
  const reason = loading ? 'loading' : getReasonForNone(typed, places.length, isDown);
  // Whoever listens stands in the field, and may be typing.
  useAnnouncement(loading ? null : reason ? t(reason) : t('found', { count: places.length }));

  return (
    <View style={[styles.list, { top, backgroundColor: colors.raised, borderColor: colors.line }]}>
      <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled">
        {reason ? (
          <View role="status" style={styles.row}>
            <Text color={colors.placeholder}>{t(reason)}</Text>
          </View>
        ) : (
          places.map((place, index) => (
            <Pressable
              key={`${place.placeId} ${place.description}`}
              accessibilityRole="button"
              onPress={() => onChoose(place)}
              {...focus}
              style={({ pressed }) => [
                styles.row,
                index < places.length - 1 && styles.rule,
                pressed && { backgroundColor: colors.backgroundTertiary },
              ]}
            >
              <Text variant="pSemiBold">{place.description}</Text>
            </Pressable>
          ))
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The order matters. A text of one or two characters asks for more even if old places remain: "ab"
 * with 5 places gives 'minimumCharacters'. Places come next, so those found for a prefilled field
 * show although nothing was typed. Only a text that is long enough and has no places is told apart
 * by `isDown`: the search failed, or it found nothing.
 */
function getReasonForNone(typed: string, placeCount: number, isDown: boolean) {
  // Spaces alone count as an empty text and lead to 'startTyping'.
  const { length } = typed.trim();
  if (length > 0 && length < SEARCH_FROM_LENGTH) return 'minimumCharacters';
  if (placeCount > 0) return null;
  if (length === 0) return 'startTyping';
  return isDown ? 'unavailable' : 'noResults';
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 200,
    borderWidth: stroke.s2,
    borderRadius: radius.r4,
    overflow: 'hidden',
    shadowColor: palette.black800,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 12,
    elevation: 8,
  },
  row: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
  },
  rule: { borderBottomWidth: stroke.s2, borderBottomColor: palette.blackAlpha5 },
});
