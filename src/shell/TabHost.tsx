import { useRouter } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { messageOf } from '#/core/api/messageOf';
import { BOTTOM_TABS, type BottomTab } from '#/core/constants/tabs';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import { OnScreen } from '#/design/topLayer';
import { signOut } from '#/features/accounts/signOut';
import { FeedTabScreen } from '#/features/feed/screens/FeedTabScreen';
import { OwnProfileSummary } from '#/features/profiles/OwnProfileSummary';
import { outOfReach } from '#/platform/outOfReach';

/** The feed is always there. The others come with the first visit and stay, hidden, with all that they hold. */
export function TabHost({ visibleTab }: { visibleTab: BottomTab }) {
  const [visited, setVisited] = useState<readonly BottomTab[]>([BOTTOM_TABS.FEED]);
  if (!visited.includes(visibleTab)) {
    // Nobody comes back to what only the tour shows.
    setVisited([...visited.filter((tab) => tab !== BOTTOM_TABS.ARTIST_PROFILE_TUTORIAL), visibleTab]);
  }

  return visited.map((tab) => (
    <View
      key={tab}
      aria-hidden={tab !== visibleTab}
      style={[styles.tab, tab !== visibleTab && styles.hidden]}
    >
      <OnScreen when={tab === visibleTab}>
        <TabScreen tab={tab} />
      </OnScreen>
    </View>
  ));
}

function TabScreen({ tab }: { tab: BottomTab }) {
  switch (tab) {
    case BOTTOM_TABS.FEED:
      return <FeedTabScreen />;
    case BOTTOM_TABS.PROFILE:
      return <ProfileToCome />;
    default:
      return <TabToCome tab={tab} />;
  }
}

function TabToCome({ tab, children }: { tab: BottomTab; children?: ReactNode }) {
  const t = useTranslation('Feed');
  const { top } = useSafeAreaInsets();
  const isTutorial = tab === BOTTOM_TABS.ARTIST_PROFILE_TUTORIAL;

  return (
    <View style={[styles.toCome, { paddingTop: top + spacing.s4 }]}>
      <Text variant="h3" role="heading">
        {isTutorial ? t('bottomTabs.profile') : t(`bottomTabs.${tab}`)}
      </Text>
      {children}
    </View>
  );
}

function ProfileToCome() {
  const t = useTranslation('Profile');
  const router = useRouter();
  const leave = () => {
    signOut().catch((error: unknown) => console.error('Sign-out left data behind', messageOf(error)));
  };

  return (
    <TabToCome tab={BOTTOM_TABS.PROFILE}>
      <OwnProfileSummary />
      <Button
        title={t('library.savedSongs')}
        variant="tertiary"
        onPress={() => router.push(ROUTES.SAVED_SONGS)}
      />
      <Button title={t('actions.settings')} variant="tertiary" onPress={() => router.push(ROUTES.SETTINGS)} />
      <Button title={t('actions.signOut')} variant="outline" onPress={leave} />
    </TabToCome>
  );
}

const styles = StyleSheet.create({
  tab: { position: 'absolute', inset: 0 },
  // It keeps its size: a list that shrinks to nothing loses its place.
  hidden: { opacity: 0, ...outOfReach },
  toCome: { flex: 1, paddingHorizontal: spacing.s4, gap: spacing.s4 },
});
