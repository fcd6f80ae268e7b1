/*
 * Picks the pictures and videos out of a conversation's messages and draws each as a square cell
 * that can be pressed. The cell shows a preview for a video and the picture itself otherwise.
 */
import { Pressable, StyleSheet } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { PRESSED_OPACITY } from '#/design/tokens';
import type { ShownMedia } from '../bubbles/MediaViewer';
import { VideoPreview } from '../bubbles/VideoPreview';
import type { ChatMessage } from '../records';

export interface SharedMediaItem extends ShownMedia {
  /** The message's id. */
  id: string;
}

/** The pictures and videos of a conversation, the newest first. */
export function toSharedMedia(messages: ChatMessage[]): SharedMediaItem[] {
  // Expects the oldest message first: a picture "a", a text "b" and a video "c" become "c", "a".
  // Reversing touches only the new array that `flatMap` makes, not the caller's.
  return messages
    .flatMap(({ id, media, isUnsent }) => {
      // Galleries, recordings and shared posts are left out, so a gallery's pictures don't show up
      // here either.
      const isShown = media?.type === 'image' || media?.type === 'video';
      return isShown && media.url && !isUnsent
        ? { id, type: media.type as ShownMedia['type'], url: media.url }
        : [];
    })
    .reverse();
}

export function SharedMediaCell({ item, onPress }: { item: SharedMediaItem; onPress: () => void }) {
  const t = useTranslation('Chats.moreOptions');
  const isVideo = item.type === 'video';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(isVideo ? 'videoAttachment' : 'imageAttachment')}
      onPress={onPress}
      style={({ pressed }) => [styles.cell, pressed && { opacity: PRESSED_OPACITY }]}
    >
      {isVideo ? (
        <VideoPreview url={item.url} badgeSize={32} />
      ) : (
        <Picture source={artistPicture(item.url)} style={styles.picture} />
      )}
    </Pressable>
  );
}

/**
 * Three cells make 99.99% of the width and so fit in one row.
 */
const styles = StyleSheet.create({
  cell: { width: '33.33%', aspectRatio: 1, padding: 1 },
  picture: { width: '100%', height: '100%' },
});
