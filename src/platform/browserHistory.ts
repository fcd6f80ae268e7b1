import type { useNavigationContainerRef } from 'expo-router';

/** On a phone, the way back is the stack of screens itself. */
export function rememberFirstScreen(_container: ReturnType<typeof useNavigationContainerRef>): void {}
