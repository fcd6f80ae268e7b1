/*
 * Draws the placeholder page under the fixed title Settings, which isn't translated.
 */
import { ProfileActions } from '#/features/accounts/accountActions/ProfileActions';
import { RoomToCome } from '#/shell/RoomToCome';

export default function SettingsRoute() {
  return (
    <RoomToCome name="Settings">
      <ProfileActions />
    </RoomToCome>
  );
}
