import { StyleSheet } from 'react-native';
import { useRepeatedPressGuard } from '../repeatedPress';
import { palette } from '../tokens';
import { AboveKeyboard } from './AboveKeyboard';
import { DialogCard, type DialogCardProps } from './DialogCard';
import { PressOutside } from './PressOutside';
import { Window } from './Window';

interface GenericModalProps extends DialogCardProps {
  /** The caller's alone: no button hides the dialog by itself. */
  visible: boolean;
  /** A tap outside, the close button, the system's back, and cancel without an `onCancel`. */
  onClose?: () => void;
  onDismiss?: () => void;
  testID?: string;
}

/**
 * The app's one dialog. It acts once: a second tap within 400 ms does nothing, nor does a tap while it fades out.
 * A dialog that stays open during its request says so with `isBusy`; its caller still needs a latch.
 */
export function GenericModal({ onDismiss, testID, ...dialog }: GenericModalProps) {
  const { visible, onClose, title, isBusy } = dialog;
  return (
    <Window
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={() => !isBusy && onClose?.()}
      onDismiss={onDismiss}
      accessibilityLabel={title}
      testID={testID}
    >
      <Dialog {...dialog} />
    </Window>
  );
}

function Dialog({
  visible,
  onClose,
  onConfirm,
  onCancel = onClose,
  ...card
}: Omit<GenericModalProps, 'onDismiss' | 'testID'>) {
  const acceptPress = useRepeatedPressGuard();
  const once = (action?: () => void) => () => {
    if (visible && !card.isBusy && acceptPress()) action?.();
  };

  return (
    <AboveKeyboard style={styles.backdrop} testID="modal-overlay">
      <PressOutside onPress={once(onClose)} />
      <DialogCard {...card} onConfirm={once(onConfirm)} onCancel={once(onCancel)} onClose={once(onClose)} />
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.blackAlpha50,
  },
});
