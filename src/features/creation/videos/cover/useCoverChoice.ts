/*
 * Holds the state of the cover editor and writes the chosen cover to a file. A choice is either a
 * moment of the video or a library file; the frame, the sharp picture and shownUri are derived
 * from it on each render. Scrubbing moves the moment and holds back the costly extraction until
 * endScrubbing. Saving cuts the best picture at hand with the crop function, if one is mounted,
 * and hands the new file to onSaved.
 */
import { skipToken, useQuery } from '@tanstack/react-query';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { useTranslation } from '#/core/texts/I18nProvider';
import { choosePhotos, PHOTO_SOURCE } from '#/features/media/photos/choosePhotos';
import { type PictureEdit, writeJpeg } from '#/platform/pictureFiles';
import { extractHighResVideoFrame } from '../extractHighResVideoFrame';
import { findNearestFrame } from './filmstrip';
import { useFilmstrip } from './useFilmstrip';

const SAVED_QUALITY = 0.85;

/** A picture from the video, or one from the library. */
export type CoverSelection =
  { type: 'frame'; fileUri: string; timeSeconds: number } | { type: 'gallery'; fileUri: string };

/** What of a picture is kept. */
export type GetCrop = (uri: string) => Promise<PictureEdit['crop']>;

/**
 * A moment is kept instead of an index, so the choice survives a strip made anew with other times.
 */
type Choice = { timeSeconds: number } | { fileUri: string };

interface CoverChoice {
  videoUri: string;
  initialCoverUri?: string | null;
  /** There only while the picture can be cropped. */
  crop: RefObject<GetCrop | null>;
  onSaved: (selection: CoverSelection) => void;
}

export function useCoverChoice({ videoUri, initialCoverUri, crop, onSaved }: CoverChoice) {
  const t = useTranslation('Feed.artistOwnerProfile.newVideo');
  const { localUri, frames, hasFailed } = useFilmstrip(videoUri);
  const [choice, setChoice] = useState<Choice>(
    initialCoverUri ? { fileUri: initialCoverUri } : { timeSeconds: 0 },
  );
  const [isScrubbing, setIsScrubbing] = useState(false);
  // One value for both tasks, so choosing and saving exclude each other.
  const [busy, setBusy] = useState<'choosing' | 'saving' | null>(null);
  const [message, setMessage] = useState('');
  const isOpen = useIsOpen();

  // The first choice is second 0; in an 8-second video the nearest frame is the first one, at 0.5.
  const frameIndex = frames && 'timeSeconds' in choice ? findNearestFrame(frames, choice.timeSeconds) : null;
  const frame = frameIndex === null ? undefined : frames?.[frameIndex];
  // While a finger moves over the strip, its small pictures must do.
  const sharp = useQuery({
    queryKey: ['coverFrame', localUri, frame?.timeSeconds],
    queryFn:
      localUri && frame && !isScrubbing
        ? () => extractHighResVideoFrame(localUri, frame.timeSeconds)
        : skipToken,
    staleTime: 'static',
    gcTime: 0,
  });
  // A new moment has a new query key and so no sharp data yet: the strip's small picture fills the
  // gap.
  const shownUri = 'fileUri' in choice ? choice.fileUri : (sharp.data ?? frame?.fileUri);

  const save = async () => {
    if (!shownUri || busy) return;
    setBusy('saving');
    setMessage('');
    try {
      // Save may be pressed before the sharp picture has arrived. It is then extracted here, and
      // the small one is used if that yields nothing.
      const isSmall = frame && localUri && !sharp.data;
      const base = (isSmall && (await extractHighResVideoFrame(localUri, frame.timeSeconds))) || shownUri;
      // The crop is measured on base, the very file that is cut, as its size can differ from the
      // picture on show.
      const fileUri = await writeJpeg(base, { crop: await crop.current?.(base), quality: SAVED_QUALITY });
      // Who has closed the editor wants no other cover.
      if (!isOpen()) return;
      // Busy stays on saving after success, so a second press does nothing while the caller closes
      // the editor.
      onSaved(
        frame ? { type: 'frame', fileUri, timeSeconds: frame.timeSeconds } : { type: 'gallery', fileUri },
      );
    } catch (error) {
      console.error('A cover could not be saved', messageOf(error));
      setMessage(t('coverPickerError'));
      setBusy(null);
    }
  };

  const chooseFromLibrary = async () => {
    if (busy) return;
    setBusy('choosing');
    setMessage('');
    const answer = await choosePhotos(PHOTO_SOURCE.LIBRARY);
    setBusy(null);
    if (answer === 'tooLarge') return setMessage(t('coverSizeError'));
    // A string is a refusal and a list is an answer; an empty list leaves the choice as it was.
    if (typeof answer === 'string') return setMessage(t('coverPickerError'));
    if (answer[0]) setChoice({ fileUri: answer[0].uri });
  };

  return {
    frames,
    /** Null while a picture from the library is chosen. */
    frameIndex,
    /** The same for a small picture and the sharp one that takes its place. */
    pictureId: 'fileUri' in choice ? choice.fileUri : String(frame?.timeSeconds),
    shownUri,
    stripError: hasFailed ? t('thumbnailError') : null,
    message,
    busy,
    showFrame(index: number) {
      setIsScrubbing(true);
      if (frames?.[index]) setChoice({ timeSeconds: frames[index].timeSeconds });
    },
    endScrubbing: () => setIsScrubbing(false),
    save,
    chooseFromLibrary,
  };
}

function useIsOpen(): () => boolean {
  const isOpen = useRef(true);
  useEffect(() => {
    // Set again here because React's strict mode runs the cleanup and the effect once more in
    // development, which would leave it false.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}
