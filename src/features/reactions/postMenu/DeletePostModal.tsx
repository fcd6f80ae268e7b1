import { useState } from 'react';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { deleteContent } from '#/features/catalogue/deleteContent';
import type { PublishedContent } from '#/features/catalogue/publishedLists';

interface DeletePostModalProps {
  /** What is about to be deleted; the dialog is open while there is something. */
  post: PublishedContent | null;
  onClose: () => void;
  /** Told once the server has deleted it, for a screen that has nothing left to show. Who has left it hears nothing. */
  onDeleted?: () => void;
}

/** Asks before something of the viewer's own is deleted, and deletes it. Until that is done, it says so. */
export function DeletePostModal({ post, onClose, onDeleted }: DeletePostModalProps) {
  const t = useTranslation('Feed.postMenu');
  const profileId = useSession().user?.profileId;
  const { submit, isSubmitting, isWanted } = useSubmissionWithNotice();
  // The words stay while the dialog fades out.
  const [kind, setKind] = useState<PostType>(POST_TYPE.POST);
  if (post && post.postType !== kind) setKind(post.postType);
  const { title, message } = TEXTS[kind];

  const confirm = () =>
    submit(async () => {
      try {
        if (!post || !profileId) return;
        await deleteContent(post, profileId);
        if (isWanted()) onDeleted?.();
      } finally {
        onClose();
      }
    });

  return (
    <GenericModal
      visible={post !== null}
      variant="destructive"
      title={t(title)}
      message={t(message)}
      confirmText={t('delete')}
      cancelText={t('back')}
      isBusy={isSubmitting}
      onConfirm={() => void confirm()}
      onClose={onClose}
    />
  );
}

const TEXTS = {
  [POST_TYPE.POST]: { title: 'deleteTitle', message: 'deleteMessage' },
  [POST_TYPE.SONG]: { title: 'deleteSongTitle', message: 'deleteSongMessage' },
  [POST_TYPE.ALBUM]: { title: 'deleteAlbumTitle', message: 'deleteAlbumMessage' },
  [POST_TYPE.VIDEO]: { title: 'deleteVideoTitle', message: 'deleteVideoMessage' },
  [POST_TYPE.EVENT]: { title: 'deleteEventTitle', message: 'deleteEventMessage' },
  [POST_TYPE.COMPETITION]: { title: 'deleteCompetitionTitle', message: 'deleteCompetitionMessage' },
} as const satisfies Record<PostType, object>;
