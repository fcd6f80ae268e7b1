import { useRouter } from 'expo-router';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { Loader } from '#/design/components/Loader';
import { getQueryState } from '#/design/components/QueryState';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { TryAgain } from '#/design/components/TryAgain';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { PostMenuBottomSheet } from '#/features/reactions/postMenu/PostMenuBottomSheet';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { DeletePledgeDialog } from '../components/DeletePledgeDialog';
import { PledgeCard } from '../components/PledgeCard';
import { mapPledgeListItemToUI } from '../mappers';
import { editPledgeRoute } from '../pledgeForm/editPledgeRoute';
import { usePledgeList } from '../queries';
import type { FansPledge } from '../records';

export function MyPledgesScreen() {
  const t = useTranslation('MyPledges');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot('tabBar') + spacing.s6;
  const pledges = usePledgeList();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [chosen, setChosen] = useState<FansPledge | null>(null);
  const [deletedId, setDeletedId] = useState<string | null>(null);

  return (
    <ScreenWithTabBar activeTab={BOTTOM_TABS.PROFILE}>
      <View style={[styles.screen, { backgroundColor: colors.background }]}>
        <ScreenHeader title={t('title')} onBack={() => navigateBackOrReplace(router, ROUTES.FEED)} />
        <FlatList
          data={pledges.data ?? []}
          keyExtractor={({ id }) => id}
          refreshControl={<AppRefreshControl onRefresh={pledges.refetch} />}
          contentContainerStyle={[styles.list, { paddingBottom }]}
          ListEmptyComponent={<NoPledges pledges={pledges} />}
          renderItem={({ item }) => (
            <PledgeCard
              item={mapPledgeListItemToUI(item)}
              onPress={({ id }) => router.push({ pathname: ROUTES.PLEDGE_DETAIL, params: { id } })}
              onActionsPress={() => {
                setChosen(item);
                setIsMenuOpen(true);
              }}
            />
          )}
        />
      </View>
      <PostMenuBottomSheet
        isOpen={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        isOwnPost
        onEdit={() => chosen && router.push(editPledgeRoute(chosen))}
        onDelete={() => chosen && setDeletedId(chosen.id)}
      />
      <DeletePledgeDialog pledgeId={deletedId} onClose={() => setDeletedId(null)} />
    </ScreenWithTabBar>
  );
}

function NoPledges({ pledges }: { pledges: ReturnType<typeof usePledgeList> }) {
  const t = useTranslation('MyPledges');
  const { colors } = useTheme().theme;
  const state = getQueryState(pledges);
  if (state === 'coming') return <Loader />;
  return (
    <View style={styles.none}>
      <Text variant="pSemiBold" align="center">
        {t(state === 'failed' ? 'errorTitle' : 'emptyTitle')}
      </Text>
      {state === 'failed' ? (
        <TryAgain text={t('errorMessage')} retry={pledges.refetch} />
      ) : (
        <Text align="center" color={colors.textSecondary}>
          {t('emptyMessage')}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // What stands in place of the list stands in the middle.
  list: { flexGrow: 1, gap: spacing.s4, paddingHorizontal: spacing.s4, paddingTop: spacing.s2 },
  none: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.s3 },
});
