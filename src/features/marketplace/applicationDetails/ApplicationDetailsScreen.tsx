/*
 * Shows one application, found by the id in the route, with a menu that leads to the artist and,
 * for a brand, a bar of next steps. The query result decides between the scrolling content and a
 * status in the middle of the screen. One steps object is shared by the bar and the dialogs, so
 * what is asked for in the bar can be answered in a dialog. Inviting takes a detour: the bar opens
 * the choice of a deadline, and only a chosen one leads on to the invite step.
 */
import { useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { personPicture } from '#/core/images/personPicture';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { MenuBottomSheet } from '#/design/components/MenuBottomSheet';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { openArtist } from '#/features/people/openPerson';
import { useAccountKind } from '#/features/profiles/useAccountKind';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { usePitchApplicationDetails } from '../applications/queries';
import { ListStatus } from '../components/ListStatus';
import { MoreButton } from '../components/MoreButton';
import { ApplicationActionBar, canTakeAction } from './ApplicationActionBar';
import { ApplicationDetailsContent } from './ApplicationDetailsContent';
import { ApplicationDialogs } from './ApplicationDialogs';
import { useApplicationSteps } from './useApplicationSteps';

/** One application. The brand decides on it here. */
export function ApplicationDetailsScreen() {
  const t = useTranslation('BrandProfile.applicationDetails');
  const router = useRouter();
  const { colors } = useTheme().theme;
  const bottomInset = useRoomAtFoot('tabBar');
  // The whole query is kept, not only its data: ListStatus needs it while there is no application,
  // and pulling down calls its refetch.
  const details = usePitchApplicationDetails(getRouteParam(useLocalSearchParams().applicationId));
  const steps = useApplicationSteps();
  const [isInviting, setIsInviting] = useState(false);
  // Reported by the bar through onHeightChange. It starts at 0, so the content gets its full
  // padding only after the bar has been measured.
  const [barHeight, setBarHeight] = useState(0);
  const [isMenuOpen, setIsMenuOpen] = useState(false);

  const application = details.data;
  // The artist can read it, too.
  const isBrand = useAccountKind() === 'brand';
  // False while the application is loading, for an account that isn't a brand, and for a status
  // that allows no further step. Both the bar and the room kept for it depend on this, so they
  // appear and go together.
  const hasBar = isBrand && application ? canTakeAction(application) : false;
  // Does nothing when the application names no artist profile. The name and picture go along with
  // the id, taken from the application already loaded.
  const openProfile = () => {
    if (!application?.artistProfileId) return;
    openArtist(router, {
      id: application.artistProfileId,
      displayName: application.artistName,
      avatar: personPicture(application.artistAvatar),
    });
  };

  // The bar floats over the content, so the last lines need padding of the bottom inset, a gap and
  // the bar's height. With an inset of 80 and a bar of 70 that is 150 plus the gap. The height
  // counts only while hasBar is true, because the state keeps its last value after the bar has
  // gone.
  return (
    <ScreenWithTabBar activeTab={BOTTOM_TABS.PROFILE}>
      <View style={[styles.screen, { backgroundColor: colors.page }]}>
        <ScreenHeader
          title={t('title')}
          onBack={() => navigateBackOrReplace(router, ROUTES.FEED)}
          action={application && <MoreButton onPress={() => setIsMenuOpen(true)} />}
        />
        {application ? (
          <ScrollView
            showsVerticalScrollIndicator={false}
            refreshControl={<AppRefreshControl progressViewOffset={0} onRefresh={() => details.refetch()} />}
            contentContainerStyle={[
              styles.content,
              { paddingBottom: bottomInset + spacing.s6 + (hasBar ? barHeight : 0) },
            ]}
          >
            <ApplicationDetailsContent application={application} />
          </ScrollView>
        ) : (
          <View style={[styles.middle, { paddingBottom: bottomInset }]}>
            <ListStatus query={details} emptyText={t('unavailable')} />
          </View>
        )}
        {application && hasBar && (
          <ApplicationActionBar
            application={application}
            steps={steps}
            onInvite={() => setIsInviting(true)}
            bottomInset={bottomInset}
            onHeightChange={setBarHeight}
          />
        )}
      </View>
      <MenuBottomSheet
        isOpen={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        rows={[{ Icon: NavProfileIcon, text: t('goToProfile'), onPress: openProfile }]}
      />
      <ApplicationDialogs
        steps={steps}
        isChoosingDeadline={isInviting}
        onDeadlineClosed={(isChosen) => {
          // The choice closes however it ended. Without this the flag would stay true, and
          // pressing the invite button again would change nothing.
          setIsInviting(false);
          // isChosen tells only whether a deadline was picked, not which one, and just the two ids
          // are passed on from here. Closing without a choice ends the invitation before it is
          // asked for.
          if (isChosen && application) {
            steps.invite.ask({ pitchId: application.pitchId, applicationId: application.id });
          }
        }}
      />
    </ScreenWithTabBar>
  );
}

/**
 * The content and the status are alternatives: one scrolls from the top, the other fills the
 * screen and centres what it holds. Both keep the same distance from the sides.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: spacing.s3, paddingHorizontal: spacing.s4, paddingTop: spacing.s2 },
  middle: { flex: 1, justifyContent: 'center', paddingHorizontal: spacing.s4 },
});
