import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { readEditRequest } from '#/core/navigation/editRequest';
import { type UploadJob, useUploads } from '#/features/creation/uploads/uploadJobs';
import type { ArtistProfileTab } from './profileTabs';

/** Which tab is open. On one's own page, which alone has an id here, it follows what is published and edited. */
export function useArtistProfileTab(ownProfileId: string | null) {
  const [tab, setTab] = useState<ArtistProfileTab>('posts');

  const request = readEditRequest(useLocalSearchParams());
  const isCompetitionWanted = ownProfileId !== null && request?.postType === POST_TYPE.COMPETITION;
  const [wasCompetitionWanted, setWasCompetitionWanted] = useState(false);
  if (isCompetitionWanted !== wasCompetitionWanted) {
    setWasCompetitionWanted(isCompetitionWanted);
    if (isCompetitionWanted) setTab('competitions');
  }

  useEffect(() => {
    if (ownProfileId === null) return;
    return useUploads.subscribe(({ jobs }, { jobs: former }) => {
      const next = getTabAfterUpload(jobs, former, ownProfileId);
      if (next) setTab(next);
    });
  }, [ownProfileId]);

  return [tab, setTab] as const;
}

/** Posts pull nobody away from what they look at. */
const TAB_BY_TYPE: Record<PostType, ArtistProfileTab | null> = {
  [POST_TYPE.POST]: null,
  [POST_TYPE.SONG]: 'songs',
  [POST_TYPE.ALBUM]: 'albums',
  [POST_TYPE.VIDEO]: 'videos',
  [POST_TYPE.EVENT]: 'events',
  [POST_TYPE.COMPETITION]: 'competitions',
};

type Job = Pick<UploadJob, 'id' | 'itemType' | 'profileId' | 'phase'>;

/** Where a change of the queue leads: to what this profile has just published or changed. */
export function getTabAfterUpload(
  jobs: readonly Job[],
  former: readonly Job[],
  profileId: string,
): ArtistProfileTab | null {
  const arrived = jobs.find(
    (job) =>
      job.profileId === profileId &&
      job.phase === 'success' &&
      former.some(({ id, phase }) => id === job.id && phase !== 'success'),
  );
  return arrived ? TAB_BY_TYPE[arrived.itemType] : null;
}
