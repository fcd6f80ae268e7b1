import type { ViewProps } from 'react-native';

/** Makes a slider that its arrow keys move: forwards is 1, back is -1. Phones have accessibility actions for that. */
export const steppedByArrows = (_onStep: ((direction: 1 | -1) => void) | undefined): ViewProps => ({});
