import { useRouter } from 'expo-router';
import { useState } from 'react';
import { NAV_SOURCE } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import type { ProfileSheetUser } from '#/features/people/openPerson';
import { UserProfileBottomSheet } from '#/features/people/UserProfileBottomSheet';
import { ReportBottomSheet } from '../reports/ReportBottomSheet';

interface UserProfileSheetsProps {
  /** Who is looked at; null while nobody is. */
  user: ProfileSheetUser | null;
  onClose: () => void;
  /** Told when neither sheet is there any more. */
  onClosed?: () => void;
}

/** A fan at a glance, and the form to report them. A screen has one pair for all people on it. */
export function UserProfileSheets({ user, onClose, onClosed }: UserProfileSheetsProps) {
  const router = useRouter();
  const [reportedId, setReportedId] = useState<string | null>(null);

  return (
    <>
      <UserProfileBottomSheet
        user={user}
        onFollowingPress={(profileId) =>
          router.push({
            pathname: ROUTES.FOLLOWING,
            params: { source: NAV_SOURCE.USER_SHEET, profileId },
          })
        }
        onReport={(id) => {
          onClose();
          setReportedId(id);
        }}
        onClose={onClose}
        onClosed={() => reportedId === null && onClosed?.()}
      />
      <ReportBottomSheet
        isOpen={reportedId !== null}
        contentId={reportedId ?? undefined}
        onClose={() => setReportedId(null)}
        onClosed={onClosed}
      />
    </>
  );
}
