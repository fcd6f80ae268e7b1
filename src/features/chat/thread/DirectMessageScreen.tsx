import { useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect } from 'react';
import { BOTTOM_TABS } from '#/core/constants/tabs';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { useIsLookedAt } from '#/core/navigation/inFront';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { Loader } from '#/design/components/Loader';
import { useShowTab } from '#/features/tabs/useShowTab';
import { OutOfMessagesModal } from '../access/OutOfMessagesModal';
import {
  conversationIdOf,
  getOtherParticipantId,
  resolveConversationId,
  useParticipantId,
} from '../participants';
import type { DirectMessageParams } from '../records';
import { useConversationsSubscription } from '../useConversations';
import { DirectMessage } from './DirectMessage';
import { useAccessGate } from './useAccessGate';
import { usePeer } from './usePeer';

/** One conversation with one other person. What leads nowhere, or to others' conversation, shows the list. */
export function DirectMessageScreen() {
  const params = useLocalSearchParams() as Partial<Record<keyof DirectMessageParams, string | string[]>>;
  const id = getRouteParam(params.id);
  const ownId = useParticipantId();
  const peerId = getOtherParticipantId(id || getRouteParam(params.profileId), ownId);
  const showTab = useShowTab();

  const isNobodys = ownId !== null && peerId === null;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once is enough
  useEffect(() => {
    if (isNobodys) showTab(BOTTOM_TABS.CHATS);
  }, [isNobodys]);

  if (!ownId || !peerId) return <Loader fullScreen />;
  const conversationId = conversationIdOf(ownId, peerId);
  return (
    <Thread
      // Another one begins anew.
      key={conversationId}
      conversationId={conversationId}
      peerId={peerId}
      isKnownConversation={id !== undefined && resolveConversationId(id, ownId) === id}
      name={getRouteParam(params.name)}
      avatar={getRouteParam(params.avatar)}
    />
  );
}

interface ThreadProps {
  conversationId: string;
  peerId: string;
  isKnownConversation: boolean;
  name?: string;
  avatar?: string;
}

function Thread({ conversationId, peerId, isKnownConversation, name, avatar }: ThreadProps) {
  const router = useRouter();
  useConversationsSubscription();
  const peer = usePeer(conversationId, peerId, { name, avatar });
  const isOnShow = useIsLookedAt();
  const paramsOfPeer = { name: peer.name, avatar: peer.avatar };
  const gate = useAccessGate({ peerId, peer: paramsOfPeer, isKnownConversation, isOnShow });

  if (gate.isLoading) return <Loader fullScreen />;
  return (
    <>
      <DirectMessage
        conversationId={conversationId}
        peer={peer}
        isOnShow={isOnShow}
        isSendDisabled={gate.isSendDisabled}
        onDisabledSendPress={gate.showOutOfMessages}
        onOutOfMessages={gate.onOutOfMessages}
        onBack={() => navigateBackOrReplace(router, ROUTES.FEED)}
      />
      <OutOfMessagesModal
        visible={gate.isOutOfMessages}
        artist={{ id: peerId, ...paramsOfPeer }}
        onClose={gate.closeOutOfMessages}
      />
    </>
  );
}
