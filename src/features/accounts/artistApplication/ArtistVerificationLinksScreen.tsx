/*
 * Shows two fields for links and the button that submits them, as the step after the phone number.
 * The links, whether they can be submitted, and the submitting itself belong to
 * useVerificationLinks; the screen binds them to its elements.
 */
import { StyleSheet, View } from 'react-native';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Input } from '#/design/components/Input';
import { spacing } from '#/design/tokens';
import { ApplicationStep } from './ApplicationStep';
import { useVerificationLinks } from './useVerificationLinks';

export function ArtistVerificationLinksScreen() {
  const t = useTranslation('Auth.artist.verificationLinks');
  const form = useVerificationLinks();

  // `as const` keeps `index` typed as 0 or 1 instead of any number. The spoken label counts from
  // 1, so a screen reader can tell apart two fields with the same placeholder. Capitals and
  // corrections are off because they would alter a typed address.
  return (
    <ApplicationStep
      name={t('title')}
      title={t('subtitle')}
      description={t('instructions')}
      previousRoute={ROUTES.ARTIST_ADD_PHONE}
      footer={
        <Button
          size="lg"
          title={t('submit')}
          loading={form.isSubmitting}
          disabled={!form.canSubmit}
          onPress={form.submit}
        />
      }
    >
      <View style={styles.links}>
        {([0, 1] as const).map((index) => (
          <Input
            key={index}
            accessibilityLabel={`${t('linkPlaceholder')} ${index + 1}`}
            placeholder={t('linkPlaceholder')}
            value={form.links[index]}
            onChangeText={(text) => form.setLink(index, text)}
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
          />
        ))}
      </View>
    </ApplicationStep>
  );
}

const styles = StyleSheet.create({
  links: { gap: spacing.s3 },
});
