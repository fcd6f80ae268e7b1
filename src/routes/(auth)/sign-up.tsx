import { RoomToCome } from '#/shell/RoomToCome';

export default function SignUpScreen() {
  return <RoomToCome name="Sign up" />;
}
