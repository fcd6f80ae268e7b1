import type { TextProps } from 'react-native';

/** A browser's text grows by the page's zoom. The limit stands on the element for whoever acts as a phone. */
export function limitTextScale(times: number | null): TextProps {
  return times === null ? {} : ({ dataSet: { largestTextScale: times } } as TextProps);
}
