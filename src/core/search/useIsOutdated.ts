import { useDebounce } from './useDebounce';

/** For a while now, what is shown has been the answer to another question. A quick change needs no sign. */
export function useIsOutdated({ isPlaceholderData }: { isPlaceholderData: boolean }): boolean {
  const isStillPlaceholder = useDebounce(isPlaceholderData);
  return isPlaceholderData && isStillPlaceholder;
}
