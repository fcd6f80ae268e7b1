/*
 * Lays out a step of the application: a header with a back button and the step's name, a scrolling
 * middle with heading, description and fields, and a footer with the button that leads on. It
 * holds no form values; the screen that uses it keeps them and hands in finished elements as
 * `children` and `footer`. Middle and footer sit together in AboveKeyboard, and the footer lies
 * outside the scrolling part, so the button stays in view however long the fields are. The
 * add-artist flag is read here just to pass it on when going back has to open a route.
 */
import { useRouter } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { navigateWithAddArtistFlow, useIsAddArtistFlow } from '#/core/navigation/addArtistFlow';
import type { RoutePath } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { FormScrollView } from '#/design/components/FormScrollView';
import { IconButton } from '#/design/components/IconButton';
import { Text } from '#/design/components/Text';
import { ChevronLeft } from '#/design/icons/ChevronLeft';
import { useKeepNoticesAbove } from '#/design/noticePlace';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing, stroke } from '#/design/tokens';
import { useIsKeyboardVisible } from '#/design/useIsKeyboardVisible';
import { WrongAccountInStep } from '../signUp/WrongAccount';

interface ApplicationStepProps {
  /**
   * The line in the header, cut off after one line. `title` is the heading that scrolls with the
   * fields.
   */
  name: string;
  title: string;
  description: string;
  /** The step before this one, for when nothing lies under the screen. */
  previousRoute: RoutePath;
  /** The button that leads on. */
  footer: ReactNode;
  children: ReactNode;
}

/** A step of an artist's application: what is asked for and why, the fields, and the way on above the keyboard. */
export function ApplicationStep({
  name,
  title,
  description,
  previousRoute,
  footer,
  children,
}: ApplicationStepProps) {
  const router = useRouter();
  const isAddingArtist = useIsAddArtistFlow();
  const back = useTranslation('Auth')('back');
  const { colors } = useTheme().theme;
  const isKeyboardVisible = useIsKeyboardVisible();
  // FOOTER_HEIGHT stands further down as a `const`, which works because this runs at render, after
  // the whole module has been evaluated. A footer that grows needs a higher value there.
  useKeepNoticesAbove(FOOTER_HEIGHT);

  // A step that was opened directly has no screen beneath it, and `router.back()` would lead
  // nowhere. `previousRoute` then replaces this step instead of being pushed, so that this step
  // doesn't end up underneath the one before it.
  const goBack = () => {
    if (router.canGoBack()) router.back();
    else navigateWithAddArtistFlow(router, 'replace', previousRoute, isAddingArtist);
  };

  // While the keyboard is up, WrongAccountInStep leaves the footer, which gives its height to the
  // fields.
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: colors.background }]}>
      <AboveKeyboard style={styles.screen}>
        <View style={styles.header}>
          <IconButton
            Icon={ChevronLeft}
            label={back}
            circle={BACK_SIZE}
            style={[styles.back, { backgroundColor: colors.control, borderColor: colors.faint }]}
            onPress={goBack}
          />
          <Text variant="pSemiBold" align="center" numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
        <FormScrollView contentContainerStyle={styles.content}>
          <View style={styles.texts}>
            <Text variant="h2" role="heading">
              {title}
            </Text>
            <Text color={colors.textTertiary}>{description}</Text>
          </View>
          {children}
        </FormScrollView>
        <View style={styles.footer}>
          {footer}
          {!isKeyboardVisible && <WrongAccountInStep />}
        </View>
      </AboveKeyboard>
    </SafeAreaView>
  );
}

/**
 * The button's circle and the right margin of the name share this value. As two numbers they could
 * drift apart, and the name would no longer be centred on the screen.
 */
const BACK_SIZE = 40;
/** With a large button in it, and the way out. */
const FOOTER_HEIGHT = 120;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s5,
    paddingVertical: spacing.s3,
  },
  back: { borderWidth: stroke.s2 },
  // As much room on the right as the button takes on the left.
  name: { flex: 1, marginRight: BACK_SIZE },
  content: { gap: spacing.s6, paddingHorizontal: spacing.s5, paddingVertical: spacing.s4 },
  texts: { gap: spacing.s2 },
  footer: { gap: spacing.s3, paddingHorizontal: spacing.s5, paddingVertical: spacing.s4 },
});
