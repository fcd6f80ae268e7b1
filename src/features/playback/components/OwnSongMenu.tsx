/*
 * Joins the post menu and the delete dialog for one song, with the parent holding whether the menu
 * is open and this component whether the dialog is. Edit leaves the player for the profile tab,
 * and delete goes on to the dialog.
 */
import { useState } from 'react';
import { POST_TYPE } from '#/core/constants/postTypes';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { editRequestFor } from '#/core/navigation/editRequest';
import { DeletePostModal } from '#/features/reactions/postMenu/DeletePostModal';
import { PostMenuBottomSheet } from '#/features/reactions/postMenu/PostMenuBottomSheet';
import { useShowTab } from '#/features/tabs/useShowTab';
import { useMiniPlayer } from '../useMiniPlayer';

interface OwnSongMenuProps {
  songId: string;
  isOpen: boolean;
  onClose: () => void;
}

/** What an artist can do with a song of their own while they hear it. */
export function OwnSongMenu({ songId, isOpen, onClose }: OwnSongMenuProps) {
  const dismiss = useMiniPlayer((player) => player.dismiss);
  const showTab = useShowTab();
  // Kept apart from isOpen, so that the dialog can stay while the menu closes.
  const [isDeleting, setIsDeleting] = useState(false);

  // Ends the music, then shows the tab without waiting for that to finish.
  const edit = () => {
    void dismiss();
    showTab(BOTTOM_TABS.PROFILE, editRequestFor(POST_TYPE.SONG, songId));
  };

  return (
    <>
      <PostMenuBottomSheet
        isOpen={isOpen}
        onClose={onClose}
        isOwnPost
        onEdit={edit}
        onDelete={() => setIsDeleting(true)}
      />
      <DeletePostModal
        post={isDeleting ? { id: songId, postType: POST_TYPE.SONG } : null}
        onClose={() => setIsDeleting(false)}
      />
    </>
  );
}
