/*
 * Shows a small blurred menu with one button for each kind of content an artist can publish. It
 * keeps no state: the caller says whether it is visible, and hears of a choice through onSelect
 * followed by onClose. While visible, it also hands onClose to the back handling.
 */
import { BlurView } from 'expo-blur';
import { Pressable, StyleSheet, View } from 'react-native';
import { POST_TYPE, type PostType } from '#/core/constants/postTypes';
import { useBack } from '#/core/navigation/back';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { ANDROID_GLASS_BLUR_METHOD, type BlurTarget } from '#/design/glass/glassRules';
import { palette, radius, shadows, spacing } from '#/design/tokens';

/** All that artists publish, in the order of the menu. */
const CREATE_CONTENT_TYPES: readonly PostType[] = [
  POST_TYPE.POST,
  POST_TYPE.SONG,
  POST_TYPE.ALBUM,
  POST_TYPE.VIDEO,
  POST_TYPE.EVENT,
  POST_TYPE.COMPETITION,
];

/**
 * The parent has to be the positioned container of the buttons, since the menu is laid out
 * absolutely against its top and right edge.
 */
interface CreateContentMenuProps {
  visible: boolean;
  /** The view whose content shows through the menu. */
  blurTarget?: BlurTarget;
  onSelect: (type: PostType) => void;
  onClose: () => void;
}

/** Hangs below the right end of its parent's buttons, and is read after the one before it. The caller closes it when something else is pressed. */
export function CreateContentMenu({ visible, blurTarget, onSelect, onClose }: CreateContentMenuProps) {
  // The post types themselves serve as keys in this scope, so a type added to the list above needs
  // a text here as well.
  const t = useTranslation('Feed.artistOwnerProfile.createMenu');
  // Must stay above the early return: hooks have to run in the same order on every render, also
  // while the menu is hidden.
  useBack(visible, onClose);
  if (!visible) return null;

  return (
    <View role="group" accessibilityLabel={t('ariaLabel')} style={styles.menu}>
      <BlurView
        blurTarget={blurTarget}
        blurMethod={ANDROID_GLASS_BLUR_METHOD}
        intensity={16}
        tint="light"
        style={styles.behind}
      />
      <View style={[styles.behind, styles.wash]} />
      {CREATE_CONTENT_TYPES.map((type) => (
        <Pressable
          key={type}
          accessibilityRole="button"
          accessibilityLabel={t(type)}
          onPress={() => {
            // The choice is reported before the menu closes, so the caller can still move the
            // focus while the pressed entry is mounted.
            onSelect(type);
            onClose();
          }}
          style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
        >
          <Text variant="pSemiBold" maxFontSizeMultiplier={1.3} color={palette.black800} numberOfLines={1}>
            {t(type)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * Blur and wash both fill the menu and are rendered before the entries, so they lie behind them.
 * They take no touches, and the hidden overflow cuts them to the rounded corners.
 */
const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: spacing.s9,
    right: 0,
    zIndex: 40,
    width: 168,
    gap: spacing.s2_5,
    padding: spacing.s2_5,
    borderRadius: radius.r6,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.blackAlpha10,
    backgroundColor: palette.whiteAlpha50,
    overflow: 'hidden',
    ...shadows.lg,
  },
  behind: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  wash: { backgroundColor: palette.blackAlpha24 },
  entry: {
    minHeight: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.full,
    backgroundColor: palette.whiteAlpha50,
  },
  pressed: { backgroundColor: palette.whiteAlpha82, transform: [{ scale: 0.98 }] },
});
