import { useState } from 'react';
import { useHaptics } from '#/core/haptics/useHaptics';
import type { FeedVideoPost } from '#/features/catalogue/feedPosts/records';
import { useIsAutoplayAllowed } from '#/features/playback/videos/autoplay';
import { useIsActiveCard } from '../activeCard';
import type { FeedCardActions } from '../cardActions';
import { FeedVideoFullscreenViewer } from './FeedVideoFullscreenViewer';
import { VideoPager } from './VideoPager';

interface FeedVideoCarouselProps {
  post: FeedVideoPost;
  actions: FeedCardActions;
}

/** Fills the card of a post that has several videos. */
export function FeedVideoCarousel({ post, actions }: FeedVideoCarouselProps) {
  const { lightImpact } = useHaptics();
  const isActive = useIsActiveCard(post.id);
  const isAutoplayAllowed = useIsAutoplayAllowed();
  const [viewedPage, setViewedPage] = useState<number | null>(null);
  const clips = post.videos ?? [];

  const open = (page: number) => {
    lightImpact();
    const clip = clips[page];
    // The large player asks the server for what lies around a video: that needs an id.
    if (clip?.id) actions.openVideo({ ...post, id: clip.id, video: clip });
    else setViewedPage(page);
  };

  return (
    <>
      <VideoPager
        postId={post.id}
        clips={clips}
        isPlaying={isActive && isAutoplayAllowed && viewedPage === null}
        contentFit="cover"
        onPress={open}
      />
      {viewedPage !== null && (
        <FeedVideoFullscreenViewer post={post} firstPage={viewedPage} onClose={() => setViewedPage(null)} />
      )}
    </>
  );
}
