/*
 * Lays out a dialog's content: a scrolling part with header, children and error, then the buttons,
 * and a close cross over it all. Each part appears only if its property is given. The card holds
 * no state and doesn't close itself: presses go to the caller's callbacks, and the caller passes
 * `isBusy` and `errorMessage` back in as the work goes on.
 */
import { type ReactNode, useRef } from 'react';
import {
  ActivityIndicator,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { CloseCross } from '../icons/CloseCross';
import { useTheme } from '../theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing, stroke } from '../tokens';
import { Announcement } from './Announcement';
import { IconButton } from './IconButton';
import { Text } from './Text';

export interface DialogCardProps {
  title?: string;
  message?: string;
  icon?: ReactNode;
  /**
   * Stands between the header and the error, and scrolls with them.
   */
  children?: ReactNode;
  /** No confirm button without it. */
  confirmText?: string;
  /**
   * Does not close the dialog by itself; the caller decides what follows, such as setting
   * `isBusy`.
   */
  onConfirm?: () => void;
  /** No cancel button without it. */
  cancelText?: string;
  onCancel?: () => void;
  /**
   * Wins over the red that a destructive dialog gives its confirm text.
   */
  confirmColor?: string;
  cancelColor?: string;
  /**
   * `destructive` widens the card from 65% to 80% and turns the confirm text red. It changes
   * nothing about what the buttons do.
   */
  variant?: 'default' | 'destructive';
  /** No line below the header, and a pill as confirm button. */
  compact?: boolean;
  /** What was confirmed is being done: a spinner takes the place of the confirm text, and no button acts. */
  isBusy?: boolean;
  /** Why it couldn't be done. It comes into sight, however much stands above it. */
  errorMessage?: string;
  /**
   * The cross calls `onClose`, not `onCancel`, so a caller that shows it has to pass that as well.
   */
  showCloseButton?: boolean;
  closeIconColor?: string;
  /**
   * Applied last, so it can replace the card's width, margins and colour.
   */
  containerStyle?: StyleProp<ViewStyle>;
}

/** What a dialog shows: the part between the dimmed edges. */
export function DialogCard({
  title,
  message,
  icon,
  children,
  confirmText,
  onConfirm,
  cancelText,
  onCancel,
  variant = 'default',
  confirmColor,
  cancelColor,
  compact = false,
  isBusy = false,
  errorMessage,
  showCloseButton = false,
  closeIconColor,
  containerStyle,
  onClose,
}: DialogCardProps & { onClose?: () => void }) {
  const { colors } = useTheme().theme;
  // Shared by the card and its buttons, so that the buttons blend in. A compact confirm button
  // puts its own colour over it.
  const surface = { backgroundColor: colors.backgroundSecondary };
  // Gives only a colour. The widths are in the styles: below the header, where `compact` sets it
  // to 0, and above the cancel button.
  const line = { borderColor: colors.control };
  const isDestructive = variant === 'destructive';
  // Needed to scroll to an error. The error is the last thing in the scrolling part, so its
  // arrival makes the content taller, `onContentSizeChange` fires, and `scrollToEnd` brings it
  // into sight. Without an error, a change of size leaves the position alone. While one is shown,
  // other changes of size scroll to the end too.
  const content = useRef<ScrollView>(null);

  // While busy, the confirm text is made invisible rather than removed: it goes on giving the
  // button its size, and the spinner, which is laid over it absolutely, adds none. The buttons
  // stand outside the scroll view, so they don't move with the text. The cross comes last in order
  // to lie over the content.
  return (
    <View
      testID="modal-content"
      style={[styles.card, surface, isDestructive && styles.destructiveCard, containerStyle]}
    >
      {/* Long texts in large type scroll, so that the buttons stay on the screen. */}
      <ScrollView
        ref={content}
        style={styles.content}
        keyboardShouldPersistTaps="handled"
        persistentScrollbar
        onContentSizeChange={() => errorMessage && content.current?.scrollToEnd()}
      >
        {(icon || title || message) && (
          <View style={[styles.header, line, compact && styles.compactHeader]}>
            {icon && <View style={(title || message) && styles.icon}>{icon}</View>}
            {title && (
              <Text
                variant="pSemiBold"
                align="center"
                color={colors.textPrimary}
                accessibilityRole="header"
                testID="modal-title"
              >
                {title}
              </Text>
            )}
            {message && (
              <Text
                align="center"
                color={colors.textPrimary}
                style={title && styles.message}
                testID="modal-message"
              >
                {message}
              </Text>
            )}
          </View>
        )}
        {children}
        {errorMessage && (
          <Announcement align="center" color={colors.error} style={styles.error}>
            {errorMessage}
          </Announcement>
        )}
      </ScrollView>
      {(confirmText || cancelText) && (
        <View style={compact && styles.compactActions} testID="modal-actions">
          {confirmText && (
            <Pressable
              accessibilityRole="button"
              aria-busy={isBusy}
              disabled={isBusy}
              onPress={onConfirm}
              testID="modal-confirm-button"
              style={({ pressed }) => [
                styles.action,
                surface,
                compact && [styles.pill, { backgroundColor: colors.control }],
                pressed && { opacity: PRESSED_OPACITY },
              ]}
            >
              <Text
                variant="button"
                align="center"
                color={confirmColor ?? (isDestructive ? palette.red100 : colors.textPrimary)}
                style={isBusy && styles.hidden}
              >
                {confirmText}
              </Text>
              {isBusy && <ActivityIndicator color={colors.textPrimary} style={StyleSheet.absoluteFill} />}
            </Pressable>
          )}
          {cancelText && (
            <Pressable
              accessibilityRole="button"
              disabled={isBusy}
              onPress={onCancel}
              testID="modal-cancel-button"
              style={({ pressed }) => [
                styles.action,
                styles.cancel,
                surface,
                line,
                (pressed || isBusy) && { opacity: PRESSED_OPACITY },
              ]}
            >
              <Text variant="button" align="center" color={cancelColor ?? colors.pillSelected}>
                {cancelText}
              </Text>
            </Pressable>
          )}
        </View>
      )}
      {showCloseButton && (
        <IconButton
          Icon={CloseCross}
          label="Close"
          size={17}
          color={closeIconColor ?? colors.textTertiary}
          look="round"
          circle={27}
          style={styles.closeButton}
          onPress={onClose}
        />
      )}
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the scroll view as tall as its content, so a short message makes a small
 * card. `flexShrink: 1` lets the card give way when its content is taller than the space it has,
 * and the scroll view then takes up the difference. `overflow: 'hidden'` cuts the square corners
 * of the buttons to the card's round ones. `action` stands before `cancel` and `pill` in the style
 * lists, so the pill's smaller vertical padding wins.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: '65%',
    maxWidth: 340,
    marginVertical: spacing.s4,
    borderRadius: radius.r3,
    overflow: 'hidden',
  },
  destructiveCard: { width: '80%' },
  content: { flexGrow: 0 },
  header: {
    alignItems: 'center',
    paddingVertical: spacing.s5,
    paddingHorizontal: spacing.s4,
    borderBottomWidth: stroke.s2,
  },
  compactHeader: { borderBottomWidth: 0, paddingTop: spacing.s8, paddingBottom: spacing.s3 },
  icon: { marginBottom: spacing.s3 },
  message: { marginTop: spacing.s2 },
  error: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s3 },
  action: { alignItems: 'center', paddingVertical: spacing.s3, paddingHorizontal: spacing.s2 },
  cancel: { alignSelf: 'stretch', borderTopWidth: stroke.s2 },
  compactActions: { alignItems: 'center', paddingBottom: spacing.s8 },
  pill: { borderRadius: radius.full, paddingVertical: spacing.s2, paddingHorizontal: spacing.s5 },
  hidden: { opacity: 0 },
  closeButton: { position: 'absolute', top: spacing.s2, left: spacing.s2 },
});
