import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { ClockIcon } from '#/design/icons/ClockIcon';
import { CloseCross } from '#/design/icons/CloseCross';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, spacing } from '#/design/tokens';
import { clearRecentSearches, removeRecentSearch } from './recentSearches';

interface RecentSearchesProps {
  searches: readonly string[];
  onSelect: (text: string) => void;
}

export function RecentSearches({ searches, onSelect }: RecentSearchesProps) {
  const t = useTranslation('Search');
  const { colors } = useTheme().theme;
  const [isAsking, setIsAsking] = useState(false);

  const clear = () => {
    setIsAsking(false);
    void clearRecentSearches();
  };

  return (
    <View>
      <View style={styles.header}>
        <Text variant="pSemiBold" role="heading">
          {t('recentSearches')}
        </Text>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('clearAll')}
          hitSlop={spacing.s3}
          onPress={() => setIsAsking(true)}
          style={({ pressed }) => pressed && { opacity: PRESSED_OPACITY }}
        >
          <Text color={colors.textSecondary}>{t('clearAll')}</Text>
        </Pressable>
      </View>
      {searches.map((text) => (
        <View key={text} style={styles.row}>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={text}
            onPress={() => onSelect(text)}
            style={({ pressed }) => [styles.search, pressed && { opacity: PRESSED_OPACITY }]}
          >
            <ClockIcon width={18} height={18} color={colors.textTertiary} />
            <Text numberOfLines={1} style={styles.text}>
              {text}
            </Text>
          </Pressable>
          <IconButton
            Icon={CloseCross}
            label={`${t('removeRecent')}: ${text}`}
            size={14}
            color={colors.textTertiary}
            onPress={() => void removeRecentSearch(text)}
          />
        </View>
      ))}
      <GenericModal
        visible={isAsking}
        title={t('clearAllConfirmTitle')}
        message={t('clearAllConfirmMessage')}
        confirmText={t('clearAll')}
        cancelText={t('cancel')}
        variant="destructive"
        onConfirm={clear}
        onClose={() => setIsAsking(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingRight: spacing.s4 },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 44,
    paddingLeft: spacing.s4,
  },
  text: { flex: 1 },
});
