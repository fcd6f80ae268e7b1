import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AboveKeyboard } from '#/design/components/AboveKeyboard';
import { FormScrollView } from '#/design/components/FormScrollView';
import { ScreenHeader } from '#/design/components/ScreenHeader';
import { Text } from '#/design/components/Text';
import { useRoomAtFoot } from '#/design/roomAtFoot';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';

interface SetupStepProps {
  title: string;
  onBack: () => void;
  heading: string;
  description: string;
  children: ReactNode;
}

/** The frame of a form that artists and brands fill in when they begin. The settings open some of them again. */
export function SetupStep({ title, onBack, heading, description, children }: SetupStepProps) {
  const { colors } = useTheme().theme;
  const paddingBottom = useRoomAtFoot() + spacing.s6;

  return (
    <AboveKeyboard style={[styles.screen, { backgroundColor: colors.background }]}>
      <ScreenHeader title={title} onBack={onBack} />
      <FormScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        <View style={styles.intro}>
          <Text variant="h4" role="heading">
            {heading}
          </Text>
          <Text color={colors.textSecondary}>{description}</Text>
        </View>
        {children}
      </FormScrollView>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Wider screens keep the content at a width that is easy to read.
  content: {
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    gap: spacing.s6,
    paddingHorizontal: spacing.s4,
    paddingTop: spacing.s4,
  },
  intro: { gap: spacing.s2 },
});
