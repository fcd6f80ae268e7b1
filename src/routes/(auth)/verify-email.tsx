import { RoomToCome } from '#/shell/RoomToCome';

export default function VerifyEmailScreen() {
  return <RoomToCome name="Verify email" />;
}
