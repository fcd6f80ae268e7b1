import { useState } from 'react';
import type { ViewToken } from 'react-native';
import { useIsAutoplayAllowed } from '#/features/playback/videos/autoplay';
import { useRecommendedVideos } from '../queries';
import type { RecommendedVideo } from '../records';
import { Rail } from './Rail';
import { Section } from './Section';
import { VideoCard } from './VideoCard';

const VIEWABILITY = { itemVisiblePercentThreshold: 50 };

/** `isInView`: somebody can look at this part of the page. */
export function RecommendedVideosSection({ isInView }: { isInView: boolean }) {
  const { data = [] } = useRecommendedVideos();
  const isAutoplayAllowed = useIsAutoplayAllowed();
  const mayMove = isAutoplayAllowed && isInView;
  const [seenIds, setSeenIds] = useState<readonly string[]>([]);
  // A list takes only one such function in its life.
  const [followView] = useState(
    () =>
      ({ viewableItems }: { viewableItems: ViewToken<RecommendedVideo>[] }) => {
        // A list that has just become shorter still tells of cards that it no longer has.
        setSeenIds(viewableItems.flatMap(({ item }) => (item as RecommendedVideo | undefined)?.id ?? []));
      },
  );
  // What is exclusive has no address for who doesn't subscribe.
  const videos = data.flatMap((video) => (video.videoUrl ? { ...video, videoUrl: video.videoUrl } : []));
  if (videos.length === 0) return null;

  return (
    <Section name="recommendedVideos">
      <Rail
        items={videos}
        extraData={[mayMove, seenIds]}
        viewabilityConfig={VIEWABILITY}
        onViewableItemsChanged={followView}
        renderItem={(video) => <VideoCard video={video} isSeen={mayMove && seenIds.includes(video.id)} />}
      />
    </Section>
  );
}
