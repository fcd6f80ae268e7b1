import { useState } from 'react';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { MenuBottomSheet, type MenuRow } from '#/design/components/MenuBottomSheet';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { palette } from '#/design/tokens';
import { useDeleteEntry } from '../queries';

interface CompetitionEntryOptionsModalProps {
  isMenuOpen: boolean;
  onCloseMenu: () => void;
  entryId: string;
  competitionId: string | null;
  /** Who takes part with it: of a person's own profiles not always the one in use. */
  profileId: string | undefined;
  isOwn: boolean;
  onOpenProfile: () => void;
  onShare: () => void;
  /** Told once the person has read that it is deleted. */
  onDeleted: () => void;
}

/** One's own entry can be deleted; others' lead to who takes part. */
export function CompetitionEntryOptionsModal({
  isMenuOpen,
  onCloseMenu,
  entryId,
  competitionId,
  profileId,
  isOwn,
  onOpenProfile,
  onShare,
  onDeleted,
}: CompetitionEntryOptionsModalProps) {
  const t = useTranslation('Feed.competitionEntries');
  const { mutateAsync: deleteEntry, isPending } = useDeleteEntry();
  const [dialog, setDialog] = useState<'asking' | 'deleted' | null>(null);

  const confirm = async () => {
    try {
      await deleteEntry({ entryId, profileId, competitionId });
      setDialog('deleted');
    } catch (error) {
      setDialog(null);
      showFailure(error);
    }
  };
  const finish = () => {
    setDialog(null);
    onDeleted();
  };
  const rows: MenuRow[] = isOwn
    ? [{ Icon: DeleteIcon, text: t('deleteEntry'), isSerious: true, onPress: () => setDialog('asking') }]
    : [
        { Icon: NavProfileIcon, text: t('goToProfile'), onPress: onOpenProfile },
        { Icon: ShareIcon, text: t('share'), onPress: onShare },
      ];

  return (
    <>
      <MenuBottomSheet isOpen={isMenuOpen} onClose={onCloseMenu} rows={rows} />
      <GenericModal
        visible={dialog === 'asking'}
        variant="destructive"
        title={t('deleteEntry')}
        message={t('deleteEntryMessage')}
        confirmText={t('deleteEntryConfirm')}
        cancelText={t('deleteEntryCancel')}
        isBusy={isPending}
        onConfirm={() => void confirm()}
        onClose={() => setDialog(null)}
      />
      <GenericModal
        visible={dialog === 'deleted'}
        title={t('deleteSuccessTitle')}
        message={t('deleteSuccessMessage')}
        confirmText={t('deleteSuccessClose')}
        confirmColor={palette.orange500}
        onConfirm={finish}
        onClose={finish}
      />
    </>
  );
}
