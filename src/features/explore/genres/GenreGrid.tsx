/*
 * Lays out genres as equal chips, three to a row, and opens a genre's artists on a press.
 * GenreGrid works out one width and font size for all chips from the window; GenreButton then
 * picks colours by name and shrinks the text if the name is long. The route carries a slug made
 * from the name, not the id, so the target screen has to look the genre up again.
 */
import { useRouter } from 'expo-router';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ROUTES } from '#/core/navigation/routes';
import { Text } from '#/design/components/Text';
import { fontSize, PRESSED_OPACITY, radius, spacing } from '#/design/tokens';
import type { Genre } from '#/features/accounts/genres/records';
import { getGenreColorScheme } from './genreColors';
import { toGenreSlug } from './genreSlug';

const GENRE_GRID_GAP = spacing.s2;
const GENRE_GRID_COLUMNS = 3;
/**
 * Compared with the room left after padding and insets, not with the window's full width.
 */
const GENRE_NARROW_MAX_WIDTH = 360;

/** Three to a row. Each leads to its artists. */
export function GenreGrid({ genres }: { genres: readonly Genre[] }) {
  const router = useRouter();
  const { left, right } = useSafeAreaInsets();
  // Takes off spacing.s4 on both sides, which must match the padding of the container around the
  // grid. If the container pads more, three chips no longer fit and the rows wrap after two.
  const width = useWindowDimensions().width - 2 * spacing.s4 - left - right;
  // Three columns have two gaps between them. With a gap of 8 and 346 of room, a chip is (346 -
  // 16) / 3 = 110 wide.
  const chip = {
    width: (width - (GENRE_GRID_COLUMNS - 1) * GENRE_GRID_GAP) / GENRE_GRID_COLUMNS,
    fontSize: width < GENRE_NARROW_MAX_WIDTH ? fontSize.xs : fontSize.sm,
  };

  return (
    <View style={styles.grid}>
      {genres.map(({ id, name }) => (
        <GenreButton
          key={id}
          name={name}
          {...chip}
          onPress={() =>
            router.push({ pathname: ROUTES.GENRE_ARTISTS, params: { genre: toGenreSlug(name) } })
          }
        />
      ))}
    </View>
  );
}

interface GenreButtonProps {
  name: string;
  width: number;
  fontSize: number;
  onPress: () => void;
}

/**
 * The room for text is the chip's width less its padding on both sides, so that sum has to follow
 * the chip style. Two lines and a capped system font scale keep the chip from growing much.
 */
function GenreButton({ name, width, fontSize: size, onPress }: GenreButtonProps) {
  const { color, background } = getGenreColorScheme(name);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={name}
      hitSlop={TOUCH_MARGIN}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        { width, backgroundColor: background },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <Text
        variant="p2SemiBold"
        color={color}
        align="center"
        numberOfLines={2}
        maxFontSizeMultiplier={1.2}
        style={{ fontSize: fittingSize(name, width - 2 * spacing.s2, size) }}
      >
        {name}
      </Text>
    </Pressable>
  );
}

/** A long name is written smaller, down to four fifths. Browsers don't do that by themselves. */
const fittingSize = (name: string, room: number, size: number) =>
  Math.max(SMALLEST * size, Math.min(size, room / (LETTER_WIDTH * name.length)));

/**
 * With size 15 and 90 of room, 5 letters stay at 15, 11 letters get 90 / 6.6 = 13.6, and 20
 * letters would get 7.5 but stop at 12.
 */
const SMALLEST = 0.8;
/** On average, in parts of the font size. */
const LETTER_WIDTH = 0.6;
/**
 * Makes a chip of the minimum height 38 + 2 * 6 = 50 high to the touch.
 */
const TOUCH_MARGIN = 6;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GENRE_GRID_GAP },
  chip: { minHeight: 38, justifyContent: 'center', paddingHorizontal: spacing.s2, borderRadius: radius.r6 },
});
