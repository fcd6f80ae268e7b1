import { useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { ROUTES } from '#/core/navigation/routes';
import { isFanRole } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { askForDmAccess } from '../access/charges';
import { DM_INVALID_ARTIST } from '../access/records';

interface AccessGate {
  peerId: string;
  /** What "/dm-access" is told of the other one. */
  peer: { name: string; avatar: string };
  /** It was opened with a conversation that there is: whoever has one can read it, paid or not. */
  isKnownConversation: boolean;
  isOnShow: boolean;
}

/**
 * Fans pay for what they write to an artist. Asked anew whenever they come back: they may have bought something. Who
 * may not write and has never bought anything is shown what it costs.
 */
export function useAccessGate({ peerId, peer, isKnownConversation, isOnShow }: AccessGate) {
  const router = useRouter();
  const isFan = isFanRole(useSession().user?.role);
  const [isChecked, setIsChecked] = useState(false);
  const [isSendDisabled, setIsSendDisabled] = useState(false);
  const [isOutOfMessages, setIsOutOfMessages] = useState(false);
  const hasOpenedByItself = useRef(false);

  const refuse = useEffectEvent((hasPurchased: boolean) => {
    if (!hasPurchased && !isKnownConversation) {
      router.replace({ pathname: ROUTES.DM_ACCESS, params: { id: peerId, ...peer } });
      return;
    }
    setIsSendDisabled(true);
    if (!hasOpenedByItself.current) setIsOutOfMessages(true);
    hasOpenedByItself.current = true;
  });

  useEffect(() => {
    if (!isFan || !isOnShow) return;
    // Only the newest answer counts: an older one may be from before a purchase.
    let isNewest = true;
    askForDmAccess(peerId)
      .then(
        ({ canSend, hasPurchased }) => {
          if (!isNewest) return;
          if (canSend) setIsSendDisabled(false);
          else refuse(hasPurchased);
        },
        (error: unknown) => {
          // The back end decides anyway once something is sent.
          if (isNewest && messageOf(error) !== DM_INVALID_ARTIST) setIsSendDisabled(false);
        },
      )
      .finally(() => isNewest && setIsChecked(true));
    return () => {
      isNewest = false;
    };
  }, [isFan, isOnShow, peerId]);

  return {
    /** Whether the thread will stay isn't known yet. */
    isLoading: isFan && !isChecked && !isKnownConversation,
    isSendDisabled,
    isOutOfMessages,
    showOutOfMessages: () => setIsOutOfMessages(true),
    closeOutOfMessages: () => setIsOutOfMessages(false),
    /** The back end has refused a message. */
    onOutOfMessages() {
      setIsSendDisabled(true);
      setIsOutOfMessages(true);
    },
  };
}
