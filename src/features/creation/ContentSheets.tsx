import { useLocalSearchParams, useNavigation } from 'expo-router';
import { type ComponentType, useEffect, useState } from 'react';
import { POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { NO_EDIT_REQUEST, readEditRequest } from '#/core/navigation/editRequest';
import { useSession } from '#/core/session/sessionStore';
import { albumUpload } from './albums/albumUpload';
import { NewAlbumBottomSheet } from './albums/NewAlbumBottomSheet';
import { competitionUpload } from './competitions/competitionUpload';
import { NewCompetitionBottomSheet } from './competitions/NewCompetitionBottomSheet';
import type { ContentSheetProps } from './contentSheet';
import { eventUpload } from './events/eventUpload';
import { NewEventBottomSheet } from './events/NewEventBottomSheet';
import { NewPostBottomSheet } from './posts/NewPostBottomSheet';
import { postUpload } from './posts/postUpload';
import { NewSongBottomSheet } from './songs/NewSongBottomSheet';
import { songUpload } from './songs/songUpload';
import { UploadStatusPill } from './uploads/UploadStatusBar';
import { resumeUploads } from './uploads/uploadQueue';
import { NewVideoBottomSheet } from './videos/NewVideoBottomSheet';
import { videoUpload } from './videos/videoUpload';

/** The forms in which things are made and edited. */
const SHEETS: Record<PostType, ComponentType<ContentSheetProps>> = {
  [POST_TYPE.POST]: NewPostBottomSheet,
  [POST_TYPE.SONG]: NewSongBottomSheet,
  [POST_TYPE.ALBUM]: NewAlbumBottomSheet,
  [POST_TYPE.VIDEO]: NewVideoBottomSheet,
  [POST_TYPE.EVENT]: NewEventBottomSheet,
  [POST_TYPE.COMPETITION]: NewCompetitionBottomSheet,
};

const KINDS = {
  [POST_TYPE.POST]: postUpload,
  [POST_TYPE.SONG]: songUpload,
  [POST_TYPE.ALBUM]: albumUpload,
  [POST_TYPE.VIDEO]: videoUpload,
  [POST_TYPE.EVENT]: eventUpload,
  [POST_TYPE.COMPETITION]: competitionUpload,
};

interface ContentSheetsProps {
  /** What the artist has just chosen in the menu. */
  creating: PostType | null;
  /** Takes the choice away. */
  onClose: () => void;
  /** For a page that shows the pill itself. */
  hasPill?: boolean;
}

/**
 * For the artist's own page: a form for what was chosen, or for what another screen asks to edit, and the pill that
 * tells what became of the things sent off.
 */
export function ContentSheets({ creating, onClose, hasPill = true }: ContentSheetsProps) {
  const navigation = useNavigation();
  const profileId = useSession().user?.profileId;
  const request = readEditRequest(useLocalSearchParams());
  const wanted = creating ? { postType: creating, id: null } : request;
  const name = wanted && `${wanted.postType} ${wanted.id}`;

  // A form that has been closed stays for its way out.
  const [shown, setShown] = useState({ name, wanted, opening: 0 });
  if (name !== shown.name) {
    setShown({ name, wanted: wanted ?? shown.wanted, opening: shown.opening + (wanted ? 1 : 0) });
  }

  useEffect(() => void resumeUploads(KINDS), []);

  const close = () => {
    onClose();
    // Of this very screen: another one may have been opened since.
    if (request) navigation.setParams(NO_EDIT_REQUEST as never);
  };
  const Sheet = shown.wanted && SHEETS[shown.wanted.postType];

  return (
    <>
      {hasPill && <UploadStatusPill isCovered={Boolean(wanted)} />}
      {Sheet && profileId && (
        <Sheet
          key={shown.opening}
          profileId={profileId}
          itemId={shown.wanted?.id ?? null}
          isOpen={wanted !== null}
          onClose={close}
        />
      )}
    </>
  );
}
