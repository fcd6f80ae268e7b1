import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** Whether somebody writes a comment, which then has the screen to itself. */
export function useCompetitionEntryComposeMode() {
  const [isFocused, setIsFocused] = useState(false);
  const [isWriting, setIsWriting] = useState(false);
  // A text that is being sent keeps its place, although the cursor has left it.
  const isComposing = isFocused || isWriting;

  useEffect(() => {
    if (!isComposing) return;
    const subscription = Keyboard.addListener('keyboardDidHide', () => {
      // Android leaves the cursor in the field: the next press there would not count as coming back.
      Keyboard.dismiss();
      setIsFocused(false);
      setIsWriting(false);
    });
    return () => subscription.remove();
  }, [isComposing]);

  return { isComposing, onFocusChange: setIsFocused, onWritingChange: setIsWriting };
}
