/*
 * Fills the space of a content tab that has no rows. A load that is running or has failed goes to
 * `ListPending`; what remains is the empty state, worded by who is looking. Owners read about
 * their own page and may get a button to publish, visitors read a sentence that names the kind of
 * content.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import type { LoadState } from '../loadState';
import type { ContentTab } from '../profileTabs';
import { ListPending } from './ListPending';

interface ProfileTabPlaceholderProps {
  tab: ContentTab;
  state: LoadState;
  isOwnProfile: boolean;
  /** Opens the menu of what one can publish. */
  onStartPosting?: () => void;
}

/** In place of a list that isn't there: on its way, failed, or empty. */
export function ProfileTabPlaceholder({
  tab,
  state,
  isOwnProfile,
  onStartPosting,
}: ProfileTabPlaceholderProps) {
  const t = useTranslation('Feed');
  const { textSecondary } = useTheme().theme.colors;
  // Has to come before the empty text, or a tab that is still loading would claim that nothing was
  // published.
  if (state.isLoading || state.isError) return <ListPending state={state} />;
  // The tab's label goes into the middle of a sentence, hence lower case: "Albums" becomes
  // "albums".
  const contentType = t(`artistProfile.tabs.${tab}`).toLowerCase();
  return (
    <View style={styles.box}>
      <Text variant="h5" align="center">
        {isOwnProfile ? t('artistOwnerProfile.empty.title') : t('artistProfile.tabs.nothingHere')}
      </Text>
      <Text align="center" color={textSecondary} style={styles.description}>
        {isOwnProfile
          ? t('artistOwnerProfile.empty.description')
          : t('artistProfile.tabs.emptyDescription', { contentType })}
      </Text>
      {isOwnProfile && onStartPosting && (
        <Button
          title={t('artistOwnerProfile.actions.startPosting')}
          variant="secondary"
          size="sm"
          onPress={onStartPosting}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: spacing.s4, paddingHorizontal: spacing.s6, paddingVertical: spacing.s8 },
  description: { maxWidth: 340 },
  button: { minHeight: 32 },
});
