import { useState } from 'react';
import type { OnceSender } from '#/core/api/onceSender';
import { queryClient } from '#/core/query/queryClient';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { PostBottomSheet } from '#/design/components/PostBottomSheet';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PITCH_QUERY_KEYS, type PitchDetail, type PitchQuestion } from '../pitches/records';
import { updatePitch } from '../pitches/service';
import { showInMarketplace } from '../refreshMarketplace';
import { NewPitchForm } from './NewPitchForm';
import { usePitchCoverChoice } from './PitchCover';
import { emptyPitchForm, type PitchForm, pitchFormOf } from './pitchForm';
import { publishPitch } from './publishPitch';
import { type PitchFields, type PitchTexts, usePitchForm } from './usePitchForm';

interface SheetProps {
  isOpen: boolean;
  onClose: () => void;
  /** Called once the pitch is stored, before the sheet closes. */
  onSubmit?: () => void;
}

export function NewPitchBottomSheet(sheet: SheetProps) {
  const b2bProfileId = useSession().user?.profileId ?? '';
  const opening = useOpening(sheet.isOpen);
  const [initial] = useState(emptyPitchForm);
  return (
    <PitchSheet
      {...sheet}
      key={opening}
      name="pitch"
      texts="Marketplace.createPitch"
      initial={initial}
      send={(fields, once) => publishPitch({ ...fields, b2bProfileId }, once)}
    />
  );
}

interface EditPitchBottomSheetProps extends SheetProps {
  pitchId: string;
  pitch: PitchDetail;
  questions: readonly PitchQuestion[];
}

export function EditPitchBottomSheet({ pitchId, pitch, questions, ...sheet }: EditPitchBottomSheetProps) {
  const opening = useOpening(sheet.isOpen);
  return (
    <PitchSheet
      {...sheet}
      key={opening}
      name={`pitch ${pitchId}`}
      texts="Marketplace.editPitch"
      initial={pitchFormOf(pitch, questions)}
      send={async (fields) => {
        await updatePitch({ ...fields, pitchId });
        showChangedPitch(pitchId, fields);
      }}
    />
  );
}

/** The next form begins with it. Only the address of a new cover is still unknown. */
function showChangedPitch(pitchId: string, { title, description = '', ...fields }: PitchFields) {
  const { category, endAt, honorariumAmount = null } = fields;
  const changed = { category, endAt, honorariumAmount };
  showInMarketplace(pitchId, { title, ...changed });
  queryClient.setQueriesData<PitchDetail>(
    { queryKey: PITCH_QUERY_KEYS.detail(pitchId, null).slice(0, 3) },
    (pitch) => pitch && { ...pitch, pitchTitle: title, description, ...changed },
  );
}

/** Each opening has a form of its own. One that has been closed stays for its way out. */
function useOpening(isOpen: boolean): number {
  const [last, setLast] = useState({ isOpen, opening: 0 });
  if (isOpen !== last.isOpen) setLast({ isOpen, opening: last.opening + (isOpen ? 1 : 0) });
  return last.opening;
}

interface PitchSheetProps extends SheetProps {
  name: string;
  texts: PitchTexts;
  initial: PitchForm;
  send: (fields: PitchFields, once: OnceSender) => Promise<unknown>;
}

function PitchSheet({ isOpen, onClose, onSubmit, name, texts, initial, send }: PitchSheetProps) {
  const t = useTranslation('Marketplace');
  const isEdit = texts === 'Marketplace.editPitch';
  const { colors } = useTheme().theme;
  const form = usePitchForm({ name: isOpen ? name : null, initial, texts, send, onSubmit });
  const coverChoice = usePitchCoverChoice((cover) => form.change({ cover }));
  const namespace = isEdit ? 'editPitch' : 'createPitch';

  return (
    <PostBottomSheet
      isOpen={isOpen}
      onClose={onClose}
      title={t(`${namespace}.title`)}
      closeLabel={t(`${namespace}.close`)}
      submitLabel={isEdit ? t('editPitch.save') : t('createPitch.upload')}
      hasUnsavedChanges={form.hasChanges && !form.isDone}
      discard={{
        title: t(`${namespace}.discard.title`),
        message: t(`${namespace}.discard.message`),
        confirm: t(`${namespace}.discard.confirm`),
        cancel: t(`${namespace}.discard.cancel`),
      }}
      backgroundColor={colors.background}
      loading={form.isSubmitting}
      isFileComing={coverChoice.isChoosing}
      errorMessage={form.errorMessage}
      onSubmit={form.save}
      overlay={
        <GenericModal
          visible={form.isDone}
          title={t(`${namespace}.successTitle`)}
          message={t(`${namespace}.successMessage`)}
          confirmText={t(`${namespace}.close`)}
          onConfirm={onClose}
          onClose={onClose}
        />
      }
    >
      <NewPitchForm form={form} isEdit={isEdit} coverChoice={coverChoice} />
    </PostBottomSheet>
  );
}
