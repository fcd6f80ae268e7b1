import type { TextInput } from 'react-native';

/** For a button beside a text field that goes away when it has been pressed. On a phone the field has kept its cursor. */
export function keepCursor(_field: TextInput | null): void {}
