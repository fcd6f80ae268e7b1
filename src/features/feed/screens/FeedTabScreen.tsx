/*
 * Draws the feed tab: a header that switches between two feeds, then the chosen feed as a list or
 * a loading state, and the sheets and the competition modal that its cards open. Both feeds are
 * queried on every render, and the tab picks which one supplies the posts and the refresh. The
 * scroll state goes back into the queries, where it decides whether a refresh may replace posts
 * that somebody is reading. Card actions receive the sheets and the competition setter, so a press
 * on a card ends in state held here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { useNetworkRestored } from '#/core/network/useNetworkRestored';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import type { FeedCompetitionPost } from '#/features/catalogue/feedPosts/records';
import { FEED_TABS, type FeedTab } from '#/features/catalogue/feedPosts/records';
import { CompetitionDetailsModal } from '#/features/competitions/details/CompetitionDetailsModal';
import type { CompetitionPreview } from '#/features/competitions/records';
import { FeedSheets } from '#/features/reactions/postMenu/FeedSheets';
import { useFeedBottomSheet } from '#/features/reactions/postMenu/useFeedBottomSheet';
import { useShowTab } from '#/features/tabs/useShowTab';
import { useFeedCardActions } from '../cardActions';
import { FeedHeader } from '../components/FeedHeader';
import { FeedList } from '../components/FeedList';
import { FeedLoadingState } from '../components/FeedLoadingState';
import { useFeed } from '../queries';
import { useScrollRestoration } from '../scrollOffsets';

/** What the people and artists one follows have published, and what everybody has. */
export function FeedTabScreen() {
  const [tab, setTab] = useState<FeedTab>(FEED_TABS.FOLLOWING);
  // Both lists stay loaded, so that the other one is there at once.
  const scroll = useScrollRestoration('feed-tab');
  // The scroll state is shared by both feeds, so it counts only for the one on show. While the
  // flag is true, useFeed keeps the former posts if a refresh reaches less far back. At the top it
  // is false, and new pages replace the old ones at once.
  const following = useFeed(FEED_TABS.FOLLOWING, tab === FEED_TABS.FOLLOWING && !scroll.isAtTop);
  const discover = useFeed(FEED_TABS.DISCOVER, tab === FEED_TABS.DISCOVER && !scroll.isAtTop);
  const feed = tab === FEED_TABS.DISCOVER ? discover : following;
  useNetworkRestored(feed.handleRefresh);

  const sheets = useFeedBottomSheet();
  const [competition, setCompetition] = useState<FeedCompetitionPost | null>(null);
  const source = tab === FEED_TABS.DISCOVER ? 'discover' : 'feed';
  const actions = useFeedCardActions(source, sheets, setCompetition);
  const showTab = useShowTab();
  const { top } = useSafeAreaInsets();
  const bottomInset = useRoomAtFoot('tabBar');

  // isLoading is true only while there are no posts, so a refresh over existing posts keeps the
  // list mounted. A failed first load also goes to FeedList, which gets isError through the feed.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <FeedHeader activeTab={tab} onTabChange={setTab} />
      {feed.isLoading ? (
        <FeedLoadingState />
      ) : (
        <FeedList
          tab={tab}
          feed={feed}
          scroll={scroll}
          actions={actions}
          bottomInset={bottomInset}
          onExplorePress={() => showTab(BOTTOM_TABS.EXPLORE)}
        />
      )}
      <FeedSheets sheets={sheets} />
      <CompetitionDetailsModal
        competition={competition && previewOf(competition)}
        artistName={competition?.author.name ?? ''}
        onClose={() => setCompetition(null)}
      />
    </View>
  );
}

/**
 * The id is that of the post, since the nested competition is read for the other fields only. Its
 * cover becomes image and its participantAvatars become avatars.
 */
function previewOf({ id, competition }: FeedCompetitionPost): CompetitionPreview {
  const { title, endDate, cover: image, participantAvatars: avatars, entryCount } = competition;
  return { id, title, endDate, image, avatars, entryCount };
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
