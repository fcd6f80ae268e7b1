import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { SettingsSubPageLayout } from '#/design/components/SettingsSubPageLayout';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import type { LegalSection } from '../texts/legalDocument';
import { policyNewData } from '../texts/privacyPolicy';
import { termsData } from '../texts/terms';

export function PrivacyPolicyPage() {
  const t = useTranslation('Settings');
  return <LegalPage title={t('items.privacyPolicy')} sections={policyNewData} />;
}

export function TermsPage() {
  const t = useTranslation('Settings');
  return <LegalPage title={t('items.terms')} sections={termsData} />;
}

function LegalPage({ title, sections }: { title: string; sections: readonly LegalSection[] }) {
  return (
    <SettingsSubPageLayout transparentContent title={title}>
      <View style={styles.document}>
        {sections.map((section) => (
          <View key={section.title} style={styles.section}>
            <Text variant="h5" role="heading">
              {section.title}
            </Text>
            {section.content.map((paragraph) => (
              <Text key={paragraph} variant="p2" selectable>
                {paragraph}
              </Text>
            ))}
          </View>
        ))}
      </View>
    </SettingsSubPageLayout>
  );
}

const styles = StyleSheet.create({
  document: { gap: spacing.s5, padding: spacing.s4 },
  section: { gap: spacing.s2 },
});
