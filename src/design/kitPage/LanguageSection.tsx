/*
 * Lists the app's texts in English and Danish side by side and narrows them by a search. The two
 * dictionaries are joined by key once, when the module loads; after that, typing just filters the
 * finished rows. The caption counts what is left.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { dictionaries, listTexts } from '#/core/texts/dictionaries';
import { SearchInput } from '../components/SearchInput';
import { Text } from '../components/Text';
import { useTheme } from '../theme/ThemeProvider';
import { spacing, stroke } from '../tokens';
import { Specimen } from './Specimen';

interface TextRow {
  key: string;
  english: string;
  danish?: string;
}

/**
 * A map makes the Danish text a direct lookup for each English key. The English list leads: a key
 * without a Danish text keeps its row with danish undefined, and a key found in Danish alone gets
 * no row.
 */
const danishTexts = new Map(listTexts(dictionaries.da));
const texts = listTexts(dictionaries.en).map(
  ([key, english]): TextRow => ({ key, english, danish: danishTexts.get(key) }),
);

/** What the app says in both languages, found by a word or by a key. */
export function LanguageSection() {
  const [search, setSearch] = useState('Common.');
  const needle = search.trim().toLowerCase();
  // Key, English and Danish are joined by line breaks, so a word cannot match across the end of
  // one and the start of the next. A missing Danish text joins as nothing. An empty search matches
  // all rows.
  const found = texts.filter((text) => Object.values(text).join('\n').toLowerCase().includes(needle));

  return (
    <Specimen caption={`${found.length} of ${texts.length} texts`}>
      <SearchInput value={search} onChangeText={setSearch} accessibilityLabel="Search texts" />
      <TextTable rows={found} />
    </Specimen>
  );
}

function TextTable({ rows }: { rows: TextRow[] }) {
  const { colors } = useTheme().theme;
  return rows.map(({ key, english, danish }) => (
    <View key={key} style={[styles.row, { borderColor: colors.borderLight }]}>
      <Text variant="link" color={colors.textTertiary}>
        {key}
      </Text>
      <View style={styles.languages}>
        <Text variant="p2" style={styles.language}>
          {english}
        </Text>
        <Text variant="p2" style={styles.language}>
          {danish}
        </Text>
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { gap: spacing.s1, paddingVertical: spacing.s2, borderTopWidth: stroke.s1 },
  languages: { flexDirection: 'row', gap: spacing.s4 },
  language: { flex: 1 },
});
