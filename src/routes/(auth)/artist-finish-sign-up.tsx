import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistFinishSignUpScreen() {
  return <RoomToCome name="Finish sign up" />;
}
