import { RoomToCome } from '#/shell/RoomToCome';

export default function FinishSignUpScreen() {
  return <RoomToCome name="Finish sign up" />;
}
