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

interface Switches {
  /** "follow", "like SONG": things of different kinds may share ids. */
  kind: string;
  /** What the server said last, and when. */
  isKnownOn: (id: string) => boolean;
  knownAt: number;
  send: (id: string, isOn: boolean) => Promise<unknown>;
}

/**
 * Follow, like, save, mute: a tap shows at once. When it fails, it is taken back and a notice says why. For each thing
 * one request runs at a time, so that the server ends up with the last wish, also when the screen has gone.
 */
export function useSwitches({ kind, isKnownOn, knownAt, send }: Switches) {
  const profileId = useSession().user?.profileId;
  const wishes = useWishes();
  const keyOf = (id: string) => `${kind} ${profileId} ${id}`;

  const isOn = (id: string) => {
    const wish = wishes[keyOf(id)];
    // An answer that has come since knows better.
    return wish && wish.fulfilledAt > knownAt ? wish.isOn : isKnownOn(id);
  };

  const toggle = async (id: string) => {
    const key = keyOf(id);
    const getWish = () => useWishes.getState()[key];
    const setWish = (wish: Wish) => useWishes.setState({ [key]: wish });

    let isDone = isOn(id);
    const isSending = getWish()?.fulfilledAt === Infinity;
    setWish({ isOn: !isDone, fulfilledAt: Infinity });
    dismissNotice();
    if (isSending) return;

    const isStillHere = rememberPerson();
    const isSameProfile = () => getSavedSession()?.user.profileId === profileId;
    try {
      while (isStillHere() && isSameProfile() && getWish()?.isOn !== isDone) {
        await send(id, !isDone);
        isDone = !isDone;
      }
    } catch (error) {
      // It falls back to what is true.
      if (isStillHere()) showFailure(error);
    }
    if (isStillHere()) setWish({ isOn: isDone, fulfilledAt: Date.now() });
  };

  return { isOn, toggle };
}
