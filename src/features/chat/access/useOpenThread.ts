import { useNavigation, useRouter } from 'expo-router';
import { ROUTES } from '#/core/navigation/routes';
import { getOtherParticipantId, useParticipantId } from '../participants';
import type { DirectMessageParams } from '../records';

/** Leads from the screen that sells messages to where they are written. Nobody gets back to it from there. */
export function useOpenThread({ id, name, avatar }: { id: string; name: string; avatar: string }) {
  const router = useRouter();
  const navigation = useNavigation();
  const ownId = useParticipantId();

  return () => {
    const { routes = [], index = 0 } = navigation.getState() ?? {};
    const below = routes[index - 1];
    const known: DirectMessageParams = below?.params ?? {};
    const isBelow =
      below?.name === ROUTES.DIRECT_MESSAGE.slice(1) &&
      getOtherParticipantId(known.id || known.profileId, ownId) === id;
    // Whoever ran out of messages comes from the thread itself.
    if (isBelow) router.back();
    else router.replace({ pathname: ROUTES.DIRECT_MESSAGE, params: { profileId: id, name, avatar } });
  };
}
