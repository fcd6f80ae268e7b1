import type { FeedCompetitionPost } from '#/features/catalogue/feedPosts/records';
import { CompetitionPostBody } from '#/features/competitions/components/CompetitionPostBody';
import type { FeedCardActions } from '../cardActions';
import { MediaCard } from './MediaCard';

interface CompetitionPostCardProps {
  post: FeedCompetitionPost;
  actions: FeedCardActions;
}

export function CompetitionPostCard({ post, actions }: CompetitionPostCardProps) {
  const { title, endDate, participantAvatars, entryCount, cover } = post.competition;
  return (
    <MediaCard post={post} background={cover} actions={actions}>
      <CompetitionPostBody
        title={title}
        endDate={endDate}
        participantAvatars={participantAvatars}
        entryCount={entryCount}
        onSeeDetails={() => actions.openCompetition(post)}
        onEntriesPress={() => actions.openCompetitionEntries(post)}
      />
    </MediaCard>
  );
}
