import { useNavigation, useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { getOtherParticipantId, useParticipantId } from '../participants';
import type { DirectMessageParams } from '../records';

/** Where messages are written, seen from the screen that sells them. */
export function useThread({ id, name, avatar }: { id: string; name: string; avatar: string }) {
  const router = useRouter();
  const navigation = useNavigation();
  const ownId = useParticipantId();

  /** Whoever ran out of messages comes from the thread itself, where the one that wasn't sent waits. */
  const isBelow = () => {
    const { routes = [], index = 0 } = navigation.getState() ?? {};
    const below = routes[index - 1];
    const known: DirectMessageParams = below?.params ?? {};
    return (
      below?.name === ROUTES.DIRECT_MESSAGE.slice(1) &&
      getOtherParticipantId(known.id || known.profileId, ownId) === id
    );
  };

  return {
    isBelow,
    /** There, Back doesn't lead to the shop. */
    open() {
      if (isBelow()) router.back();
      else router.replace({ pathname: ROUTES.DIRECT_MESSAGE, params: { profileId: id, name, avatar } });
    },
  };
}
