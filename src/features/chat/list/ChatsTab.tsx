/*
 * Shows the chats tab: a header, then a loader, an empty text or the searchable list, depending on
 * what useChatList returns. Pinning and muting act at once from a row, while deleting first stores
 * the chat in the state of ChatsTab, which opens a modal whose confirmation does the removal. The
 * search text lives in ChatList and narrows the rows during render, without touching the data
 * behind them.
 */
import { FlashList } from '@shopify/flash-list';
import { useQueryClient } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AppRefreshControl } from '#/design/components/AppRefreshControl';
import { GenericModal } from '#/design/components/GenericModal';
import { IconButton } from '#/design/components/IconButton';
import { Loader } from '#/design/components/Loader';
import { SearchInput } from '#/design/components/SearchInput';
import { Text } from '#/design/components/Text';
import { NewChat } from '#/design/icons/NewChat';
import { useLiveList } from '#/design/liveList';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, spacing, stroke } from '#/design/tokens';
import { togglePinConversation } from '../chatsStore';
import type { ChatListItem, DirectMessageParams } from '../records';
import { ChatRow } from './ChatRow';
import { ChatSwipeableRow } from './ChatSwipeableRow';
import { searchChats } from './chatList';
import { useChatList } from './useChatList';

/** The viewer's conversations, live. */
export function ChatsTab() {
  const t = useTranslation('Chats');
  const { chats, toggleMute, remove } = useChatList();
  // The chat that waits for confirmation. It doubles as the modal's visibility, so there is no
  // separate flag to keep in step with it.
  const [toDelete, setToDelete] = useState<ChatListItem | null>(null);
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <TabHeader />
      {chats === null ? (
        <View style={styles.message}>
          <Loader />
        </View>
      ) : chats.length === 0 ? (
        <Text align="center" style={styles.message}>
          {t('empty')}
        </Text>
      ) : (
        <ChatList chats={chats} onMute={toggleMute} onDelete={setToDelete} />
      )}
      <GenericModal
        visible={toDelete !== null}
        variant="destructive"
        testID="delete-chat-modal"
        title={t('deleteModal.title')}
        message={t('deleteModal.message')}
        confirmText={t('deleteModal.confirm')}
        confirmColor={palette.orange500}
        cancelText={t('deleteModal.cancel')}
        onConfirm={() => {
          // The modal is rendered while nothing is chosen too, hence the check. Setting null
          // afterwards closes it, as the modal has no other way to learn that the deletion was
          // confirmed.
          if (toDelete) remove(toDelete);
          setToDelete(null);
        }}
        onClose={() => setToDelete(null)}
      />
    </View>
  );
}

/**
 * The empty view of width 40 at the left balances the round button of 40 at the right. Without it
 * the title, which takes the remaining width, would be centred left of the middle.
 */
function TabHeader() {
  const t = useTranslation('Chats');
  const router = useRouter();
  const { colors } = useTheme().theme;
  return (
    <>
      <View style={[styles.header, { borderColor: colors.line }]}>
        <View style={{ width: 40 }} />
        <Text variant="pSemiBold" align="center" style={styles.title}>
          {t('title')}
        </Text>
        <IconButton
          Icon={NewChat}
          label={t('accessibility.compose')}
          size={24}
          look="round"
          circle={40}
          onPress={() => router.push(ROUTES.SUGGESTED_LIST)}
        />
      </View>
      <Text variant="h1" role="heading" style={styles.section}>
        {t('sectionTitle')}
      </Text>
    </>
  );
}

interface ChatListProps {
  chats: ChatListItem[];
  onMute: (chat: ChatListItem) => void;
  onDelete: (chat: ChatListItem) => void;
}

/**
 * Mounted only while there are chats, so the typed search is lost once the last chat goes. A
 * search without a hit is another case: the field stays, and the list shows its own empty text.
 */
function ChatList({ chats, onMute, onDelete }: ChatListProps) {
  const t = useTranslation('Chats');
  const router = useRouter();
  // Pulling to refresh calls refetchQueries without a filter, so it reaches beyond the chats to
  // the other queries in the cache.
  const client = useQueryClient();
  // Kept just as typed, spaces included. searchChats trims a copy of its own, so the field doesn't
  // change while somebody is typing.
  const [sought, setSought] = useState('');
  const paddingBottom = useRoomAtFoot('tabBar');
  const liveList = useLiveList();

  // Only these four fields become route params. The preview, the unread count and the mute state
  // stay behind: params are a snapshot, which later updates of the list wouldn't reach.
  const open = ({ id, profileId, name, avatar }: ChatListItem) => {
    const params: DirectMessageParams = { id, profileId, name, avatar };
    router.push({ pathname: ROUTES.DIRECT_MESSAGE, params: { ...params } });
  };

  return (
    <>
      <SearchInput
        value={sought}
        onChangeText={setSought}
        placeholder={t('search')}
        containerStyle={styles.search}
      />
      <FlashList
        {...liveList}
        data={searchChats(chats, sought)}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom }}
        refreshControl={<AppRefreshControl onRefresh={() => client.refetchQueries()} />}
        ListEmptyComponent={
          <Text align="center" style={styles.message}>
            {t('emptySearch')}
          </Text>
        }
        renderItem={({ item }) => (
          <ChatSwipeableRow
            chat={item}
            onPin={() => togglePinConversation(item.id)}
            onMute={() => onMute(item)}
            onDelete={() => onDelete(item)}
          >
            <ChatRow chat={item} onPress={() => open(item)} />
          </ChatSwipeableRow>
        )}
      />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
    borderBottomWidth: stroke.s2,
  },
  title: { flex: 1 },
  section: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s3 },
  search: { marginHorizontal: spacing.s4, marginBottom: spacing.s2 },
  message: { paddingHorizontal: spacing.s4, paddingTop: spacing.s9 },
});
