/*
 * Draws the titled text blocks of a competition's details. Both exported sections wrap their
 * content in the same Section, which supplies the heading and spacing, and both return null when
 * they have nothing to say, so a parent can place them without checking first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Text } from '#/design/components/Text';
import { CalendarIcon } from '#/design/icons/CalendarIcon';
import { useTheme } from '#/design/theme/ThemeProvider';
import { spacing } from '#/design/tokens';

interface CompetitionDetailsSectionProps {
  title: string;
  paragraphs: readonly string[];
}

/**
 * The empty check comes before the markup so that no heading stands alone above nothing.
 */
export function CompetitionDetailsSection({ title, paragraphs }: CompetitionDetailsSectionProps) {
  const { colors } = useTheme().theme;
  if (paragraphs.length === 0) return null;
  return (
    <Section title={title}>
      {paragraphs.map((paragraph, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same line may come twice, and none ever moves.
        <Text key={index} color={colors.textSecondary}>
          {paragraph}
        </Text>
      ))}
    </Section>
  );
}

interface CompetitionDeadlineSectionProps {
  title: string;
  deadline: string;
  isExpired: boolean;
}

/**
 * An expired competition shows the translated notice in place of the day, even when deadline is
 * empty. Only an empty deadline that has not expired hides the section.
 */
export function CompetitionDeadlineSection({ title, deadline, isExpired }: CompetitionDeadlineSectionProps) {
  const t = useTranslation('Feed.artistProfile.competitionDetails');
  const { colors } = useTheme().theme;
  if (!deadline && !isExpired) return null;
  return (
    <Section title={title}>
      {isExpired ? (
        <Text color={colors.textSecondary}>{t('expired')}</Text>
      ) : (
        <View style={styles.day}>
          <CalendarIcon width={16} height={16} color={colors.textPrimary} />
          <Text>{deadline}</Text>
        </View>
      )}
    </Section>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.section}>
      <Text variant="pSemiBold" role="heading">
        {title}
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: spacing.s2 },
  day: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
});
