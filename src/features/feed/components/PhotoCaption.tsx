import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { ACCESSIBILITY_ROLE } from '#/core/constants/accessibility';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { palette, spacing } from '#/design/tokens';

/** Two lines at the foot of a card. A press shows all of them, over the foot of the picture above. */
export function PhotoCaption({ text }: { text: string }) {
  // By the text, because lists hand a card on to another post.
  const [expandedText, setExpandedText] = useState<string | null>(null);
  const isExpanded = expandedText === text;

  // The long text is laid out by the card: Android scrolls nothing that hangs out of its parent.
  return (
    <>
      <View aria-hidden={isExpanded} style={[styles.caption, isExpanded && styles.covered]}>
        <Text numberOfLines={2}>{text}</Text>
        {!isExpanded && <ToggleCaption isExpanded={false} onPress={() => setExpandedText(text)} />}
      </View>
      {isExpanded && (
        <Animated.View
          entering={FadeInDown.duration(SLIDE_MS)}
          exiting={FadeOutDown.duration(SLIDE_MS)}
          style={styles.panel}
        >
          <ScrollView nestedScrollEnabled style={styles.scroll} contentContainerStyle={styles.caption}>
            <Text color={palette.white100}>{text}</Text>
            <ToggleCaption isExpanded onPress={() => setExpandedText(null)} />
          </ScrollView>
        </Animated.View>
      )}
    </>
  );
}

interface ToggleCaptionProps {
  isExpanded: boolean;
  onPress: () => void;
}

/** Lies over the text instead of around it: a screen reader then reads the text too. */
function ToggleCaption({ isExpanded, onPress }: ToggleCaptionProps) {
  const t = useTranslation('Feed');
  return (
    <Pressable
      accessibilityRole={ACCESSIBILITY_ROLE.BUTTON}
      accessibilityLabel={t(isExpanded ? 'accessibility.collapseCaption' : 'accessibility.expandCaption')}
      accessibilityHint={isExpanded ? undefined : t('accessibility.expandCaptionHint')}
      onPress={onPress}
      style={StyleSheet.absoluteFill}
    />
  );
}

const SLIDE_MS = 220;

const styles = StyleSheet.create({
  covered: { opacity: 0 },
  caption: { paddingHorizontal: spacing.s4, paddingVertical: spacing.s4 },
  panel: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: palette.black900 },
  scroll: { maxHeight: 120 + 2 * spacing.s4 },
});
