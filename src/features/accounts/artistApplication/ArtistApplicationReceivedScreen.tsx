/*
 * Ends the application with a picture that fades into the page, a few texts and the ways to go on.
 * The picture lies in an absolutely placed hero inside the scrolling content, so it scrolls along
 * but takes up no room. The texts are pushed below it by a top padding worked out from the same
 * `heroHeight`; the two must change together. What stands at the bottom depends on the add-artist
 * flag: a button to the feed, or WaysOut.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRouter } from 'expo-router';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getEnv } from '#/core/api/configuration';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { getUrlHostname } from '#/core/links/urls';
import { useIsAddArtistFlow } from '#/core/navigation/addArtistFlow';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';
import { openWebAddress } from '#/platform/openWebAddress';
import { useWindowSize } from '#/platform/windowSize';
import { TextButton } from '../onboarding/TextButton';
import { leaveAccount } from '../signOut';

/** Somebody looks at the application now. Who waits for a first profile can only leave. */
export function ArtistApplicationReceivedScreen() {
  // Needed when an artist is being added: `dismissTo` closes the screens on top of the feed, so
  // that going back from there doesn't lead into the finished application.
  const router = useRouter();
  const t = useTranslation('Auth.artist.applicationReceived');
  const isAddingArtist = useIsAddArtistFlow();
  // `page` is both the last colour of the gradient and the background of the ScrollView. With two
  // different colours, an edge would show where the hero ends.
  const { page, backgroundClear } = useTheme().theme.colors;
  const { height } = useWindowSize();
  const { bottom } = useSafeAreaInsets();

  // 57% of the window's height, but no more than 510: a window of 800 gives 456, while one of 1000
  // would give 570 and gets 510. In a hero of 456, the gradient begins to turn into `page` at
  // about 182 and has reached it at about 388.
  const heroHeight = Math.min(height * 0.57, 510);

  // The padding is `spacing.s10` less than the hero's height, so the texts begin over its lower
  // end, where the fade is complete.
  return (
    <ScrollView
      style={{ backgroundColor: page }}
      contentContainerStyle={[
        styles.content,
        { paddingTop: heroHeight - spacing.s10, paddingBottom: bottom + spacing.s5 },
      ]}
    >
      <View style={[styles.hero, { height: heroHeight }]}>
        <View style={styles.upperPart}>
          <Picture source={SHIPPED_PICTURES.applicationReceived} style={styles.picture} />
        </View>
        <LinearGradient
          colors={[backgroundClear, backgroundClear, page]}
          locations={FADE}
          style={styles.fade}
        />
      </View>
      <View style={styles.texts}>
        <Text variant="h1" align="center" role="heading" style={styles.title}>
          {t('title')}
        </Text>
        <Text align="center">{t('reviewMessage')}</Text>
        <Text align="center">{t('exploreMessage')}</Text>
      </View>
      <View style={styles.ways}>
        {isAddingArtist ? (
          <Button size="lg" title={t('backToTolvenrik')} onPress={() => router.dismissTo(ROUTES.FEED)} />
        ) : (
          <WaysOut />
        )}
      </View>
    </ScrollView>
  );
}

/**
 * The ways on for who isn't adding an artist. Without a web address in the environment the first
 * button falls away, and leaving the account is what remains.
 */
function WaysOut() {
  const t = useTranslation('Auth.artist.applicationReceived');
  const webSite = getEnv('TOLVENRIK_URL');
  return (
    <>
      {webSite && (
        <Button
          size="lg"
          title={t('visitWebsite', { site: getUrlHostname(webSite) })}
          onPress={() => openWebAddress(webSite)}
        />
      )}
      <TextButton title={t('backToStart')} onPress={leaveAccount} />
    </>
  );
}

/** The picture has melted into the background where the texts begin. */
const FADE = [0, 0.4, 0.85] as const;

/**
 * At a width of 393 the picture is 745 high, more than the hero's 510 at most, so `upperPart` has
 * to cut off the rest. `flexGrow` with `space-between` moves the buttons to the bottom of a tall
 * window and still lets a short one scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between', gap: spacing.s6, paddingHorizontal: spacing.s5 },
  hero: { position: 'absolute', top: 0, left: 0, right: 0 },
  upperPart: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 393 / 745 },
  // Beyond the picture's edges: where these fall between two pixels, a line of it would show.
  fade: { position: 'absolute', inset: -1 },
  texts: { gap: spacing.s3 },
  // In a lower line, Android cuts off the feet of its letters.
  title: { fontSize: 32, lineHeight: 44 },
  ways: { gap: spacing.s4 },
});
