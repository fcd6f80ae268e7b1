/*
 * Lays out a page of tabs with one section under them, drawn in light and in dark. The chosen
 * section lives in the address parameter and not in state: a tab writes the parameter, the page
 * renders again and looks the section up. A section can therefore be opened directly by its
 * address.
 */
import { Link, useLocalSearchParams, useRouter } from 'expo-router';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useWholeWindow } from '#/platform/wholeWindow.web';
import { Text } from '../components/Text';
import { useTheme } from '../theme/ThemeProvider';
import { radius, spacing } from '../tokens';
import { ButtonSection } from './ButtonSection';
import { DialogSection } from './DialogSection';
import { FieldSection } from './FieldSection';
import { LanguageSection } from './LanguageSection';
import { NoticeSection } from './NoticeSection';
import { PickerSection } from './PickerSection';
import { SheetSection } from './SheetSection';
import { BothAppearances } from './Specimen';
import { SurfaceSection } from './SurfaceSection';
import { TextSection } from './TextSection';

/**
 * A key serves three purposes: the label of the tab, the value of the show parameter and the place
 * in the row. Renaming one also changes the address that opens it.
 */
const SECTIONS = {
  Text: TextSection,
  Buttons: ButtonSection,
  Fields: FieldSection,
  Pickers: PickerSection,
  Dialogs: DialogSection,
  Sheets: SheetSection,
  Notices: NoticeSection,
  Surfaces: SurfaceSection,
  Languages: LanguageSection,
};

type SectionName = keyof typeof SECTIONS;

/** Every piece of the interface in all its states, to look at and to try. */
export function KitPage() {
  useWholeWindow();
  const router = useRouter();
  const { show } = useLocalSearchParams<{ show?: string }>();
  const { theme } = useTheme();
  // Names are matched with their capitals: show=Dialogs opens DialogSection, while show=dialogs or
  // no value opens Text. The cast is needed because the in check does not narrow a string to a
  // key.
  const shown = show && show in SECTIONS ? (show as SectionName) : 'Text';
  // The capital letter makes JSX treat the variable as a component and not as a built-in tag.
  const Section = SECTIONS[shown];

  // The key on BothAppearances builds a new tree for another section, so counters and open dialogs
  // start afresh after a change of tab. With keyboardShouldPersistTaps set to "handled", a tap on
  // a button works at once while the keyboard is up, instead of just closing it.
  return (
    <ScrollView
      style={{ backgroundColor: theme.colors.background }}
      contentContainerStyle={styles.page}
      keyboardShouldPersistTaps="handled"
    >
      <View style={styles.heading}>
        <Text variant="h2" accessibilityRole="header">
          The pieces
        </Text>
        <Link href="/icon-preview">
          <Text variant="pSemiBold" color={theme.colors.primaryDark}>
            Icons
          </Text>
        </Link>
      </View>
      <View role="tablist" style={styles.tabs}>
        {(Object.keys(SECTIONS) as SectionName[]).map((name) => (
          <SectionTab
            key={name}
            name={name}
            isShown={name === shown}
            onPress={() => router.setParams({ show: name })}
          />
        ))}
      </View>
      <BothAppearances key={shown}>
        <Section />
      </BothAppearances>
    </ScrollView>
  );
}

/**
 * Holds no state; the page decides which tab is shown. Background and text colour switch together,
 * so that they stay a matching pair.
 */
function SectionTab({ name, isShown, onPress }: { name: string; isShown: boolean; onPress: () => void }) {
  const { colors } = useTheme().theme;
  return (
    <Pressable
      accessibilityRole="tab"
      aria-selected={isShown}
      onPress={onPress}
      style={[styles.tab, { backgroundColor: isShown ? colors.pillSelected : colors.pill }]}
    >
      <Text variant="p2SemiBold" color={isShown ? colors.onPillSelected : colors.textPrimary}>
        {name}
      </Text>
    </Pressable>
  );
}

/**
 * The width of 960 holds two panels of at most 460 each, which leaves 40 for the gap between them
 * and the padding at the sides.
 */
const styles = StyleSheet.create({
  page: {
    gap: spacing.s4,
    padding: spacing.s4,
    paddingBottom: spacing.s10,
    alignSelf: 'center',
    maxWidth: 960,
    width: '100%',
  },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  tabs: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s2 },
  tab: { borderRadius: radius.full, paddingVertical: spacing.s2_5, paddingHorizontal: spacing.s4 },
});
