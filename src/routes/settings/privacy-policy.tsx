import { RoomToCome } from '#/shell/RoomToCome';

export default function PrivacyPolicyPage() {
  return <RoomToCome name="Privacy policy" />;
}
