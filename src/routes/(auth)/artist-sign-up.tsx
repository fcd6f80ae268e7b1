import { RoomToCome } from '#/shell/RoomToCome';

export default function ArtistSignUpScreen() {
  return <RoomToCome name="Artist sign up" />;
}
