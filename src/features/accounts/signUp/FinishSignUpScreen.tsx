import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { LocationPicker } from '#/design/components/LocationPicker';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import { MissingFields } from './MissingFields';
import { useFinishFanSignUp } from './mutations';
import { NameField } from './NameField';
import { SignUpCard } from './SignUpCard';
import { useSignUpForm } from './useSignUpForm';

/** A new fan's username and place. */
export function FinishSignUpScreen() {
  const t = useTranslation('Auth.finishSignUp');
  const { mutateAsync: finishSignUp } = useFinishFanSignUp();
  const form = useSignUpForm({ send: finishSignUp });

  return (
    <SignUpCard title={t('title')} subtitle={t('subtitle')} errorMessage={form.errorMessage}>
      <View style={styles.fields}>
        <NameField
          isUsername
          placeholder={t('usernamePlaceholder')}
          value={form.username}
          onChangeText={form.updateUsername}
          isMissing={form.isUsernameMissing}
        />
        <LocationPicker {...form.placeField} />
        <MissingFields missing={form.missing} />
        <Button
          size="lg"
          title={form.isSubmitting ? t('actions.saving') : t('actions.signUp')}
          loading={form.isSubmitting}
          onPress={form.submit}
        />
      </View>
      <Text variant="captionSemiBold" align="center">
        {`${t('terms.prefix')} ${t('terms.legalLine')}`}
      </Text>
    </SignUpCard>
  );
}

const styles = StyleSheet.create({
  // The suggestions of the place field hang out over what follows.
  fields: { gap: spacing.s4, zIndex: 1 },
});
