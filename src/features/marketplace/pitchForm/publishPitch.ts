import type { OnceSender } from '#/core/api/onceSender';
import { imageKeyFromUrl } from '#/core/images/imageKey';
import type { CreatePitchInput } from '../pitches/records';
import { createPitch, getBrandPitchesByProfileId, updatePitch } from '../pitches/service';

/** A new pitch has a new cover: by that it is known when only the answer was lost. */
export function publishPitch(input: CreatePitchInput, once: OnceSender) {
  const { b2bProfileId, coverImageKey, ...fields } = input;
  const findArrived = async () => {
    const pitches = await getBrandPitchesByProfileId(b2bProfileId, 'ACTIVE');
    return pitches.find(({ coverImage }) => coverImage && imageKeyFromUrl(coverImage) === coverImageKey)?.id;
  };
  return once.send(
    (pitchId) => (pitchId ? updatePitch({ ...fields, coverImageKey, pitchId }) : createPitch(input)),
    findArrived,
  );
}
