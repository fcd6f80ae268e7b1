import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { PillRow } from '#/design/components/PillRow';
import { SearchInput } from '#/design/components/SearchInput';
import { Text } from '#/design/components/Text';
import { TryAgain } from '#/design/components/TryAgain';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { SubscribePrompt } from '#/features/payments/subscriptions/components/SubscribePrompt';
import { dismissKeyboardOnDrag } from '#/platform/keyboardDismissal';
import { useSearchResults } from './queries';
import { RecentSearches } from './RecentSearches';
import { addRecentSearch, useRecentSearches } from './recentSearches';
import { CATEGORY_TYPE_MAP, SEARCH_TABS, type SearchItem, type SearchTab } from './records';
import { SearchResultItem } from './SearchResultItem';
import { useOpenResult } from './useOpenResult';

/** Finds artists, songs, albums and videos while somebody types. */
export function SearchScreen() {
  const t = useTranslation('Search');
  const { colors } = useTheme().theme;
  const { top } = useSafeAreaInsets();
  const paddingBottom = useRoomAtFoot() + spacing.s7;
  const [text, setText] = useState('');
  const [tab, setTab] = useState<SearchTab>('all');
  const search = useSearchResults(text);
  const { openResult, openingId, lockedArtist, closePrompt } = useOpenResult();
  const kind = CATEGORY_TYPE_MAP[tab];

  const open = (item: SearchItem) => {
    void addRecentSearch(text);
    openResult(item);
  };

  return (
    <AboveKeyboard
      style={[styles.screen, { backgroundColor: colors.background, paddingTop: top + spacing.s3 }]}
    >
      <SearchHeader text={text} onChange={setText} />
      <PillRow options={SEARCH_TABS} selected={tab} labelOf={(name) => t(`tabs.${name}`)} onSelect={setTab} />
      <FlatList
        data={kind ? search.results.filter(({ type }) => type === kind) : search.results}
        extraData={openingId}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        {...dismissKeyboardOnDrag}
        showsVerticalScrollIndicator={false}
        style={search.isOutdated && styles.outdated}
        contentContainerStyle={{ paddingTop: spacing.s3, paddingBottom }}
        ListEmptyComponent={<NoResults text={text} search={search} onSelectRecent={setText} />}
        renderItem={({ item }) => (
          <SearchResultItem item={item} isOpening={item.id === openingId} onPress={() => open(item)} />
        )}
      />
      <SubscribePrompt artist={lockedArtist} onClose={closePrompt} />
    </AboveKeyboard>
  );
}

interface SearchHeaderProps {
  text: string;
  onChange: (text: string) => void;
}

function SearchHeader({ text, onChange }: SearchHeaderProps) {
  const t = useTranslation('Search');
  const router = useRouter();
  return (
    <View style={styles.header}>
      <IconButton
        Icon={ChevronLeft}
        label={t('accessibility.goBack')}
        size={22}
        look="round"
        onPress={() => navigateBackOrReplace(router, ROUTES.FEED)}
      />
      <SearchInput
        autoFocus
        value={text}
        onChangeText={onChange}
        placeholder={t('placeholder')}
        clearAccessibilityLabel={t('accessibility.clearText')}
        autoCapitalize="none"
        returnKeyType="search"
        onSubmitEditing={() => void addRecentSearch(text)}
        containerStyle={styles.field}
      />
    </View>
  );
}

interface NoResultsProps {
  text: string;
  search: ReturnType<typeof useSearchResults>;
  onSelectRecent: (text: string) => void;
}

/** In place of results: they are on their way, couldn't be had, there are none, or nothing is sought. */
function NoResults({ text, search, onSelectRecent }: NoResultsProps) {
  const t = useTranslation('Search');
  const tError = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const recentSearches = useRecentSearches();

  if (search.isSearching) {
    return (
      <View style={styles.status}>
        <Loader />
      </View>
    );
  }
  if (search.hasFailed) {
    return (
      <TryAgain text={tError('artistProfile.tabs.loadError')} retry={search.tryAgain} style={styles.status} />
    );
  }
  const isSought = text.trim() !== '';
  if (isSought || recentSearches.length === 0) {
    return (
      <View style={styles.status}>
        <Text align="center" color={colors.textSecondary}>
          {t(isSought ? 'noResults' : 'searchPrompt')}
        </Text>
      </View>
    );
  }
  const select = (recent: string) => {
    onSelectRecent(recent);
    void addRecentSearch(recent);
  };
  return <RecentSearches searches={recentSearches} onSelect={select} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s3,
  },
  field: { flex: 1, minHeight: 38 },
  outdated: { opacity: 0.5 },
  status: {
    alignItems: 'center',
    gap: spacing.s4,
    paddingVertical: spacing.s10,
    paddingHorizontal: spacing.s6,
  },
});
