import { Keyboard, type TextInput } from 'react-native';

/** Puts the cursor into a field, with the keyboard. Without it, a text field of Android's keeps the cursor and ignores it. */
export function openField(field: TextInput | null): void {
  if (field?.isFocused() && !Keyboard.isVisible()) field.blur();
  field?.focus();
}
