import { createContext, useContext } from 'react';
import { useTheme } from './theme/ThemeProvider';
import { radius } from './tokens';

/** Whether fields stand on a grey sheet, among cards. */
export const AmongCardsContext = createContext(false);

/** Ground and corners of a field. Among cards it looks like one of them. */
export function useFieldLook() {
  const { colors } = useTheme().theme;
  return useContext(AmongCardsContext)
    ? { backgroundColor: colors.raised, borderRadius: radius.r6 }
    : { backgroundColor: colors.inputBackground, borderRadius: radius.r4 };
}
