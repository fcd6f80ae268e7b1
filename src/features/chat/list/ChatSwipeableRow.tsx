/*
 * Builds the actions for one chat's row from its pinned and muted state and hands them, with the
 * row's content, to SwipeableRow. It keeps no state: each action calls a callback from the parent,
 * so a new pin or mute shows here once the parent renders again with a changed chat.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { type SwipeAction, SwipeableRow } from '#/design/components/SwipeableRow';
import { DeleteIcon } from '#/design/icons/DeleteIcon';
import { NotificationsCloseIcon } from '#/design/icons/NotificationsCloseIcon';
import { NotificationsIcon } from '#/design/icons/NotificationsIcon';
import { PinIcon } from '#/design/icons/PinIcon';
import { UnpinIcon } from '#/design/icons/UnpinIcon';
import { palette, radius } from '#/design/tokens';
import type { ChatListItem } from '../records';

interface ChatSwipeableRowProps {
  chat: ChatListItem;
  onPin: () => void;
  onMute: () => void;
  onDelete: () => void;
  children: ReactNode;
}

export function ChatSwipeableRow({ chat, onPin, onMute, onDelete, children }: ChatSwipeableRowProps) {
  const t = useTranslation('Chats.actions');
  const actions: SwipeAction[] = [
    { Icon: chat.pinned ? UnpinIcon : PinIcon, label: t(chat.pinned ? 'unpin' : 'pin'), act: onPin },
    {
      Icon: DeleteIcon,
      label: t('delete'),
      color: palette.white100,
      backgroundColor: palette.red100,
      act: onDelete,
    },
  ];

  // A null mute state marks a row without a stored conversation, which toNewItem in chatList.ts
  // sets, and leaves just two actions. Otherwise the splice at index 1 puts the mute between the
  // others: pin, mute, delete.
  if (chat.muted !== null) {
    actions.splice(1, 0, {
      Icon: chat.muted ? NotificationsIcon : NotificationsCloseIcon,
      label: t(chat.muted ? 'unmute' : 'mute'),
      act: onMute,
    });
  }

  return (
    <SwipeableRow
      name={chat.name}
      subject={chat.id}
      actions={actions}
      actionsStyle={styles.actions}
      actionStyle={styles.action}
    >
      {children}
    </SwipeableRow>
  );
}

const styles = StyleSheet.create({
  actions: { gap: 7, width: 146, paddingVertical: 12, paddingRight: 7 },
  action: { flex: 1, borderRadius: radius.r6 },
});
