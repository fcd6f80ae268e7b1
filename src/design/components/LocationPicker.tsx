/*
 * Lets the user type a place and pick one of the suggestions that appear below. The text belongs
 * to the caller, while the open state, the measured position and the closing timer live in
 * `useSuggestionList`. Typing or focusing opens the list and may start a search; choosing,
 * clearing or leaving closes it at once. Losing the focus closes it only after a delay, which a
 * focus landing on one of the picker's own buttons or suggestions cancels.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, TextInput, View } from 'react-native';
import { useBack } from '#/core/navigation/back';
import type { PlacePrediction } from '#/core/places/googlePlaces';
import { useGooglePlaces } from '#/core/places/useGooglePlaces';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ringAroundField } from '#/platform/focusRing';
import { measureView } from '#/platform/measureView';
import { useWindowSize } from '#/platform/windowSize';
import { useFieldLook } from '../fieldLook';
import { ArrowDownIcon } from '../icons/ArrowDownIcon';
import { openField } from '../openField';
import { useTheme } from '../theme/ThemeProvider';
import { FIELD_HEIGHT, palette, spacing, stroke, textVariants } from '../tokens';
import { useRaisedField } from './FormScrollView';
import { IconButton } from './IconButton';
import { PlaceSuggestions, SEARCH_FROM_LENGTH } from './PlaceSuggestions';
import { Text } from './Text';

/** Long enough for a tap on a suggestion to land after it took the focus from the field. */
const CLOSE_DELAY_MS = 180;
/** A browser draws it around the field: the list leaves it room. */
const FOCUS_RING = 4;

interface LocationPickerProps {
  /**
   * The caller must store what `onChange` reports and hand it back here, or the field won't keep
   * the new text.
   */
  value: string;
  /** Told of every new text, that of a chosen suggestion included. */
  onChange: (text: string) => void;
  /**
   * Called before `onChange` gets the place's description, so at that moment the caller still
   * holds the old text.
   */
  onPlaceSelect?: (place: PlacePrediction) => void;
  /** Told after each search whether it failed: nothing can be chosen then. */
  onSearched?: (hasFailed: boolean) => void;
  /**
   * Colours the border and marks the field as invalid. The text of the error is left to the
   * caller.
   */
  showError?: boolean;
  placeholder?: string;
}

/**
 * A text field that suggests places. Forms that save coordinates give it the `field` of `usePlaceField`.
 * The suggestions hang out below the field: a box around it must lie above what follows (`zIndex`).
 */
export function LocationPicker({
  value,
  onChange,
  onPlaceSelect,
  onSearched,
  showError = false,
  placeholder,
}: LocationPickerProps) {
  const t = useTranslation('LocationPicker');
  const { colors } = useTheme().theme;
  const look = useFieldLook();
  const { places, loading, error, searchPlaces, clearPlaces } = useGooglePlaces();
  // What was entered or chosen here, as opposed to `value`, which may be filled from the start.
  // The list explains itself by this text, so a prefilled field that was only focused counts as
  // not typed in.
  const [typed, setTyped] = useState('');
  const field = useRef<TextInput>(null);
  const list = useSuggestionList();
  useRaisedField(list.anchor, list.isOpen);
  const hint = placeholder ?? t('placeholder');

  // A search can end without an answer. `onSearched` then stays silent, and the caller keeps what
  // it last heard.
  const search = async (text: string) => {
    const answer = await searchPlaces(text);
    if (answer) onSearched?.(answer.error !== null);
  };

  // The length is measured without the spaces around it: " ab " counts 2, below the 3 that a
  // search needs, so the places are cleared instead. The caller still gets the text as typed.
  const type = (text: string) => {
    onChange(text);
    setTyped(text);
    list.open();
    if (text.trim().length >= SEARCH_FROM_LENGTH) void search(text);
    else clearPlaces();
  };

  // Searches again for a text that is already there, since choosing a place has cleared the
  // suggestions.
  const focus = () => {
    list.open();
    if (value.trim().length >= SEARCH_FROM_LENGTH) void search(value);
  };

  // The blur can start the closing timer once more. That does no harm: it closes a list that is
  // closed already, and opening the list again cancels it.
  const leave = () => {
    list.close();
    field.current?.blur();
    Keyboard.dismiss();
  };
  useBack(list.isOpen, leave);

  const clear = () => {
    onChange('');
    setTyped('');
    clearPlaces();
    leave();
  };

  // Unlike `clear`, this doesn't blur the field. `close` also cancels the timer that a tap on the
  // suggestion may have started.
  const choose = (place: PlacePrediction) => {
    onPlaceSelect?.(place);
    onChange(place.description);
    setTyped(place.description);
    clearPlaces();
    list.close();
  };

  return (
    <View ref={list.anchor} collapsable={false} style={list.isOpen && styles.aboveTheForm}>
      {list.isOpen && <ClosingArea offset={list.offset} label={t('close')} onPress={leave} />}
      <View
        {...ringAroundField}
        style={[styles.shell, look, { borderColor: showError ? colors.error : palette.transparent }]}
      >
        <TextInput
          ref={field}
          accessibilityLabel={hint}
          aria-invalid={showError}
          value={value}
          onChangeText={type}
          onFocus={focus}
          onBlur={list.closeSoon}
          placeholder={hint}
          placeholderTextColor={colors.placeholder}
          autoCapitalize="none"
          autoCorrect={false}
          style={[textVariants.p, styles.input, { color: colors.textPrimary }]}
        />
        {value ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('clear')}
            onPress={clear}
            onFocus={list.keepOpen}
            onBlur={list.closeSoon}
            style={styles.trailingButton}
          >
            <Text color={colors.placeholder}>✕</Text>
          </Pressable>
        ) : (
          <IconButton
            Icon={ArrowDownIcon}
            label={list.isOpen ? t('close') : hint}
            size={16}
            color={colors.placeholder}
            isExpanded={list.isOpen}
            onFocus={list.keepOpen}
            onBlur={list.closeSoon}
            style={[styles.trailingButton, list.isOpen && styles.turned]}
            onPress={() => (list.isOpen ? leave() : openField(field.current))}
          />
        )}
      </View>
      {list.isOpen && (
        <PlaceSuggestions
          top={FIELD_HEIGHT + FOCUS_RING}
          typed={typed}
          loading={loading}
          places={places}
          isDown={error !== null}
          onChoose={choose}
          onFocus={list.keepOpen}
          onBlur={list.closeSoon}
        />
      )}
    </View>
  );
}

