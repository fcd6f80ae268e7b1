import { SAVED_CONTENT_TYPE } from '#/core/constants/postTypes';
import { useSaves } from '#/features/reactions/saves/useSaves';

/** Which pitches the viewer keeps in the library. `isKnownSaved` is what a list says, `knownAt` when it was asked. */
export function useSavedPitches(isKnownSaved: (pitchId: string) => boolean, knownAt: number) {
  const { isSaved, toggleSave } = useSaves({
    contentType: SAVED_CONTENT_TYPE.PITCH,
    isKnownSaved,
    knownAt,
  });
  return { isSaved, toggleSavedPitch: toggleSave };
}
