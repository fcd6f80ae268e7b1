import { useRef } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { showFailure } from '#/core/notices/noticeStore';
import type { UploadAsset } from '#/features/media/uploads/records';
import type { PickedFile } from '#/platform/photoPicker';
import { pickSound, pickSounds } from '#/platform/soundPicker';

/** One picker at a time. What is chosen is given to `onChosen`: at least one file, in the picker's order. */
export function useSoundChoice() {
  const isOpen = useRef(false);

  const choose = async (pick: () => Promise<PickedFile[]>, onChosen: (sounds: SoundFiles) => void) => {
    if (isOpen.current) return;
    isOpen.current = true;
    try {
      const [first, ...others] = (await pick()).map(toUploadAsset);
      if (first) onChosen([first, ...others]);
    } catch (error) {
      console.warn('No sound could be chosen', messageOf(error));
      showFailure(error);
    } finally {
      isOpen.current = false;
    }
  };

  return {
    chooseSound: (onChosen: (sound: UploadAsset) => void) =>
      void choose(
        async () => [await pickSound()].filter((file) => file !== null),
        ([sound]) => onChosen(sound),
      ),
    chooseSounds: (onChosen: (sounds: SoundFiles) => void) => void choose(pickSounds, onChosen),
  };
}

type SoundFiles = [UploadAsset, ...UploadAsset[]];

/** The type stays the one that the file came with: its address may say nothing, and a wrong one would be stored. */
function toUploadAsset({ uri, mimeType = '', fileName, fileSize }: PickedFile): UploadAsset {
  return { uri, mimeType, filename: fileName ?? '', fileSize };
}

/** "01 - Havblik.final.m4a" as "01 - Havblik.final". */
export function titleFromFileName(name: string): string {
  return name.normalize().replace(/\.[^./]+$/, '');
}
