import * as SystemUI from 'expo-system-ui';

export interface WindowLook {
  backgroundColor: string;
  isDark: boolean;
  /** Marks what the keyboard has reached, where the system doesn't do it. */
  focusColor: string;
}

/** What shows behind the screens while they slide, turn or make room for the keyboard. */
export function setWindowLook({ backgroundColor }: WindowLook): void {
  SystemUI.setBackgroundColorAsync(backgroundColor).catch((error: unknown) =>
    console.warn('The window keeps its background', error),
  );
}
