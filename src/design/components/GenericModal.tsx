import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, View } from 'react-native';
import { useDialogFocus } from '#/platform/dialogFocus';
import { useRepeatedPressGuard } from '../repeatedPress';
import { palette } from '../tokens';
import { DialogCard, type DialogCardProps } from './DialogCard';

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
    <FocusedCard {...card} onConfirm={once(onConfirm)} onCancel={once(onCancel)} onClose={close} />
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

/** Mounted with the dialog, so that the keyboard comes and goes with it. */
function FocusedCard(card: ComponentProps<typeof DialogCard>) {
  return <DialogCard {...card} ref={useDialogFocus()} />;
}

const styles = StyleSheet.create({
  inlineLayer: { position: 'absolute', inset: 0, zIndex: 1000, elevation: 1000 },
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha50,
  },
});
