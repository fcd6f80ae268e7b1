/*
 * Draws a header with a back button and the given name, and below it the tab bar if one is asked
 * for. It loads nothing by itself; what it needs from outside are the texts, the theme and the
 * router. Going back has a replacement for when there is no screen to return to.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { BottomTab } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { BottomTabBar } from '#/features/tabs/BottomTabBar';

interface RoomToComeProps {
  /**
   * Shown as it comes, so a caller who wants it translated does that first.
   */
  name: string;
  /**
   * Left out, it counts as false, and then tab has no effect.
   */
  hasTabBar?: boolean;
  /**
   * Handed to the bar as its active tab; may be undefined.
   */
  tab?: BottomTab;
}

/** Stands in a route whose screen isn't built yet. */
export function RoomToCome({ name, hasTabBar = false, tab }: RoomToComeProps) {
  const router = useRouter();
  // Used for the back button's label only, which a screen reader needs because the button shows
  // just an icon.
  const t = useTranslation('SubscriptionSetup');
  const { colors } = useTheme().theme;

  return (
    <SafeAreaView style={[styles.room, { backgroundColor: colors.background }]}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('back')}
          hitSlop={spacing.s3}
          onPress={() => navigateBackOrReplace(router)}
        >
          <ChevronLeft color={colors.textPrimary} />
        </Pressable>
        <Text variant="h5" role="heading">
          {name}
        </Text>
      </View>
      {hasTabBar && <BottomTabBar activeTab={tab} />}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, padding: spacing.s4 },
});
