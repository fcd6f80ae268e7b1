import type BottomSheet from '@gorhom/bottom-sheet';
import { useRouter } from 'expo-router';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { NAV_SOURCE } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { openBottomSheet } from '#/design/playerCover';
import { useBottomSheetTransition } from '#/design/useBottomSheetTransition';
import type { ProfileSheetUser } from '#/features/people/openPerson';
import { UserProfileBottomSheet } from '#/features/people/UserProfileBottomSheet';
import { ReportBottomSheet } from '../reports/ReportBottomSheet';

export interface UserProfileSheetsHandle {
  /** Mostly handed to `navigateProfileByRole`. */
  open: (user: ProfileSheetUser) => void;
}

interface UserProfileSheetsProps {
  ref?: Ref<UserProfileSheetsHandle>;
  /** For a screen that is nothing but these sheets: they are open from the start. */
  initialUser?: ProfileSheetUser;
  /** Told when neither is open any more. */
  onClose?: () => void;
}

/** A fan at a glance, and the form to report them. A screen has one pair for all people on it. */
export function UserProfileSheets({ ref, initialUser, onClose }: UserProfileSheetsProps) {
  const router = useRouter();
  const [user, setUser] = useState(initialUser ?? null);
  const userSheet = useRef<BottomSheet>(null);
  const reportSheet = useRef<BottomSheet>(null);
  const { transitionTo, completeTransition } = useBottomSheetTransition();

  useImperativeHandle(ref, () => ({
    open: (person) => {
      setUser(person);
      void openBottomSheet(userSheet);
    },
  }));

  const showFollowing = () => {
    const profileId = user?.profileId ?? user?.id;
    // The screen that is only this sheet is there to come back to.
    if (!initialUser) userSheet.current?.close();
    router.push({
      pathname: ROUTES.FOLLOWING,
      params: { source: NAV_SOURCE.USER_SHEET, profileId },
    });
  };

  return (
    <>
      <UserProfileBottomSheet
        bottomSheetRef={userSheet}
        user={user}
        isOpenAtFirst={initialUser !== undefined}
        onFollowingPress={showFollowing}
        onReport={() => transitionTo(userSheet, reportSheet)}
        onClose={() => {
          if (!completeTransition()) onClose?.();
        }}
      />
      <ReportBottomSheet
        bottomSheetRef={reportSheet}
        contentId={user?.profileId || user?.id}
        onClose={onClose}
      />
    </>
  );
}
