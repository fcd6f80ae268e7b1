import { useState } from 'react';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { ContentSheetProps } from '../contentSheet';
import { useArtworkChoice } from '../releases/ArtworkChoice';
import { titleFromFileName, useSoundChoice } from '../releases/useSoundChoice';
import { useContentForm } from '../useContentForm';
import { EMPTY_SONG, loadSongForm, songUpload } from './songUpload';

export function useSongForm({ profileId, itemId, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newSong');
  const content = useContentForm(
    songUpload,
    { profileId, itemId },
    { empty: EMPTY_SONG, load: (songId) => loadSongForm(songId, profileId) },
  );
  const { form = EMPTY_SONG, change } = content;
  const isEdit = itemId !== null;
  const [isSoundDone, setIsSoundDone] = useState(isEdit);
  const { chooseSound } = useSoundChoice();

  const artworkChoice = useArtworkChoice({
    onChosen: (artwork) => change({ artwork }),
    onProblem: showFailure,
  });
  const artworkUri = form.artwork?.uri ?? form.heldArtworkUrl;

  return {
    form: content.form,
    start: content.start,
    change,
    isEdit,
    /** The first step is the sound, the second one tells of it. */
    isSoundDone,
    pickAudio: () => chooseSound((sound) => change({ sound, title: titleFromFileName(sound.filename) })),
    artworkChoice,
    artworkUri,
    hasUnsavedChanges: content.hasUnsavedChanges,
    submit() {
      if (!isSoundDone) {
        if (!form.sound) showFailure(t('audioRequiredError'));
        return setIsSoundDone(form.sound !== null);
      }
      const [title, mainArtist, isrc] = [form.title.trim(), form.mainArtist.trim(), form.isrc.trim()];
      if (!title || !mainArtist || !form.genreId || !artworkUri) return showFailure(t('requiredFieldsError'));
      content.send({ ...form, title, mainArtist, isrc });
      onClose();
    },
    discard() {
      content.discard();
      onClose();
    },
  };
}
