import { useState } from 'react';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { ContentSheetProps } from '../contentSheet';
import { useArtworkChoice } from '../releases/ArtworkChoice';
import { titleFromFileName, useSoundChoice } from '../releases/useSoundChoice';
import { useContentForm } from '../useContentForm';
import { type AlbumTrackForm, isComplete, moveTrack, trackFromSound } from './albumTracks';
import { albumUpload, EMPTY_ALBUM, loadAlbumForm } from './albumUpload';

export function useAlbumForm({ profileId, itemId, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newAlbum');
  const content = useContentForm(
    albumUpload,
    { profileId, itemId },
    { empty: EMPTY_ALBUM, load: (albumId) => loadAlbumForm(albumId, profileId) },
  );
  const { form = EMPTY_ALBUM, change } = content;
  const { tracks } = form;
  const isEdit = itemId !== null;
  // What has failed before was complete: it goes on with its last step.
  const [areSoundsDone, setAreSoundsDone] = useState<boolean | null>(null);
  const isLastStep = isEdit || (areSoundsDone ?? content.start.data?.former !== undefined);
  const { chooseSound, chooseSounds } = useSoundChoice();

  const changeTrack = (key: string, changes: Partial<AlbumTrackForm>) =>
    change({ tracks: tracks.map((track) => (track.key === key ? { ...track, ...changes } : track)) });

  const artworkChoice = useArtworkChoice({
    onChosen: (artwork) => change({ artwork }),
    onProblem: showFailure,
  });
  const artworkUri = form.artwork?.uri ?? form.heldArtworkUrl;

  const chooseTrackSound = ({ key, title }: AlbumTrackForm) =>
    chooseSound((sound) =>
      changeTrack(key, {
        sound,
        soundName: sound.filename,
        title: title.trim() ? title : titleFromFileName(sound.filename),
      }),
    );

  return {
    form: content.form,
    start: content.start,
    change,
    isEdit,
    isLastStep,
    goBackToAudioStep: isLastStep && !isEdit ? () => setAreSoundsDone(false) : undefined,
    chosenSounds:
      tracks.length > 1 ? t('filesSelected', { count: tracks.length }) : (tracks[0]?.soundName ?? ''),
    pickAudio: () => chooseSounds((sounds) => change({ tracks: sounds.map(trackFromSound) })),
    tracks: {
      add: () => chooseSounds((sounds) => change({ tracks: [...tracks, ...sounds.map(trackFromSound)] })),
      change: changeTrack,
      move: (index: number, by: 1 | -1) => change({ tracks: moveTrack(tracks, index, by) }),
      remove: (key: string) => change({ tracks: tracks.filter((track) => track.key !== key) }),
      chooseSound: chooseTrackSound,
      replaceSound(track: AlbumTrackForm) {
        changeTrack(track.key, { sound: null, soundName: '' });
        chooseTrackSound(track);
      },
    },
    artworkChoice,
    artworkUri,
    hasUnsavedChanges: content.hasUnsavedChanges,
    submit() {
      if (!isLastStep) {
        if (tracks.length === 0) showFailure(t('audioRequiredError'));
        return setAreSoundsDone(tracks.length > 0);
      }
      const title = form.title.trim();
      const isReady = title && form.genreId && (artworkUri || isEdit);
      if (!isReady || tracks.length === 0 || !tracks.every(isComplete)) {
        return showFailure(t('requiredFieldsError'));
      }
      content.send({
        ...form,
        title,
        mainArtist: form.mainArtist.trim(),
        description: form.description.trim(),
      });
      onClose();
    },
    discard() {
      content.discard();
      onClose();
    },
  };
}
