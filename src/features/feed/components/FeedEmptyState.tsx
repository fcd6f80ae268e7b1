import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ImageSource } from '#/core/images/imageSource';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, shadows, spacing } from '#/design/tokens';
import { useWindowSize } from '#/platform/windowSize';

interface FeedEmptyStateProps {
  /** Offers another try in place of the way to the artists. */
  isError: boolean;
  bottomInset: number;
  onExplorePress: () => void;
  onRetry: () => void;
}

/** What the feed shows when it has no cards. */
export function FeedEmptyState({ isError, bottomInset, onExplorePress, onRetry }: FeedEmptyStateProps) {
  const t = useTranslation('Feed');
  const { colors } = useTheme().theme;
  const [wordsHeight, setWordsHeight] = useState(USUAL_HEIGHT_OF_WORDS);
  const { contentWidth, artScale, isCompact } = getEmptyFeedLayout(
    useWindowSize(),
    useSafeAreaInsets().top + wordsHeight + bottomInset,
  );

  return (
    <View style={[styles.screen, { paddingBottom: bottomInset + spacing.s4 }]}>
      {artScale >= SMALLEST_ART_SCALE && <Artwork scale={artScale} />}
      <View onLayout={({ nativeEvent }) => setWordsHeight(nativeEvent.layout.height)} style={styles.words}>
        <Text
          variant="h1"
          role="heading"
          align="center"
          color={colors.textPrimary}
          style={[{ width: contentWidth }, isCompact ? styles.compactTitle : styles.title]}
        >
          {t(isError ? 'loadError.title' : 'emptyState.title')}
        </Text>
        <Text
          align="center"
          color={colors.textSecondary}
          style={[styles.description, { width: contentWidth }]}
        >
          {t(isError ? 'loadError.description' : 'emptyState.description')}
        </Text>
        <Button
          size="lg"
          title={t(isError ? 'loadError.retry' : 'emptyState.exploreArtists')}
          onPress={isError ? onRetry : onExplorePress}
          style={{ width: contentWidth }}
        />
      </View>
    </View>
  );
}

const ART_SIZE = { width: 376, height: 380 };
const WIDEST_TEXT = 361;
/** Of the texts and the button, before they are measured. */
const USUAL_HEIGHT_OF_WORDS = 220;
/** What the feed's header and the gaps take. */
const HEIGHT_OF_THE_REST = 100;
/** Where there is less room, the words stand alone. */
const SMALLEST_ART_SCALE = 0.3;

function getEmptyFeedLayout({ width, height }: ReturnType<typeof useWindowSize>, covered: number) {
  const available = width - 2 * spacing.s4;
  // On a low phone, too, the button stands above the tab bar and the player.
  const room = height - covered - HEIGHT_OF_THE_REST;
  return {
    contentWidth: Math.min(available, WIDEST_TEXT),
    artScale: Math.min(available / ART_SIZE.width, room / ART_SIZE.height, 1),
    isCompact: width < 360,
  };
}

const CARDS: { picture: ImageSource; left: number; top: number; turn: string }[] = [
  { picture: SHIPPED_PICTURES.emptyFeedLeft, left: 28, top: 22, turn: '-9deg' },
  { picture: SHIPPED_PICTURES.emptyFeedRight, left: 176, top: 86, turn: '8deg' },
  { picture: SHIPPED_PICTURES.emptyFeedFront, left: 84, top: 127, turn: '0deg' },
];

/** Three pictures that lie on each other. */
function Artwork({ scale }: { scale: number }) {
  const { colors } = useTheme().theme;
  return (
    <View
      aria-hidden
      accessibilityIgnoresInvertColors
      style={[styles.artwork, { width: ART_SIZE.width * scale, height: ART_SIZE.height * scale }]}
    >
      {CARDS.map(({ picture, left, top, turn }) => (
        <Picture
          key={turn}
          source={picture}
          style={[
            styles.card,
            shadows.mediaCard,
            {
              left: left * scale,
              top: top * scale,
              width: 168 * scale,
              height: 232 * scale,
              borderRadius: radius.r4 * scale,
              backgroundColor: colors.surfaceDisabled,
              transform: [{ rotate: turn }],
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flexGrow: 1, alignItems: 'center', paddingHorizontal: spacing.s4, paddingTop: spacing.s3 },
  artwork: { marginBottom: spacing.s4 },
  words: { alignItems: 'center' },
  card: { position: 'absolute' },
  title: { marginBottom: spacing.s2, fontSize: 32, lineHeight: 40 },
  compactTitle: { marginBottom: spacing.s2, fontSize: 28, lineHeight: 36 },
  description: { marginBottom: spacing.s7, lineHeight: 22 },
});
