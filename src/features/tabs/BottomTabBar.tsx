import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { BOTTOM_TABS, type BottomTab } from '#/core/constants/tabs';
import { useHaptics } from '#/core/haptics/useHaptics';
import {
  BOTTOM_TAB_BAR_BOTTOM_GAP,
  BOTTOM_TAB_BAR_HEIGHT,
  getSafeBottomInset,
  useBottomNav,
  useRegisterBottomNav,
} from '#/core/navigation/bottomNav';
import { useUnreadTabs } from '#/core/navigation/unreadTabs';
import { isArtistOrBrandRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { GlassSurface } from '#/design/glass/GlassSurface';
import {
  type BlurTarget,
  getBottomNavStyle,
  getGlassIconColors,
  shouldUseGlassBlur,
} from '#/design/glass/glassRules';
import { CommentIcon } from '#/design/icons/CommentIcon';
import { ExploreIcon } from '#/design/icons/ExploreIcon';
import { FeedIcon } from '#/design/icons/FeedIcon';
import type { IconComponent } from '#/design/icons/iconProps';
import { MarketplaceIcon } from '#/design/icons/MarketplaceIcon';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { NotificationsIcon } from '#/design/icons/NotificationsIcon';
import { AROUND_BAR } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing, stroke } from '#/design/tokens';
import { nameAndRest } from '#/platform/readAloud';
import { useShowTab } from './useShowTab';

interface TabEntry {
  key: Exclude<BottomTab, typeof BOTTOM_TABS.ARTIST_PROFILE_TUTORIAL>;
  Icon: IconComponent;
}

const fanTabs: TabEntry[] = [
  { key: BOTTOM_TABS.FEED, Icon: FeedIcon },
  { key: BOTTOM_TABS.EXPLORE, Icon: ExploreIcon },
  { key: BOTTOM_TABS.CHATS, Icon: CommentIcon },
  { key: BOTTOM_TABS.ACTIVITY, Icon: NotificationsIcon },
  { key: BOTTOM_TABS.PROFILE, Icon: NavProfileIcon },
];

const marketplaceTab: TabEntry = {
  key: BOTTOM_TABS.MARKETPLACE,
  Icon: MarketplaceIcon,
};

export function getBottomTabs(role: string | undefined): TabEntry[] {
  return isArtistOrBrandRole(role)
    ? [...fanTabs.slice(0, -1), marketplaceTab, ...fanTabs.slice(-1)]
    : fanTabs;
}

export interface BottomTabBarProps {
  /** For a screen that always belongs to one tab; otherwise the tab that the person came from is shown. */
  activeTab?: BottomTab;
  /** For a screen that holds what somebody has written: it goes on when they agree. */
  beforeTabChange?: (goOn: () => void) => void;
  /** The view whose content shows through the bar. */
  blurTarget?: BlurTarget;
  blurContentKey?: string;
  disableBlur?: boolean;
  disabled?: boolean;
  /** Frames the shown tab, for the feed tour. */
  highlightActiveTab?: boolean;
}

export function BottomTabBar({
  activeTab,
  beforeTabChange = goOnAtOnce,
  blurTarget,
  blurContentKey,
  disableBlur = false,
  disabled = false,
  highlightActiveTab = false,
}: BottomTabBarProps) {
  const t = useTranslation('Feed');
  const tActivity = useTranslation('Activity');
  const { theme, isDark } = useTheme();
  const { user } = useSession();
  const { bottom } = useSafeAreaInsets();
  const nav = useBottomNav();
  const showTab = useShowTab();
  const { mediumImpact } = useHaptics();
  const unreadTabs = useUnreadTabs();
  useRegisterWhileFocused();

  const shownTab = activeTab ?? nav.activeTab;
  const tabs = getBottomTabs(user?.role);
  const isFull = tabs.length > fanTabs.length;
  const iconColors = getGlassIconColors(isDark);
  const isBlurred = !disableBlur && shouldUseGlassBlur('floating', blurTarget);

  return (
    // Who just misses the bar presses nothing: not what lies below it.
    <View
      collapsable={false}
      style={[styles.around, { paddingBottom: getSafeBottomInset(bottom) + BOTTOM_TAB_BAR_BOTTOM_GAP }]}
    >
      <GlassSurface
        variant="floating"
        role="tablist"
        blurTarget={blurTarget}
        blurContentKey={blurContentKey ?? shownTab}
        disableBlur={disableBlur}
        style={[
          styles.bar,
          !isBlurred && getBottomNavStyle(isDark),
          !isBlurred && !isDark && { backgroundColor: palette.white100 },
        ]}
        // Glass alone leaves the labels unreadable over pictures and text.
        contentStyle={[styles.tabs, { backgroundColor: theme.colors.tabBar }]}
      >
        {tabs.map(({ key, Icon }) => {
          const isShown = key === shownTab;
          const color = isShown ? iconColors.primary : iconColors.secondary;
          const label = t(`bottomTabs.${key}`);
          return (
            <Pressable
              key={key}
              accessibilityRole={ACCESSIBILITY_ROLE.TAB}
              {...nameAndRest(
                isShown ? t('accessibility.bottomTabSelected', { tab: label }) : label,
                unreadTabs[key] && tActivity('unread'),
              )}
              aria-selected={isShown}
              disabled={disabled}
              onPress={() => {
                mediumImpact();
                beforeTabChange(() => showTab(key));
              }}
              style={[styles.tab, isFull && styles.byLabel]}
            >
              {isShown && highlightActiveTab && <View style={[styles.highlight, { borderColor: color }]} />}
              <View>
                <Icon width={NAV_ICON_SIZE} height={NAV_ICON_SIZE} color={color} />
                {unreadTabs[key] && <View testID={`unread-${key}`} style={styles.unreadDot} />}
              </View>
              <Text
                variant="link"
                color={color}
                align="center"
                numberOfLines={1}
                maxFontSizeMultiplier={1.2}
                style={isFull && styles.smallLabel}
              >
                {label}
              </Text>
            </Pressable>
          );
        })}
      </GlassSurface>
    </View>
  );
}

const goOnAtOnce = (goOn: () => void) => goOn();

function useRegisterWhileFocused(): void {
  const isFocused = useIsFocused();
  const register = useRegisterBottomNav();
  useEffect(() => (isFocused ? register?.() : undefined), [isFocused, register]);
}

const NAV_ICON_SIZE = 24;

const styles = StyleSheet.create({
  around: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: AROUND_BAR,
    paddingHorizontal: spacing.s4,
  },
  bar: { height: BOTTOM_TAB_BAR_HEIGHT },
  tabs: { flex: 1, flexDirection: 'row' },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s0 },
  // A long label takes from the room of the short ones.
  byLabel: { flexBasis: 'auto' },
  smallLabel: { fontSize: 8, lineHeight: 12 },
  unreadDot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 8,
    height: 8,
    borderRadius: radius.full,
    backgroundColor: palette.badgeRed,
  },
  highlight: {
    position: 'absolute',
    left: spacing.s0,
    right: spacing.s0,
    height: 56,
    // So round that the bar's own corner doesn't cut it.
    borderRadius: 24,
    borderWidth: stroke.s4,
    boxShadow: `0 0 12px ${palette.whiteAlpha30}`,
  },
});
