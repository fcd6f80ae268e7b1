import { useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { useKeyboardCover } from '#/platform/keyboardCover';

/** Keeps its content above the keyboard. For whatever has a text field and reaches down to the screen's lower edge. */
export function AboveKeyboard({ style, ...rest }: ViewProps) {
  const view = useRef<View>(null);
  const covered = useKeyboardCover(view);
  return (
    <View
      {...rest}
      ref={view}
      collapsable={false}
      style={[style, covered > 0 && { paddingBottom: covered }]}
    />
  );
}
