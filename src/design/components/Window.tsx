import { Modal, type ModalProps, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { WithTopLayer } from '../topLayer';

/** A window of its own above the whole app. It reaches below the phone's bars; its sheets and notices stay inside it. */
export function Window({ children, ...modal }: ModalProps) {
  return (
    <Modal statusBarTranslucent navigationBarTranslucent {...modal}>
      {/* Gestures need a root in each window. */}
      <GestureHandlerRootView style={styles.window}>
        <WithTopLayer>{children}</WithTopLayer>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({ window: { flex: 1 } });
