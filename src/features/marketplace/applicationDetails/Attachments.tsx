/*
 * Turns attachment addresses into a row of three equal slots and a full-screen viewer. Addresses
 * that give no image source are dropped first, and every later count and index refers to the
 * images that remain. One piece of state, `viewerIndex`, both opens the viewer and tells it where
 * to begin.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getImageSource } from '#/core/images/imageSource';
import { useTranslation } from '#/core/texts/I18nProvider';
import { FillingPicture } from '#/design/components/FillingPicture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { FeedImageZoomModal } from '#/features/media/imageZoom/FeedImageZoomModal';

/**
 * Pictures beyond this number are reached through the third slot, which shows their count.
 */
const MAX_VISIBLE_ATTACHMENTS = 2;
const ATTACHMENT_SLOTS = 3;

/** A row of three: two pictures, then how many more there are. A press shows them on the whole screen. */
export function Attachments({ addresses }: { addresses: readonly string[] }) {
  const t = useTranslation('BrandProfile.applicationDetails');
  const { colors } = useTheme().theme;
  // Null means closed. Zero is the first picture, so openness must be tested against null and not
  // by truthiness.
  const [viewerIndex, setViewerIndex] = useState<number | null>(null);
  const images = addresses.map(getImageSource).filter((image) => image !== undefined);
  const visibleAttachments = images.slice(0, MAX_VISIBLE_ATTACHMENTS);
  // Five images leave 3, shown as "+3". That slot opens the viewer at index 2, the first picture
  // without a slot of its own.
  const remainingAttachmentsCount = images.length - visibleAttachments.length;
  // The slot with the count takes one place however many pictures it stands for, hence the
  // `Math.min`. One image gives 3 - 1 - 0 = 2 empty places, five give 3 - 2 - 1 = 0, and none
  // gives 3, so the row keeps its shape.
  const emptyAttachmentSlots =
    ATTACHMENT_SLOTS - visibleAttachments.length - Math.min(remainingAttachmentsCount, 1);
  const slot = [styles.slot, { backgroundColor: colors.inputBackground }];

  return (
    <>
      <View style={styles.row}>
        {visibleAttachments.map((image, index) => (
          <Pressable
            key={addresses[index]}
            accessibilityRole="imagebutton"
            accessibilityLabel={t('viewAttachment', { index: index + 1 })}
            onPress={() => setViewerIndex(index)}
            style={slot}
          >
            <FillingPicture source={image} />
          </Pressable>
        ))}
        {remainingAttachmentsCount > 0 && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('viewMoreAttachments', { count: remainingAttachmentsCount })}
            onPress={() => setViewerIndex(visibleAttachments.length)}
            style={slot}
          >
            <Text variant="h5">{`+${remainingAttachmentsCount}`}</Text>
          </Pressable>
        )}
        {Array.from({ length: emptyAttachmentSlots }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: empty places are all the same
          <View key={index} style={slot} />
        ))}
      </View>
      <FeedImageZoomModal
        visible={viewerIndex !== null}
        images={images}
        initialIndex={viewerIndex ?? 0}
        label={t('attachments')}
        closeLabel={t('rejectedModal.close')}
        onClose={() => setViewerIndex(null)}
      />
    </>
  );
}

/**
 * `flex: 1` shares the width equally among the three slots, which is why the empty ones are
 * rendered too.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.s2 },
  slot: {
    flex: 1,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.r6,
    overflow: 'hidden',
  },
});
