import { useState } from 'react';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { ContentSheetProps } from '../contentSheet';
import { useArtworkChoice } from '../releases/ArtworkChoice';
import { titleFromFileName, useSoundChoice } from '../releases/useSoundChoice';
import { useContentForm } from '../useContentForm';
import { type AlbumTrackForm, isComplete, moveTrack, trackFromSound } from './albumTracks';
import { type AlbumForm, albumUpload, EMPTY_ALBUM, loadAlbumForm } from './albumUpload';

export function useAlbumForm({ profileId, itemId, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newAlbum');
  const content = useContentForm(
    albumUpload,
    { profileId, itemId },
    { empty: EMPTY_ALBUM, load: (albumId) => loadAlbumForm(albumId, profileId) },
  );
  const { form = EMPTY_ALBUM } = content;
  const { tracks } = form;
  const isEdit = itemId !== null;
  // What has failed before was complete: it goes on with its last step.
  const [areSoundsDone, setAreSoundsDone] = useState<boolean | null>(null);
  const isLastStep = isEdit || (areSoundsDone ?? content.start.data?.former !== undefined);
  const [message, setMessage] = useState('');
  const { chooseSound, chooseSounds } = useSoundChoice();

  const change = (changes: Partial<AlbumForm>) => {
    setMessage('');
    content.change(changes);
  };
  const changeTrack = (key: string, changes: Partial<AlbumTrackForm>) =>
    change({ tracks: tracks.map((track) => (track.key === key ? { ...track, ...changes } : track)) });

  const artworkChoice = useArtworkChoice({
    onChosen: (artwork) => change({ artwork }),
    onProblem: setMessage,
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
    message,
    dismissMessage: () => setMessage(''),
    isLastStep,
    goBack: isLastStep && !isEdit ? () => setAreSoundsDone(false) : undefined,
    chosenSounds:
      tracks.length > 1 ? t('filesSelected', { count: tracks.length }) : (tracks[0]?.soundName ?? ''),
    chooseAllSounds: () => chooseSounds((sounds) => change({ tracks: sounds.map(trackFromSound) })),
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
        setMessage(tracks.length > 0 ? '' : t('audioRequiredError'));
        return setAreSoundsDone(tracks.length > 0);
      }
      const title = form.title.trim();
      const isReady = title && form.genreId && (artworkUri || isEdit);
      if (!isReady || tracks.length === 0 || !tracks.every(isComplete)) {
        return setMessage(t('requiredFieldsError'));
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
