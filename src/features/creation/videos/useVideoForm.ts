import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { messageOf } from '#/core/api/messageOf';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { choosePhotos, PHOTO_SOURCE } from '#/features/media/photos/choosePhotos';
import { type PickedFile, pickVideo } from '#/platform/photoPicker';
import type { ContentSheetProps } from '../contentSheet';
import { useContentForm } from '../useContentForm';
import type { TrimmedVideo } from './cutting/VideoTrimSheet';
import { extractHighResVideoFrame, FIRST_COVER_SECONDS } from './extractHighResVideoFrame';
import { coverAsset, EMPTY_VIDEO, loadVideoForm, type VideoForm, videoUpload } from './videoUpload';

type Problem = 'emptyError' | 'coverError' | 'coverSizeError';

export function useVideoForm({ profileId, itemId, isOpen, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const content = useContentForm(
    videoUpload,
    { profileId, itemId },
    { empty: EMPTY_VIDEO, load: (videoId) => loadVideoForm(videoId, profileId) },
  );
  const { form } = content;
  const isEdit = itemId !== null;
  const needsVideo = form !== undefined && !isEdit && !form.video;
  const chosen = useChosenVideo(isOpen && needsVideo, onClose);
  const [problem, setProblem] = useState<Problem | null>(null);
  const [isEditingCover, setIsEditingCover] = useState(false);

  const videoUri = form?.video?.uri ?? form?.videoUrl ?? null;
  const heldCoverUri = form?.cover?.uri ?? form?.firstCoverUri;
  const frame = useQuery({
    queryKey: ['coverFrame', videoUri, FIRST_COVER_SECONDS],
    queryFn:
      videoUri && !heldCoverUri ? () => extractHighResVideoFrame(videoUri, FIRST_COVER_SECONDS) : skipToken,
    staleTime: 'static',
    gcTime: 0,
  });
  const coverUri = heldCoverUri ?? frame.data ?? null;

  const change = (changes: Partial<VideoForm>) => {
    setProblem(null);
    content.change(changes);
  };

  const [isChoosingCover, setIsChoosingCover] = useState(false);
  const chooseCoverFromLibrary = async () => {
    if (isChoosingCover) return;
    setIsChoosingCover(true);
    const answer = await choosePhotos(PHOTO_SOURCE.LIBRARY);
    setIsChoosingCover(false);
    if (answer === 'tooLarge') setProblem('coverSizeError');
    if (Array.isArray(answer) && answer[0]) change({ cover: answer[0] });
  };

  return {
    form,
    start: content.start,
    hasUnsavedChanges: content.hasUnsavedChanges,
    change,
    isEdit,
    /** The chosen video has yet to be cut, or even to come. */
    isCutting: chosen.isComing || chosen.source !== null,
    source: chosen.source,
    takeClip: ({ video, thumbnailUri }: TrimmedVideo) =>
      change({ video: { ...video, filename: `video-${Date.now()}` }, firstCoverUri: thumbnailUri }),
    videoUri,
    coverUri,
    isTakingCover: frame.isFetching,
    isChoosingCover,
    coverEditor: videoUri !== null &&
      isEditingCover && {
        videoUri,
        initialCoverUri: form?.cover?.uri ?? (isEdit ? form?.firstCoverUri : null),
        onClose: () => setIsEditingCover(false),
        onSelectCover({ fileUri }: { fileUri: string }) {
          change({ cover: coverAsset(fileUri) });
          setIsEditingCover(false);
        },
      },
    editCover: () => (videoUri ? setIsEditingCover(true) : void chooseCoverFromLibrary()),
    errorMessage: problem && problem !== 'coverError' ? t(problem) : null,
    coverError: problem === 'coverError' ? t(problem) : null,
    submit() {
      if (!form) return;
      const title = form.title.trim();
      if (!title) return setProblem('emptyError');
      if (!isEdit && !coverUri) return setProblem('coverError');
      const firstCoverUri = form.firstCoverUri ?? frame.data ?? null;
      content.send({ ...form, title, description: form.description.trim(), firstCoverUri });
      onClose();
    },
    discard() {
      content.discard();
      onClose();
    },
  };
}

/** Shorter waits than this aren't shown. */
const NOTICED_MS = 300;

/** Opens the library as soon as a video is needed. Who chooses none goes back to where they were. */
function useChosenVideo(isNeeded: boolean, onNone: () => void) {
  const t = useTranslation('Feed.artistOwnerProfile.newPost');
  const [source, setSource] = useState<PickedFile | null>(null);
  const [isComing, setIsComing] = useState(false);
  const giveUp = useEffectEvent(onNone);
  const tellFailure = useEffectEvent(() => showFailure(new Error(t('photoPickError'))));

  useEffect(() => {
    if (!isNeeded) return;
    let isWanted = true;
    // The library is closed again, but the phone is still copying the video.
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') setTimeout(() => isWanted && setIsComing(true), NOTICED_MS);
    });
    const choose = async () => {
      try {
        const chosen = await pickVideo();
        if (!isWanted) return;
        if (chosen) setSource(chosen);
        else giveUp();
      } catch (error) {
        console.warn('No video could be chosen', messageOf(error));
        if (!isWanted) return;
        tellFailure();
        giveUp();
      }
    };
    void choose();
    return () => {
      isWanted = false;
      returns.remove();
      setIsComing(false);
    };
  }, [isNeeded]);

  return isNeeded ? { source, isComing } : { source: null, isComing: false };
}
