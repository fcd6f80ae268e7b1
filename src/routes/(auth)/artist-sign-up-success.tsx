import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistSignUpSuccessScreen() {
  return <RoomToCome name="Sign up done" />;
}
