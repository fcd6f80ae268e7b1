import { StyleSheet, View } from 'react-native';
import { useSearch } from '#/core/search/useSearch';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Announcement } from '#/design/components/Announcement';
import { SearchInput } from '#/design/components/SearchInput';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { helpEntries } from '../texts/helpCenter';

export function HelpCenterPage() {
  const t = useTranslation('SettingsHelpCenter');
  const tSettings = useTranslation('Settings');
  const { textSecondary } = useTheme().theme.colors;
  const { query, setQuery, filteredItems } = useSearch(
    helpEntries,
    ({ question, answer }) => `${question} ${answer}`,
  );

  return (
    <SettingsSubPageLayout
      transparentContent
      title={tSettings('items.helpCenter')}
      content={
        <View style={styles.search}>
          <SearchInput
            value={query}
            onChangeText={setQuery}
            placeholder={t('searchPlaceholder')}
            accessibilityLabel={t('searchAccessibilityLabel')}
          />
        </View>
      }
    >
      <View style={styles.entries}>
        {filteredItems.map(({ question, answer }) => (
          <View key={question} style={styles.entry}>
            <Text variant="h5" role="heading">
              {question}
            </Text>
            <Text variant="p2" selectable>
              {answer}
            </Text>
          </View>
        ))}
        {filteredItems.length === 0 && (
          <Announcement variant="p2" align="center" color={textSecondary}>
            {t('noResults')}
          </Announcement>
        )}
      </View>
    </SettingsSubPageLayout>
  );
}

const styles = StyleSheet.create({
  search: { width: '100%', maxWidth: 632, alignSelf: 'center', padding: spacing.s4, paddingBottom: 0 },
  entries: { gap: spacing.s5 },
  entry: { gap: spacing.s2 },
});
