import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BOTTOM_TABS, type BottomTab } from '#/core/constants/tabs';
import { OnScreen } from '#/core/navigation/inFront';
import { Fallible } from '#/design/components/Fallible';
import { ArtistProfile } from '#/features/artistProfile/ArtistProfile';
import { getTutorialArtistProfile } from '#/features/artistProfile/tutorialArtistProfile';
import { ChatsTab } from '#/features/chat/list/ChatsTab';
import { Explore } from '#/features/explore/tab/Explore';
import { FeedTabScreen } from '#/features/feed/screens/FeedTabScreen';
import { Marketplace } from '#/features/marketplace/tab/Marketplace';
import { Activity } from '#/features/notifications/activity/Activity';
import { outOfReach } from '#/platform/outOfReach';
import { OwnProfileTab } from './OwnProfileTab';

/** The feed is always there. The others come with the first visit and stay, hidden, with all that they hold. */
export function TabHost({ visibleBottomTab }: { visibleBottomTab: BottomTab }) {
  const [visited, setVisited] = useState<readonly BottomTab[]>([BOTTOM_TABS.FEED]);
  if (!visited.includes(visibleBottomTab)) {
    // Nobody comes back to what only the tour shows.
    setVisited([...visited.filter((tab) => tab !== BOTTOM_TABS.ARTIST_PROFILE_TUTORIAL), visibleBottomTab]);
  }

  return visited.map((tab) => (
    <View
      key={tab}
      aria-hidden={tab !== visibleBottomTab}
      style={[styles.tab, tab !== visibleBottomTab && styles.hidden]}
    >
      <OnScreen when={tab === visibleBottomTab}>
        <Fallible>
          <TabScreen tab={tab} />
        </Fallible>
      </OnScreen>
    </View>
  ));
}

function TabScreen({ tab }: { tab: BottomTab }) {
  switch (tab) {
    case BOTTOM_TABS.FEED:
      return <FeedTabScreen />;
    case BOTTOM_TABS.EXPLORE:
      return <Explore />;
    case BOTTOM_TABS.MARKETPLACE:
      return <Marketplace />;
    case BOTTOM_TABS.CHATS:
      return <ChatsTab />;
    case BOTTOM_TABS.ACTIVITY:
      return <Activity />;
    case BOTTOM_TABS.PROFILE:
      return <OwnProfileTab />;
    case BOTTOM_TABS.ARTIST_PROFILE_TUTORIAL:
      return <ArtistProfile profile={getTutorialArtistProfile()} />;
  }
}

const styles = StyleSheet.create({
  tab: { position: 'absolute', inset: 0 },
  // It keeps its size: a list that shrinks to nothing loses its place.
  hidden: { opacity: 0, ...outOfReach },
});
