/*
 * Shows the places that sell tickets in a sheet at the bottom of a see-through window.
 * GetTicketsSheet owns the window and its visibility, and Sheet draws the contents from the
 * remaining props. Choosing a provider opens its address and then dismisses; pressing outside or
 * the system's close request dismisses without opening anything. Visibility is the parent's state,
 * so the sheet goes away only when onDismiss makes the parent pass visible as false.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '#/core/texts/I18nProvider';
import { PressOutside } from '#/design/components/PressOutside';
import { Text } from '#/design/components/Text';
import { Window } from '#/design/components/Window';
import { OpenLinkIcon } from '#/design/icons/OpenLinkIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { PRESSED_OPACITY, palette, radius, spacing, stroke } from '#/design/tokens';
import { openWebAddress } from '#/platform/openWebAddress';
import { useWindowSize } from '#/platform/windowSize';
import type { TicketProvider } from '../ticketProviders';

interface GetTicketsSheetProps {
  visible: boolean;
  /**
   * May be empty, in which case a line of text takes the place of the list. Duplicates are
   * allowed.
   */
  providers: readonly TicketProvider[];
  /**
   * Called after a choice as well as on a plain dismissal, so it doesn't tell the two apart.
   */
  onDismiss: () => void;
}

/** Where tickets are sold. */
export function GetTicketsSheet({ visible, ...sheet }: GetTicketsSheetProps) {
  // The window's label and the heading in Sheet use the same text, so both change together.
  const t = useTranslation('Events');
  return (
    <Window
      transparent
      animationType="fade"
      visible={visible}
      onRequestClose={sheet.onDismiss}
      accessibilityLabel={t('getTickets')}
    >
      <Sheet {...sheet} />
    </Window>
  );
}

/**
 * Its hooks run inside the window's children, apart from the component that controls visibility.
 */
function Sheet({ providers, onDismiss }: Omit<GetTicketsSheetProps, 'visible'>) {
  const t = useTranslation('Events');
  const { colors } = useTheme().theme;
  const { bottom } = useSafeAreaInsets();
  // Half of this is the most the sheet may take: in a window 800 high it stops at 400 and the list
  // scrolls.
  const { height } = useWindowSize();

  // The sheet closes without waiting for the address to open, and whatever openWebAddress returns
  // is ignored.
  const open = ({ url }: TicketProvider) => {
    openWebAddress(url);
    onDismiss();
  };

  // PressOutside comes before the sheet so that the sheet lies over it. The bottom padding is the
  // larger of the safe area and the usual spacing, not their sum, which keeps the last row clear
  // of a home indicator without a double gap. Rows after the first draw a top border, so no line
  // stands above the first or below the last.
  return (
    <View style={styles.backdrop}>
      <PressOutside onPress={onDismiss} />
      <View
        style={[
          styles.sheet,
          {
            maxHeight: height / 2,
            paddingBottom: Math.max(bottom, spacing.s6),
            backgroundColor: colors.backgroundSecondary,
          },
        ]}
      >
        <View style={[styles.handle, { backgroundColor: colors.inputBorder }]} />
        <Text variant="h5" align="center" accessibilityRole="header">
          {t('getTickets')}
        </Text>
        {providers.length === 0 ? (
          <Text align="center" color={colors.textSecondary}>
            {t('noTicketLinks')}
          </Text>
        ) : (
          <ScrollView style={[styles.card, { backgroundColor: colors.raised }]}>
            {providers.map((provider, index) => (
              <Pressable
                // biome-ignore lint/suspicious/noArrayIndexKey: an artist may give the same link twice.
                key={index}
                accessibilityRole="link"
                onPress={() => open(provider)}
                style={({ pressed }) => [
                  styles.row,
                  index > 0 && { borderTopWidth: stroke.s2, borderColor: colors.line },
                  pressed && { opacity: PRESSED_OPACITY },
                ]}
              >
                <Text variant="pSemiBold" numberOfLines={1} style={styles.name}>
                  {provider.name}
                </Text>
                <OpenLinkIcon width={20} height={20} color={colors.textPrimary} />
              </Pressable>
            ))}
          </ScrollView>
        )}
      </View>
    </View>
  );
}

/**
 * A ScrollView grows by default; flexGrow 0 keeps the card as high as its rows when there are few.
 * It can still shrink, so a long list scrolls within the sheet's maximum height. In a row, the
 * name takes the free width and pushes the icon to the right edge.
 */
const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: palette.blackAlpha50 },
  sheet: {
    gap: spacing.s4,
    padding: spacing.s4,
    borderTopLeftRadius: radius.r7,
    borderTopRightRadius: radius.r7,
  },
  handle: { alignSelf: 'center', width: 36, height: 4, borderRadius: radius.full },
  card: { flexGrow: 0, borderRadius: radius.r6 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 56,
    paddingHorizontal: spacing.s4,
  },
  name: { flex: 1 },
});
