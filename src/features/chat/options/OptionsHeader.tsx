/*
 * Draws the top bar of a screen: a button to go back, and next to it either the button for the
 * options or a field to search in. Which of the two is shown depends on `sought` alone. The bar
 * keeps no state of its own: what is typed goes out through `onSearchChange` and has to come back
 * as `sought`, or the field returns to its former text. Going back calls the same function in both
 * cases, so the caller decides what it means during a search.
 */
import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { IconButton } from '#/design/components/IconButton';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { ThreeDotsIcon } from '#/design/icons/ThreeDotsIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing, stroke, textVariants } from '#/design/tokens';
import { ringAroundField } from '#/platform/focusRing';

interface OptionsHeaderProps {
  /** Null while nothing is looked for. */
  sought: string | null;
  onSearchChange: (typed: string) => void;
  onBack: () => void;
  onOptionsPress: () => void;
}

/** The way back, and the menu or the field of the search. */
export function OptionsHeader({ sought, onSearchChange, onBack, onOptionsPress }: OptionsHeaderProps) {
  const t = useTranslation('Chats.moreOptions');
  const { colors } = useTheme().theme;
  // Added to the padding rather than to a margin, so that the bar's background also fills the
  // strip behind the status bar.
  const { top } = useSafeAreaInsets();
  // An empty string counts as searching. If it didn't, deleting the last letter would replace the
  // field with the button.
  const isSearching = sought !== null;
  return (
    <View
      style={[
        styles.header,
        { paddingTop: top + spacing.s2, borderColor: colors.line },
        isSearching && { backgroundColor: colors.backgroundSecondary },
      ]}
    >
      <IconButton Icon={ChevronLeft} label="Back" size={22} look="round" onPress={onBack} />
      {isSearching ? (
        <View {...ringAroundField} style={[styles.field, { backgroundColor: colors.inputBackground }]}>
          <TextInput
            autoFocus
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="search"
            accessibilityLabel={t('searchPlaceholder')}
            placeholder={t('searchPlaceholder')}
            placeholderTextColor={colors.placeholder}
            cursorColor={colors.primary}
            selectionColor={colors.primary}
            value={sought}
            onChangeText={onSearchChange}
            style={[textVariants.p, styles.text, { color: colors.textPrimary }]}
          />
        </View>
      ) : (
        <IconButton Icon={ThreeDotsIcon} label="Options" circle={36} onPress={onOptionsPress} />
      )}
    </View>
  );
}

/**
 * The field takes the width that the back button leaves. Android gives a text input vertical
 * padding of its own, which could cut off letters at a height of 36, hence the zero.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s2,
    borderBottomWidth: stroke.s2,
  },
  field: { flex: 1, height: 36, justifyContent: 'center', borderRadius: radius.full },
  text: { flex: 1, minWidth: 0, paddingHorizontal: spacing.s4, paddingVertical: 0 },
});
