import { createContext, type ReactNode, useContext, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { Picture } from '#/design/components/Picture';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { CheckIcon } from '#/design/icons/CheckIcon';
import { REPEAT_PRESS_MS } from '#/design/repeatedPress';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { measureView } from '#/platform/measureView';

interface OfferPageProps {
  title: string;
  picture: ImageSource;
  heading: string;
  /** What it costs, below the heading. */
  terms: ReactNode;
  offersTitle?: string;
  offers: readonly string[];
  paddingBottom: number;
  /** What has been said at the foot, if anything. Each new word there comes into sight. */
  saidAtFoot?: unknown;
  onBack: () => void;
  /** The next step, at the foot. */
  children: ReactNode;
}

type PressInSight = (piece: View | null, act: () => void) => void;

const PressInSightContext = createContext<PressInSight>((_piece, act) => act());

/**
 * For a press that costs money. Where only part of the piece is in sight, it may be meant for what floats over the page, and
 * brings the whole into sight. While the page moves, and a moment longer, it does nothing.
 */
export const usePressInSight = () => useContext(PressInSightContext);

/** What one can pay an artist for, and what one gets. */
export function OfferPage({
  title,
  picture,
  heading,
  terms,
  offersTitle,
  offers,
  paddingBottom,
  saidAtFoot,
  onBack,
  children,
}: OfferPageProps) {
  const { colors } = useTheme().theme;
  const page = useRef<ScrollView>(null);
  const frame = useRef<View>(null);
  const start = useRef<View>(null);
  const scrolledAt = useRef(0);
  const covered = useRoomAtFoot() + BESIDE_BARS;
  useEffect(() => {
    if (saidAtFoot) page.current?.scrollToEnd({ animated: true });
  }, [saidAtFoot]);

  const pressInSight: PressInSight = (piece, act) => {
    // The clock may have been set back since.
    if (Math.abs(Date.now() - scrolledAt.current) < REPEAT_PRESS_MS) return;
    measureView(frame.current, (sight) =>
      measureView(start.current, ({ y: startY }) =>
        measureView(piece, ({ y, height }) => {
          const room = sight.height - covered;
          const isInSight = y >= sight.y && y + height <= sight.y + room;
          // What is higher than the room is never wholly in sight.
          if (isInSight || height > room) act();
          else page.current?.scrollTo({ y: y - startY - (room - height) / 2 });
        }),
      ),
    );
  };

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={title} onBack={onBack} />
      <View ref={frame} collapsable={false} style={styles.screen}>
        <ScrollView
          ref={page}
          scrollEventThrottle={16}
          onScroll={() => {
            scrolledAt.current = Date.now();
          }}
          contentContainerStyle={[styles.body, { paddingBottom }]}
        >
          <View ref={start} collapsable={false} style={styles.start} />
          <Picture source={picture} style={styles.picture} />
          <Text variant="h3" role="heading" align="center">
            {heading}
          </Text>
          {terms}
          {offers.length > 0 && (
            <View style={styles.offers}>
              {offersTitle && <Text variant="pSemiBold">{offersTitle}</Text>}
              {offers.map((offer) => (
                <View key={offer} style={styles.offer}>
                  <CheckIcon width={22} height={22} color={colors.primary} />
                  <Text style={styles.offerText}>{offer}</Text>
                </View>
              ))}
            </View>
          )}
          <View style={styles.footer}>
            <PressInSightContext value={pressInSight}>{children}</PressInSightContext>
          </View>
        </ScrollView>
      </View>
    </View>
  );
}

const PICTURE_SIZE = 80;
/** A finger that wants a bar may land so far from it. */
const BESIDE_BARS = spacing.s3;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flexGrow: 1, gap: spacing.s2, paddingHorizontal: spacing.s4, paddingTop: spacing.s6 },
  start: { position: 'absolute', top: 0 },
  picture: {
    width: PICTURE_SIZE,
    height: PICTURE_SIZE,
    alignSelf: 'center',
    marginBottom: spacing.s2,
    borderRadius: radius.full,
  },
  offers: { gap: spacing.s3, marginTop: spacing.s6 },
  offer: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  offerText: { flex: 1 },
  footer: { flexGrow: 1, justifyContent: 'flex-end', gap: spacing.s4, marginTop: spacing.s7 },
});
