import { useState } from 'react';
import { showFailure } from '#/core/notices/noticeStore';
import { rememberPerson } from '#/core/session/personLeaves';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePlaceField } from '#/design/placeField';
import { useCoverCrops } from '../components/useCoverCrops';
import type { ContentSheetProps } from '../contentSheet';
import { useContentForm } from '../useContentForm';
import { formatEventFormTime } from './eventTime';
import { EMPTY_EVENT, eventUpload, loadEventForm, UNKNOWN_COORDS } from './eventUpload';

export function useEventForm({ profileId, itemId, onClose }: ContentSheetProps) {
  const t = useTranslation('Feed.artistOwnerProfile.newEvent');
  const content = useContentForm(
    eventUpload,
    { profileId, itemId },
    { empty: EMPTY_EVENT, load: (eventId) => loadEventForm(eventId, profileId) },
  );
  const { form = EMPTY_EVENT, change } = content;
  const [isSubmitting, setIsSubmitting] = useState(false);

  const place = usePlaceField();
  const [hasPlace, setHasPlace] = useState(false);
  if (content.form && !hasPlace) {
    setHasPlace(true);
    place.fill(form.address);
  }

  const first = content.start.data?.form;
  const changeAddress = (address: string) => {
    place.field.onChange(address);
    const isAsBefore = address.trim() === first?.address.trim();
    change({ address, coords: isAsBefore ? first.coords : UNKNOWN_COORDS });
  };
  const coverCrops = useCoverCrops({ onChosen: change, onProblem: showFailure });
  const coverUri = form.cover?.uri ?? form.heldCoverUrl;

  const submit = async () => {
    if (isSubmitting) return;
    const filled = {
      title: form.title.trim(),
      date: form.date,
      time: formatEventFormTime(form.time.trim()),
      venueName: form.venueName.trim(),
      address: form.address.trim(),
      details: form.details.trim(),
    };
    if (!coverUri || Object.values(filled).includes('')) return showFailure(t('requiredFieldsError'));

    // The sheet can't be closed from here on.
    setIsSubmitting(true);
    const isStillHere = rememberPerson();
    const isKnown = form.coords === null || form.coords.lat !== 0 || form.coords.lng !== 0;
    const coords = isKnown ? form.coords : await place.resolveCoords();
    if (!isStillHere()) return;
    content.send({ ...form, ...filled, coords });
    onClose();
  };

  return {
    form: content.form,
    start: content.start,
    change,
    isSubmitting,
    addressField: { ...place.field, onChange: changeAddress },
    coverCrops,
    coverUri,
    hasUnsavedChanges: content.hasUnsavedChanges,
    submit,
    discard() {
      content.discard();
      onClose();
    },
  };
}
