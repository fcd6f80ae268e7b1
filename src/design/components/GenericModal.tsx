import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDialogFocus } from '#/platform/dialogFocus';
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
  /** A layer of the caller's view in place of a window of its own, for screens that are such a window. */
  inline?: boolean;
  testID?: string;
}

const FADED_OUT_MS = 1000;

/**
 * The app's one dialog. It acts once: a second tap within 400 ms does nothing, nor does a tap while it fades out.
 * A dialog that stays open during its request says so with `isBusy`; its caller still needs a latch.
 */
export function GenericModal({ inline = false, onDismiss, testID, ...dialog }: GenericModalProps) {
  const { visible, onClose, title } = dialog;
  // Most never open, and lists hold many. An opened one stays until it has faded out: a browser doesn't always say when
  // that is, and would keep it, unseen, in front of the page.
  const [isHeld, setIsHeld] = useState(visible);
  if (visible && !isHeld) setIsHeld(true);
  useEffect(() => {
    if (visible || !isHeld) return;
    const timer = setTimeout(() => setIsHeld(false), FADED_OUT_MS);
    return () => clearTimeout(timer);
  }, [visible, isHeld]);

  if (inline) {
    return visible ? (
      <View role="dialog" aria-modal accessibilityLabel={title} testID={testID} style={styles.inlineLayer}>
        <Dialog {...dialog} />
      </View>
    ) : null;
  }
  if (!isHeld) return null;
  return (
    <Window
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={() => visible && !dialog.isBusy && onClose?.()}
      onDismiss={onDismiss}
      accessibilityLabel={title}
      testID={testID}
    >
      <Dialog {...dialog} />
    </Window>
  );
}

type DialogProps = Omit<GenericModalProps, 'inline' | 'onDismiss' | 'testID'>;

/** Mounted anew at each opening: its first tap always counts, and the keyboard comes and goes with it. */
function Dialog({ visible, onClose, onConfirm, onCancel = onClose, ...card }: DialogProps) {
  const focus = useDialogFocus();
  const acceptPress = useRepeatedPressGuard();
  const once = (action?: () => void) => () => {
    if (visible && !card.isBusy && acceptPress()) action?.();
  };

  return (
    <AboveKeyboard style={styles.backdrop} testID="modal-overlay">
      <PressOutside onPress={once(onClose)} />
      <DialogCard
        {...card}
        ref={focus}
        onConfirm={once(onConfirm)}
        onCancel={once(onCancel)}
        onClose={once(onClose)}
      />
    </AboveKeyboard>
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
});
