/*
 * Shows the menu of a pitch, its rows chosen by whether ownDetail is there: editing and deleting,
 * or going to the brand's profile and sharing. Editing runs through a request first: the questions
 * are fetched and kept in state, and only then does the form open with them. Deleting is handed to
 * the parent, and so is the state of that request, which lets the parent show it outside the menu.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import type { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { POST_TYPE } from '#/core/constants/postTypes';
import { ROUTES } from '#/core/navigation/routes';
import { showFailure } from '#/core/notices/noticeStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import type { SheetControl } from '#/design/components/GenericBottomSheet';
import { MenuBottomSheet } from '#/design/components/MenuBottomSheet';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { EditIcon } from '#/design/icons/EditIcon';
import { NavProfileIcon } from '#/design/icons/NavProfileIcon';
import { ShareIcon } from '#/design/icons/ShareIcon';
import { shareFeedItem } from '#/features/reactions/sharing/shareFeedItem';
import type { MarketplacePitch, PitchDetail, PitchQuestion } from '../pitches/records';
import { getPitchQuestions } from '../pitches/service';
import { EditPitchBottomSheet } from '../pitchForm/PitchSheets';

interface PitchDetailsMenuSheetProps extends SheetControl {
  pitch: MarketplacePitch;
  /** Of the viewer's own pitch, which can be changed. */
  ownDetail: PitchDetail | null | undefined;
  onDelete: () => void;
  /** For what the form needs to know before it opens. */
  loading: Pick<ReturnType<typeof useSubmissionWithNotice>, 'submit' | 'isWanted'>;
}

export function PitchDetailsMenuSheet({
  pitch,
  ownDetail,
  onDelete,
  loading,
  ...control
}: PitchDetailsMenuSheetProps) {
  const t = useTranslation('Marketplace');
  const router = useRouter();
  const [isEditing, setIsEditing] = useState(false);
  // Undefined until the first load, which keeps the form out of the tree. They aren't cleared on
  // closing, so the form then stays mounted with isOpen false, and the next load replaces them.
  const [questions, setQuestions] = useState<PitchQuestion[]>();

  // The form begins with what is stored now: whatever is missing in it is taken away.
  const edit = () =>
    loading.submit(async () => {
      try {
        // Stored before isEditing is set, as the form is mounted only once there are questions. An
        // empty list is truthy, so a pitch without questions can be edited too.
        setQuestions(await getPitchQuestions(pitch.id));
        // Asked after the await, because the answer can change during the request. If it is no
        // longer wanted, the questions are kept but the form stays shut.
        if (loading.isWanted()) setIsEditing(true);
      } catch {
        showFailure(t('editPitch.questionsLoadError'));
      }
    });

  const openBrand = () => {
    const { brand: name, brandUsername: username, brandImageUrl, brandProfileId: profileId } = pitch;
    // With || an empty image address is left out of the route as well as null.
    const params = { name, brandName: name, username, avatar: brandImageUrl || undefined, profileId };
    router.push({ pathname: ROUTES.BRAND_PROFILE, params });
  };
  const share = () => void shareFeedItem({ id: pitch.id, postType: POST_TYPE.POST, authorName: pitch.brand });

  return (
    <>
      <MenuBottomSheet
        {...control}
        rows={
          ownDetail
            ? [
                { Icon: EditIcon, text: t('details.edit'), onPress: () => void edit() },
                { Icon: DeleteIcon, text: t('details.delete'), isSerious: true, onPress: onDelete },
              ]
            : [
                { Icon: NavProfileIcon, text: t('details.goToProfile'), onPress: openBrand },
                { Icon: ShareIcon, text: t('details.share'), onPress: share },
              ]
        }
      />
      {ownDetail && questions && (
        <EditPitchBottomSheet
          isOpen={isEditing}
          onClose={() => setIsEditing(false)}
          pitchId={pitch.id}
          pitch={ownDetail}
          questions={questions}
        />
      )}
    </>
  );
}