/** Covers the window behind the field, so that a tap beside the list closes it and presses nothing else. */
function ClosingArea({ offset, label, onPress }: { offset: Point; label: string; onPress: () => void }) {
  // The area is placed relative to the picker, so it is moved back by the picker's own position.
  // With the picker at x 16 and y 240, it starts at -16 and -240 and reaches the window's corner.
  // It is drawn before the field and the list, which thus stay pressable above it.
  const { width, height } = useWindowSize();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      tabIndex={-1}
      onPress={onPress}
      style={{ position: 'absolute', left: -offset.x, top: -offset.y, width, height }}
    />
  );
}

interface Point {
  x: number;
  y: number;
}

/** Open while the focus is in the field or in the list. */
function useSuggestionList() {
  const [isOpen, setIsOpen] = useState(false);
  // Zero until the first measurement arrives; after that, the last one is kept while the list is
  // closed.
  const [offset, setOffset] = useState<Point>({ x: 0, y: 0 });
  const anchor = useRef<View>(null);
  // The pending close, if any. It is a ref because changing it needs no new render.
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Without this, a picker that goes away within the delay would leave its timer running.
  useEffect(() => () => clearTimeout(closing.current), []);

  // Measures anew at each opening, since the picker may have moved in the meantime. It waits for
  // the next frame, and closing before that calls the measurement off.
  useEffect(() => {
    if (!isOpen) return;
    const frame = requestAnimationFrame(() => measureView(anchor.current, setOffset));
    return () => cancelAnimationFrame(frame);
  }, [isOpen]);

  // When the focus moves from the field to a suggestion, the blur starts the timer and the focus
  // that follows stops it here. Clearing when no timer is set does nothing.
  const keepOpen = () => clearTimeout(closing.current);
  // Drops a pending close first, or a list opened again within the delay would be shut by the old
  // timer.
  const show = (shown: boolean) => {
    keepOpen();
    setIsOpen(shown);
  };
  return {
    isOpen,
    anchor,
    offset,
    keepOpen,
    open: () => show(true),
    close: () => show(false),
    // Clears the earlier timer before setting a new one. Otherwise two blurs in a row would leave
    // one timer that nothing can cancel any more, as the ref holds just the latest.
    closeSoon: () => {
      keepOpen();
      closing.current = setTimeout(() => setIsOpen(false), CLOSE_DELAY_MS);
    },
  };
}

const styles = StyleSheet.create({
  // The elevation counts too: Android draws a raised button above any z-index.
  aboveTheForm: { zIndex: 1000, elevation: 8 },
  shell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    height: FIELD_HEIGHT,
    borderWidth: stroke.s2,
  },
  input: { flex: 1, minWidth: 0, padding: 0 },
  trailingButton: { padding: spacing.s2 },
  turned: { transform: [{ rotate: '180deg' }] },
});
