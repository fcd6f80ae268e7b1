import { type ReactNode, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ImageSource } from '#/core/images/imageSource';
import { Picture } from '#/design/components/Picture';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { CheckIcon } from '#/design/icons/CheckIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { radius, spacing } from '#/design/tokens';
import { PressInSightContext, usePageInSight } from './pressInSight';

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
  const { page, frame, start, onScroll, pressInSight } = usePageInSight();
  useEffect(() => {
    if (saidAtFoot) page.current?.scrollToEnd({ animated: true });
  }, [saidAtFoot, page]);

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={title} onBack={onBack} />
      <View ref={frame} collapsable={false} style={styles.screen}>
        <ScrollView
          ref={page}
          scrollEventThrottle={16}
          onScroll={onScroll}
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
