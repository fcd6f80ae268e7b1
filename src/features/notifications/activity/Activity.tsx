import { FlashList } from '@shopify/flash-list';
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useStillInFront } from '#/core/navigation/inFront';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { Loader } from '#/design/components/Loader';
import { Text } from '#/design/components/Text';
import { NotificationsIcon } from '#/design/icons/NotificationsIcon';
import { useLiveList } from '#/design/liveList';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { fontFamily, PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import type { ProfileSheetUser } from '#/features/people/openPerson';
import { UserProfileSheets } from '#/features/reactions/personSheets/UserProfileSheets';
import { handleNotificationPress } from '../press/handleNotificationPress';
import type { AppNotification } from '../records';
import { useNotifications } from '../useNotifications';
import { ActivityItem } from './ActivityItem';
import { useActivityPictures } from './useActivityPictures';

/** What others have done that concerns the viewer, live. */
export function Activity() {
  const t = useTranslation('Activity');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const { top } = useSafeAreaInsets();
  const paddingBottom = useRoomAtFoot('tabBar');
  const [person, setPerson] = useState<ProfileSheetUser | null>(null);
  const { user } = useSession();
  const { notifications, loading, markAsRead, markAllAsRead } = useNotifications(user?.id ?? null);
  const pictureOf = useActivityPictures(notifications);
  const liveList = useLiveList();
  const isStillInFront = useStillInFront();

  const open = (notification: AppNotification) => {
    if (!notification.isRead) void markAsRead(notification.id);
    handleNotificationPress(notification, router, { openFan: setPerson, isStillInFront });
  };

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <Text variant="h1" role="heading" style={styles.title}>
          {t('title')}
        </Text>
        <Pressable
          accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
          accessibilityLabel={t('markAllRead')}
          hitSlop={spacing.s3}
          onPress={() => void markAllAsRead()}
          style={({ pressed }) => pressed && { opacity: PRESSED_OPACITY }}
        >
          <Text color={colors.primary} style={styles.markAll}>
            {t('markAllRead')}
          </Text>
        </Pressable>
      </View>
      {loading ? (
        <Loader fullScreen />
      ) : (
        <FlashList
          {...liveList}
          data={notifications}
          keyExtractor={({ id }) => id}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom }}
          // The list is live: pulling only shows that there is nothing newer.
          refreshControl={<AppRefreshControl onRefresh={aMoment} />}
          ListEmptyComponent={<NoActivity />}
          renderItem={({ item, index }) => (
            <ActivityItem
              notification={item}
              picture={pictureOf(item)}
              showSeparator={index < notifications.length - 1}
              onPress={() => open(item)}
            />
          )}
        />
      )}
      <UserProfileSheets user={person} onClose={() => setPerson(null)} />
    </View>
  );
}

const aMoment = () => new Promise((resolve) => setTimeout(resolve, 600));

function NoActivity() {
  const t = useTranslation('Activity');
  const { colors } = useTheme().theme;
  return (
    <View style={styles.empty}>
      <View style={[styles.emptyIcon, { backgroundColor: colors.surfaceSecondary }]}>
        <NotificationsIcon width={32} height={32} color={colors.textSecondary} />
      </View>
      <Text variant="h5" align="center">
        {t('emptyTitle')}
      </Text>
      <Text align="center" color={colors.textSecondary}>
        {t('emptyDescription')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s2,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
  },
  title: { flexShrink: 1 },
  markAll: { fontFamily: fontFamily.semiBold },
  empty: { alignItems: 'center', gap: spacing.s3, paddingHorizontal: spacing.s7, paddingTop: 120 },
  emptyIcon: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
  },
});
