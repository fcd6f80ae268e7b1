/*
 * Offers the actions on one competition in a bottom sheet and carries them out. The rows depend on
 * whether the artist's profile id matches that of the session's user. Edit, view and share act at
 * once, while report and delete only set a flag here that opens their own sheet or dialog. Those
 * flags are separate from isMenuOpen, which the parent owns, so a follow-up can stay open after
 * the menu has closed.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { POST_TYPE } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { MenuBottomSheet, type MenuRow } from '#/design/components/MenuBottomSheet';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { EditIcon } from '#/design/icons/EditIcon';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { ReportIcon } from '#/design/icons/ReportIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { setSelectedArtist } from '#/features/profiles/selectedArtist';
import { DeletePostModal } from '#/features/reactions/postMenu/DeletePostModal';
import { ReportBottomSheet } from '#/features/reactions/reports/ReportBottomSheet';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import { useEditContent } from '#/features/tabs/useEditContent';

interface CompetitionOptionsModalProps {
  isMenuOpen: boolean;
  onCloseMenu: () => void;
  competitionId: string;
  /** Whose competition it is, as far as it is known. */
  artist: { name: string; profileId?: string; userId?: string };
  /** Told when the form to edit it opens. */
  onEdit?: () => void;
  /**
   * Passed straight to the delete dialog; the parent decides where to go once the competition is
   * gone.
   */
  onDeleted: () => void;
}

/** What can be done with a competition: one's own is edited and deleted, others' are reported and shared. */
export function CompetitionOptionsModal({
  isMenuOpen,
  onCloseMenu,
  competitionId,
  artist,
  onEdit,
  onDeleted,
}: CompetitionOptionsModalProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails.drawer');
  const router = useRouter();
  const editContent = useEditContent();
  const ownId = useSession().user?.profileId;
  const [isReporting, setIsReporting] = useState(false);
  const [isDeleting, setIsDeleting] = useState(false);
  // The same pair of id and type serves sharing and deletion.
  const competition = { id: competitionId, postType: POST_TYPE.COMPETITION };

  const edit = () => {
    editContent(POST_TYPE.COMPETITION, competitionId);
    onEdit?.();
  };
  const { name, profileId, userId } = artist;
  // The artist is selected before the push, so the choice is made by the time the profile screen
  // opens. Ids that are undefined or empty are left out of the route parameters.
  const viewArtist = () => {
    setSelectedArtist({ id: profileId, userId, name });
    const params = { name, ...(profileId && { profileId }), ...(userId && { userId }) };
    router.push({ pathname: ROUTES.ARTIST_PROFILE, params });
  };

  const own: MenuRow[] = [
    { Icon: EditIcon, text: t('edit'), onPress: edit },
    { Icon: DeleteIcon, text: t('delete'), isSerious: true, onPress: () => setIsDeleting(true) },
  ];
  const others: MenuRow[] = [
    ...(name || profileId
      ? [{ Icon: NavProfileIcon, text: t('viewArtistProfile'), onPress: viewArtist }]
      : []),
    { Icon: ReportIcon, text: t('report'), isSerious: true, onPress: () => setIsReporting(true) },
    {
      Icon: ShareIcon,
      text: t('share'),
      onPress: () => void shareFeedItem({ ...competition, authorName: name }),
    },
  ];

  // Own rows need a known profile id as well as a match: with no user and no known artist both ids
  // are undefined, and equality alone would offer edit and delete.
  return (
    <>
      <MenuBottomSheet
        isOpen={isMenuOpen}
        onClose={onCloseMenu}
        rows={profileId && profileId === ownId ? own : others}
      />
      <ReportBottomSheet
        isOpen={isReporting}
        onClose={() => setIsReporting(false)}
        contentId={competitionId}
        contentType="COMPETITION"
      />
      <DeletePostModal
        post={isDeleting ? competition : null}
        onClose={() => setIsDeleting(false)}
        onDeleted={onDeleted}
      />
    </>
  );
}
