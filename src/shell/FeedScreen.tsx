import { useIsFocused, useLocalSearchParams } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { useBottomNav } from '#/core/navigation/bottomNav';
import { getRouteParam } from '#/core/navigation/parameters';
import { useSession } from '#/core/session/sessionStore';
import { useTheme } from '#/design/theme/ThemeProvider';
import { leaveArtistProfileSetup } from '#/features/accounts/artistAccounts';
import { FeedTutorial } from '#/features/accounts/onboarding/tour/FeedTutorial';
import { OnboardingWelcome } from '#/features/accounts/onboarding/tour/OnboardingWelcome';
import { useFeedTutorial } from '#/features/accounts/onboarding/tour/useFeedTutorial';
import { getBottomTabs } from '#/features/tabs/BottomTabBar';
import { ScreenWithTabBar } from '#/features/tabs/ScreenWithTabBar';
import { TabHost } from './TabHost';

/** The ground floor of the signed-in app: the tabs, and the bar that leads to them. */
export function FeedScreen() {
  const { user } = useSession();
  const { colors } = useTheme().theme;
  const { activeTab } = useBottomNav();
  const tour = useFeedTutorial();
  const { activeTutorialStep } = tour;
  const isTour = activeTutorialStep !== undefined;
  useTabFromRoute(!isTour);
  useLeaveArtistSetup();

  if (!user) return null;

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenWithTabBar disabled={isTour} highlightActiveTab={isTour}>
        <View aria-hidden={tour.showWelcome || isTour} style={styles.screen}>
          {/* The next person gets new tabs. */}
          <TabHost key={user.id} visibleBottomTab={activeTab} />
        </View>
      </ScreenWithTabBar>
      {tour.showWelcome && (
        <OnboardingWelcome onStartTour={tour.startTutorial} onSkip={tour.finishTutorial} />
      )}
      {activeTutorialStep && (
        <FeedTutorial
          step={activeTutorialStep}
          isLastStep={tour.isLastTutorialStep}
          onExit={tour.finishTutorial}
          onNext={tour.showNextTutorialStep}
        />
      )}
    </View>
  );
}

/**
 * Whoever leads here names the tab in the route; one that the person doesn't have changes nothing. The tour chooses its
 * tabs itself.
 */
function useTabFromRoute(isWanted: boolean): void {
  const { setActiveTab } = useBottomNav();
  const { user } = useSession();
  const name = getRouteParam(useLocalSearchParams().activeTab) || BOTTOM_TABS.FEED;
  const tab = getBottomTabs(user?.role).find(({ key }) => key === name)?.key;

  useEffect(() => {
    if (tab && isWanted) setActiveTab(tab);
  }, [tab, isWanted, setActiveTab]);
}

/** The set-up of a further artist profile lies on top of the app. */
function useLeaveArtistSetup(): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    leaveArtistProfileSetup().catch((error: unknown) => {
      console.error('The set-up of a profile could not be given up', messageOf(error));
    });
  }, [isFocused]);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
