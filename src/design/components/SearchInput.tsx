/*
 * Draws a search box with a magnifier, a clear button while there is text to clear, and a cancel
 * button beside it on request. The text shown is the caller's `value` or, without one, the
 * component's own state, and both typing and clearing change it by the same path. Whether the
 * field has the focus is kept in one flag, which folds the magnifier away and empties the
 * placeholder. Putting the keyboard away takes the focus too, so both come back.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useTranslation } from '#/core/texts/I18nProvider';
import { ringAroundField } from '#/platform/focusRing';
import { CloseCross } from '../icons/CloseCross';
import { SearchIcon } from '../icons/SearchIcon';
import { useTheme } from '../theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing, textVariants } from '../tokens';
import { IconButton } from './IconButton';
import { Text } from './Text';

const FOLD_MS = 200;

/**
 * `style` is left out because there are two places to style: `containerStyle` for the box,
 * `inputStyle` for the text.
 */
interface SearchInputProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<TextInput>;
  /** Paints the magnifier, the placeholder and the clear icon. */
  iconColor?: string;
  iconSize?: number;
  onClear?: () => void;
  clearAccessibilityLabel?: string;
  showCancelButton?: boolean;
  /** "Cancel" in the language of the app when absent. */
  cancelText?: string;
  onCancel?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
}

/**
 * A caller that passes `value` has to pass back what `onChangeText` reports, or the typed text
 * doesn't stay. Props that aren't named here are spread after the defaults, so a caller's own
 * `accessibilityLabel` or `autoCorrect` wins.
 */
export function SearchInput({
  ref,
  value,
  defaultValue = '',
  onChangeText,
  placeholder = 'Search',
  iconColor,
  iconSize = 18,
  onClear,
  clearAccessibilityLabel = 'Clear search',
  editable = true,
  onFocus,
  onBlur,
  showCancelButton = false,
  cancelText,
  onCancel,
  containerStyle,
  inputStyle,
  ...rest
}: SearchInputProps) {
  const { theme, isDark } = useTheme();
  const { colors } = theme;
  const [ownText, setOwnText] = useState(defaultValue);
  // Only a missing `value` falls back: an empty string from the caller counts and shows an empty
  // field.
  const text = value ?? ownText;
  const field = useSearchField(ref);
  const color = iconColor ?? (isDark ? palette.white400 : palette.black400);

  const change = (newText: string) => {
    setOwnText(newText);
    onChangeText?.(newText);
  };
  // The caller hears `onChangeText('')` first and `onClear` last. The clear button goes once the
  // text is empty, so the focus is put in the field, where typing can go on.
  const clear = () => {
    change('');
    field.focus();
    onClear?.();
  };

  const box = (
    <View
      {...ringAroundField}
      style={[
        styles.box,
        { backgroundColor: colors.inputBackground },
        showCancelButton && styles.besideCancel,
        containerStyle,
      ]}
    >
      <FoldingMagnifier isFolded={field.isFocused} size={iconSize} color={color} />
      <TextInput
        ref={field.ref}
        accessibilityLabel={placeholder}
        value={text}
        onChangeText={change}
        onFocus={(event) => {
          // Set before the caller's handler runs, which would otherwise replace it if it were left
          // in `rest`.
          field.setIsFocused(true);
          onFocus?.(event);
        }}
        onBlur={(event) => {
          field.setIsFocused(false);
          onBlur?.(event);
        }}
        editable={editable}
        // One that opens with the cursor in it still says what it is for.
        placeholder={field.isFocused && !rest.autoFocus ? '' : placeholder}
        placeholderTextColor={iconColor ?? colors.textTertiary}
        selectionColor={colors.primary}
        cursorColor={colors.primary}
        autoCorrect={false}
        {...rest}
        style={[textVariants.p, styles.text, { color: colors.textPrimary }, inputStyle]}
      />
      {text !== '' && editable && (
        <IconButton
          Icon={CloseCross}
          label={clearAccessibilityLabel}
          size={iconSize}
          color={color}
          onPress={clear}
        />
      )}
    </View>
  );

  // With a cancel button the input lies one level deeper, so switching `showCancelButton` mounts a
  // new TextInput. The text outlasts that, being held in this component.
  if (!showCancelButton) return box;
  return (
    <View style={styles.row}>
      {box}
      <CancelButton text={cancelText} onPress={onCancel} />
    </View>
  );
}

/** A field that gives up the focus when its keyboard is put away. */
function useSearchField(ref: Ref<TextInput> | undefined) {
  const field = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  // The field needs a ref of its own to focus and blur, so the caller's ref is given the same
  // TextInput. Without a dependency list this is done after each render, so a newly mounted input
  // reaches the caller as well.
  useImperativeHandle(ref, () => field.current as TextInput);

  // Android's back button hides the keyboard but leaves the cursor in the field, and the magnifier
  // would stay folded.
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => subscription.remove();
  }, []);

  return { ref: field, isFocused, setIsFocused, focus: () => field.current?.focus() };
}

/**
 * Width, opacity and margin shrink together, so the text slides to the edge of the box. The icon
 * itself keeps its size and is clipped: at size 18 and halfway, 9 of its width show at half
 * opacity.
 */
function FoldingMagnifier({ isFolded, size, color }: { isFolded: boolean; size: number; color: string }) {
  const unfolded = useDerivedValue(() => withTiming(isFolded ? 0 : 1, { duration: FOLD_MS }));
  const fold = useAnimatedStyle(() => ({
    width: size * unfolded.get(),
    opacity: unfolded.get(),
    marginRight: spacing.s2 * unfolded.get(),
  }));
  return (
    <Animated.View style={[styles.magnifier, fold]}>
      <SearchIcon width={size} height={size} color={color} />
    </Animated.View>
  );
}

/**
 * Only reports the press: emptying the field or leaving it is up to `onCancel`.
 */
function CancelButton({ text, onPress }: { text?: string; onPress?: () => void }) {
  const t = useTranslation('Common');
  const label = text ?? t('cancel');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={spacing.s2}
      onPress={onPress}
      style={({ pressed }) => [styles.cancel, pressed && { opacity: PRESSED_OPACITY }]}
    >
      <Text variant="infoText" align="right">
        {label}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  besideCancel: { flex: 1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 36,
    padding: spacing.s2,
    borderRadius: radius.r5,
  },
  magnifier: { overflow: 'hidden' },
  text: { flex: 1, minWidth: 0, padding: 0 },
  cancel: { marginLeft: spacing.s3 },
});
