import { StyleSheet, View } from 'react-native';

/**
 * Fills the window behind a dialog or menu and takes its taps. Not a button: a screen reader and the keyboard leave by
 * the dialog's own buttons or by going back.
 */
export function PressOutside({ onPress }: { onPress: () => void }) {
  return (
    <View
      onStartShouldSetResponder={() => true}
      onResponderRelease={onPress}
      style={StyleSheet.absoluteFill}
    />
  );
}
