/*
 * Draws the two account rows of a profile and the one dialog that serves both. A press only opens
 * a question. The hook holds the state, does the work once the person confirms, and gives back
 * through `modalConfig` whatever the dialog has to show next, such as the outcome of a deletion
 * request.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { GenericModal } from '#/design/components/GenericModal';
import { DeleteCircleIcon } from '#/design/icons/DeleteCircleIcon';
import { SignOutIcon } from '#/design/icons/SignOutIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { ProfileRow } from '#/features/profiles/components/ProfileRow';
import { ProfileSection } from '#/features/profiles/components/ProfileSection';
import { useProfileAccountActions } from './useProfileAccountActions';

interface ProfileActionsProps {
  /** Something waits to be published: signing out ends that. */
  hasUnpublished?: boolean;
}

/** "Sign out" and "Delete account", with the questions that they ask. */
export function ProfileActions({ hasUnpublished = false }: ProfileActionsProps) {
  const t = useTranslation('Profile');
  const { error, errorTile } = useTheme().theme.colors;
  // The two busy flags are separate, so only the row whose request is running shows it.
  // `modalConfig` already holds `visible` and `onClose`, and nothing else here has to open or
  // close the dialog.
  const { isLoggingOut, isRequestingDeletion, openSignOutModal, openDeleteModal, modalConfig } =
    useProfileAccountActions({ hasUnpublished });

  return (
    <>
      <ProfileSection style={styles.rows}>
        <ProfileRow
          Icon={SignOutIcon}
          label={t('actions.signOut')}
          isBusy={isLoggingOut}
          onPress={openSignOutModal}
        />
        <ProfileRow
          Icon={DeleteCircleIcon}
          label={t('actions.deleteAccount')}
          color={error}
          tileColor={errorTile}
          isBusy={isRequestingDeletion}
          onPress={openDeleteModal}
        />
      </ProfileSection>
      <GenericModal {...modalConfig} />
    </>
  );
}

const styles = StyleSheet.create({ rows: { gap: spacing.s2_5 } });
