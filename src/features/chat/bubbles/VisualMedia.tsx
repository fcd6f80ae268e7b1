import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { artistPicture } from '#/core/images/artistPicture';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Picture } from '#/design/components/Picture';
import { palette, radius } from '#/design/tokens';
import { CHAT_MEDIA_TYPES, type ChatMedia } from '../records';
import { nearestFile } from '../uploadChatMedia';
import { MediaViewer, type ShownMedia } from './MediaViewer';
import { VideoPreview } from './VideoPreview';

/** So long a press must last. */
export const LONG_PRESS_MS = 250;

interface VisualMediaProps {
  media: ChatMedia;
  onLongPress?: () => void;
}

/** A picture, several of them, or a video. A press shows one on the whole screen. */
export function VisualMedia({ media, onLongPress }: VisualMediaProps) {
  const t = useTranslation('Chats');
  const [shown, setShown] = useState<ShownMedia | null>(null);
  const isVideo = media.type === CHAT_MEDIA_TYPES.VIDEO;
  const pictures = media.images ?? [];
  const box = pictures.length > 1 ? thumbnailBox(pictures.length) : null;

  return (
    <View style={box && [styles.gallery, { maxWidth: box.stripWidth }]}>
      {(box ? pictures : [media.url]).map(nearestFile).map((url, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: the pictures of a message don't change
          key={index}
          accessibilityRole="button"
          accessibilityLabel={t(
            isVideo ? 'thread.accessibility.playVideoMessage' : 'thread.accessibility.viewImageMessage',
          )}
          delayLongPress={LONG_PRESS_MS}
          onLongPress={onLongPress}
          onPress={() => setShown({ type: isVideo ? 'video' : 'image', url })}
          style={box ? [styles.thumbnail, { width: box.size, height: box.size }] : styles.single}
        >
          {isVideo ? (
            <VideoPreview url={url} />
          ) : (
            <Picture
              source={artistPicture(url)}
              accessibilityLabel={t('moreOptions.imageAttachment')}
              style={styles.picture}
            />
          )}
        </Pressable>
      ))}
      <MediaViewer media={shown} onClose={() => setShown(null)} />
    </View>
  );
}

/** Two side by side, four in a square, others three in a row. */
function thumbnailBox(count: number) {
  if (count === 2) return { size: 104, stripWidth: 220 };
  return count === 4 ? { size: 84, stripWidth: 176 } : { size: 74, stripWidth: 242 };
}

const styles = StyleSheet.create({
  gallery: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  thumbnail: { borderRadius: radius.r6, overflow: 'hidden' },
  single: { width: 220, height: 180, borderRadius: radius.r2, overflow: 'hidden' },
  picture: { width: '100%', height: '100%', backgroundColor: palette.blackAlpha24 },
});
