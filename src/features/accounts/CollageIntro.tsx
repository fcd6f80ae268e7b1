import { ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SHIPPED_PICTURES } from '#/core/images/shippedPictures';
import { Button } from '#/design/components/Button';
import { Picture } from '#/design/components/Picture';
import { Text } from '#/design/components/Text';
import { useTheme } from '#/design/theme/ThemeProvider';
import { palette, radius, spacing } from '#/design/tokens';
import { useWindowSize } from '#/platform/windowSize';
import { WrongAccountInStep } from './signUp/WrongAccount';

interface CollageIntroProps {
  title: string;
  subtitle: string;
  action: string;
  onContinue: () => void;
}

/** Its height by its width. */
const COLLAGE_RATIO = 346 / 361;

/** A whole screen that tells what the next steps are for. */
export function CollageIntro({ title, subtitle, action, onContinue }: CollageIntroProps) {
  const { colors } = useTheme().theme;
  const { width, height } = useWindowSize();
  // On a low screen the texts come first: the picture and the gap have what they leave.
  const gap = Math.min(spacing.s10, height / 15);
  const collageSize = {
    minHeight: height * 0.2,
    maxHeight: Math.min(height * 0.4, (width - 2 * spacing.s5) * COLLAGE_RATIO),
  };

  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScrollView contentContainerStyle={[styles.content, { gap }]}>
        <Picture source={SHIPPED_PICTURES.artistCollage} style={[styles.collage, collageSize]} />
        <View style={styles.texts}>
          {/* "personliggøre" fits into a line, on a narrow phone too. */}
          <Text variant="h1" align="center" role="heading" maxFontSizeMultiplier={1.2}>
            {title}
          </Text>
          <Text align="center">{subtitle}</Text>
        </View>
      </ScrollView>
      <Button size="lg" title={action} onPress={onContinue} />
      <WrongAccountInStep />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: spacing.s4, paddingHorizontal: spacing.s5, paddingVertical: spacing.s5 },
  content: { flexGrow: 1, paddingTop: spacing.s1 },
  collage: {
    flexGrow: 1,
    flexBasis: 0,
    borderRadius: radius.r7,
    backgroundColor: palette.white400,
  },
  texts: { gap: spacing.s3 },
});
