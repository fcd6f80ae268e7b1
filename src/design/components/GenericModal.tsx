import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useDialogFocus } from '#/platform/dialogFocus';
import { CloseCross } from '../icons/CloseCross';
import { useRepeatedPressGuard } from '../repeatedPress';
import { useTheme } from '../theme/ThemeProvider';
import { themeColors } from '../theme/themeColors';
import { palette, radius, spacing, stroke } from '../tokens';
import { Text } from './Text';

interface GenericModalProps extends DialogCardProps {
  /** The caller's alone: no button hides the dialog by itself. */
  visible: boolean;
  /** A tap outside, the close button, the system's back, and cancel without an `onCancel`. */
  onClose?: () => void;
  onDismiss?: () => void;
  /** A layer of the caller's view in place of a window of its own, for screens that are such a window. */
  inline?: boolean;
  testID?: string;
}

interface DialogCardProps {
  title?: string;
  message?: string;
  icon?: ReactNode;
  children?: ReactNode;
  /** No confirm button without it. */
  confirmText?: string;
  onConfirm?: () => void;
  /** No cancel button without it. */
  cancelText?: string;
  onCancel?: () => void;
  confirmColor?: string;
  cancelColor?: string;
  variant?: 'default' | 'destructive';
  /** No line below the header, and a pill as confirm button. */
  compact?: boolean;
  showCloseButton?: boolean;
  closeIconColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The app's one dialog. It acts once: a second tap within 400 ms does nothing, nor does a tap while it fades out.
 * A dialog that stays open during its request also needs a latch of its caller.
 */
export function GenericModal({
  visible,
  onClose,
  onDismiss,
  onConfirm,
  onCancel = onClose,
  inline = false,
  testID,
  ...card
}: GenericModalProps) {
  const acceptPress = useRepeatedPressGuard();
  const once = (action?: () => void) => () => {
    if (visible && acceptPress()) action?.();
  };
  const close = once(onClose);
  const dialog = (
    <DialogCard {...card} onConfirm={once(onConfirm)} onCancel={once(onCancel)} onClose={close} />
  );

  if (inline) {
    return visible ? (
      <View
        role="dialog"
        aria-modal
        accessibilityLabel={card.title}
        testID={testID}
        style={styles.inlineLayer}
      >
        <Backdrop onPress={close}>{dialog}</Backdrop>
      </View>
    ) : null;
  }
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      visible={visible}
      onRequestClose={close}
      onDismiss={onDismiss}
      accessibilityLabel={card.title}
      testID={testID}
    >
      <Backdrop onPress={close}>{dialog}</Backdrop>
    </Modal>
  );
}

/** Not a button: a screen reader and the keyboard leave by the dialog's own buttons or by going back. */
function Backdrop({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.backdrop} testID="modal-overlay">
      <View
        style={StyleSheet.absoluteFill}
        onStartShouldSetResponder={() => true}
        onResponderRelease={onPress}
      />
      {children}
    </KeyboardAvoidingView>
  );
}

function DialogCard({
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
  showCloseButton = false,
  closeIconColor,
  containerStyle,
  onClose,
}: DialogCardProps & { onClose: () => void }) {
  const { isDark } = useTheme();
  const colors = isDark ? themeColors.dark : themeColors.light;
  const surface = { backgroundColor: colors.card };
  const line = { borderColor: colors.backBtnBg };
  const isDestructive = variant === 'destructive';
  const focus = useDialogFocus();

  return (
    <View
      ref={focus}
      tabIndex={-1}
      testID="modal-content"
      style={[styles.card, surface, isDestructive && styles.destructiveCard, containerStyle]}
    >
      {(icon || title || message) && (
        <View style={[styles.header, line, compact && styles.compactHeader]}>
          {icon && <View style={(title || message) && styles.icon}>{icon}</View>}
          {title && (
            <Text
              variant="pSemiBold"
              align="center"
              color={colors.text}
              accessibilityRole="header"
              testID="modal-title"
            >
              {title}
            </Text>
          )}
          {message && (
            <Text align="center" color={colors.text} style={title && styles.message} testID="modal-message">
              {message}
            </Text>
          )}
        </View>
      )}
      {children}
      {(confirmText || cancelText) && (
        <View style={compact && styles.compactActions} testID="modal-actions">
          {confirmText && (
            <Pressable
              accessibilityRole="button"
              onPress={onConfirm}
              testID="modal-confirm-button"
              style={({ pressed }) => [
                styles.action,
                surface,
                compact && [styles.pill, { backgroundColor: colors.backBtnBg }],
                pressed && styles.pressed,
              ]}
            >
              <Text
                variant="button"
                align="center"
                color={confirmColor ?? (isDestructive ? palette.red100 : colors.text)}
              >
                {confirmText}
              </Text>
            </Pressable>
          )}
          {cancelText && (
            <Pressable
              accessibilityRole="button"
              onPress={onCancel}
              testID="modal-cancel-button"
              style={({ pressed }) => [
                styles.action,
                styles.cancel,
                surface,
                line,
                pressed && styles.pressed,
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
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Close"
          hitSlop={spacing.s2}
          onPress={onClose}
          style={({ pressed }) => [
            styles.closeButton,
            { backgroundColor: colors.backBtnBg },
            pressed && styles.pressed,
          ]}
        >
          <CloseCross width={17} height={17} color={closeIconColor ?? colors.textSecondary} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inlineLayer: { position: 'absolute', inset: 0, zIndex: 1000, elevation: 1000 },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha50,
  },
  card: { width: '65%', maxWidth: 340, borderRadius: radius.r3, overflow: 'hidden' },
  destructiveCard: { width: '80%' },
  header: {
    alignItems: 'center',
    paddingVertical: spacing.s5,
    paddingHorizontal: spacing.s4,
    borderBottomWidth: stroke.s2,
  },
  compactHeader: { borderBottomWidth: 0, paddingTop: spacing.s8, paddingBottom: spacing.s3 },
  icon: { marginBottom: spacing.s3 },
  message: { marginTop: spacing.s2 },
  action: { alignItems: 'center', paddingVertical: spacing.s3, paddingHorizontal: spacing.s2 },
  cancel: { alignSelf: 'stretch', borderTopWidth: stroke.s2 },
  compactActions: { alignItems: 'center', paddingBottom: spacing.s8 },
  pill: { borderRadius: radius.full, paddingVertical: spacing.s2, paddingHorizontal: spacing.s5 },
  pressed: { opacity: 0.6 },
  closeButton: {
    position: 'absolute',
    top: spacing.s2,
    left: spacing.s2,
    width: 27,
    height: 27,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r7,
  },
});
