import type { TextInput } from 'react-native';

/** The button has taken the focus, and would take it along to nowhere. */
export function keepCursor(field: TextInput | null): void {
  field?.focus();
}
