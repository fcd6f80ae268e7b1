import { create } from 'zustand';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { onPersonLeaves, rememberPerson } from '#/core/session/personLeaves';
import { getSavedSession, useSession } from '#/core/session/sessionStore';

interface Wish {
  isOn: boolean;
  /** When the server had done it; endless until it answers. */
  fulfilledAt: number;
}

/** What was last wanted of each thing, on whichever screen. Each of a person's profiles wants for itself. */
const useWishes = create<Readonly<Record<string, Wish | undefined>>>(() => ({}));

onPersonLeaves(() => useWishes.setState({}, true));

const keyOf = (kind: string, profileId: string | null | undefined, id: string) =>
  `${kind} ${profileId} ${id}`;

/** An answer that was asked for since a wish was fulfilled knows better. */
const isWished = (wish: Wish | undefined, isKnownOn: boolean, knownAt: number) =>
  wish && wish.fulfilledAt > knownAt ? wish.isOn : isKnownOn;

interface Switches {
  /** "follow", "like SONG": things of different kinds may share ids. */
  kind: string;
  /** What the server said last. */
  isKnownOn: (id: string) => boolean;
  /** When it was asked. The time of its answer will do only where `send` drops those that are still on their way. */
  knownAt: number;
  send: (id: string, isOn: boolean) => Promise<unknown>;
}

interface Switch extends Omit<Switches, 'isKnownOn'> {
  id: string;
  isKnownOn: boolean;
}

/**
 * Follow, like, save, mute: a tap shows at once. When it fails, it is taken back and a notice says why. For each thing
 * one request runs at a time, so that the server ends up with the last wish, also when the screen has gone.
 */
export function useSwitch({ kind, id, isKnownOn, knownAt, send }: Switch) {
  const profileId = useSession().user?.profileId;
  const key = keyOf(kind, profileId, id);
  const wish = useWishes((wishes) => wishes[key]);
  const isOn = isWished(wish, isKnownOn, knownAt);
  return { isOn, toggle: () => turn(key, isOn, (isWanted) => send(id, isWanted)) };
}

/** For lists that ask about many things: they are drawn anew for every one. */
export function useSwitches({ kind, isKnownOn, knownAt, send }: Switches) {
  const profileId = useSession().user?.profileId;
  const wishes = useWishes();
  const isOn = (id: string) => isWished(wishes[keyOf(kind, profileId, id)], isKnownOn(id), knownAt);
  return {
    isOn,
    toggle: (id: string) => turn(keyOf(kind, profileId, id), isOn(id), (isWanted) => send(id, isWanted)),
  };
}

async function turn(key: string, isOn: boolean, send: (isOn: boolean) => Promise<unknown>): Promise<void> {
  const getWish = () => useWishes.getState()[key];
  const setWish = (wish: Wish) => useWishes.setState({ [key]: wish });

  let isDone = isOn;
  const isSending = getWish()?.fulfilledAt === Infinity;
  setWish({ isOn: !isDone, fulfilledAt: Infinity });
  dismissNotice();
  if (isSending) return;

  const isStillHere = rememberPerson();
  const profileId = getSavedSession()?.user.profileId;
  const isSameProfile = () => getSavedSession()?.user.profileId === profileId;
  try {
    while (isStillHere() && isSameProfile() && getWish()?.isOn !== isDone) {
      await send(!isDone);
      isDone = !isDone;
    }
  } catch (error) {
    // It falls back to what is true.
    if (isStillHere()) showFailure(error);
  }
  if (isStillHere()) setWish({ isOn: isDone, fulfilledAt: Date.now() });
}
