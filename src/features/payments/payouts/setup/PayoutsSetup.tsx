/*
 * Collects the name, email, country and address of the person who is paid out, as a step of the
 * artist's onboarding. The fields live in local state until they pass the checks, and then go to
 * the next step as route parameters. Skipping bypasses both the checks and the remaining payout
 * steps: it runs the same finish that otherwise comes at their end, without using anything that
 * was typed.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSubmissionWithNotice } from '#/core/api/useSubmission';
import { EMAIL_REGEX } from '#/core/constants/patterns';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { ROUTES } from '#/core/navigation/routes';
import { dismissNotice, showFailure } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { Input } from '#/design/components/Input';
import { LocationPicker } from '#/design/components/LocationPicker';
import { spacing } from '#/design/tokens';
import { ONBOARDING_STEPS } from '#/features/accounts/onboarding/onboardingStore';
import { SetupStep } from '#/features/accounts/onboarding/SetupStep';
import { TextButton } from '#/features/accounts/onboarding/TextButton';
import { useNextStep } from '#/features/accounts/onboarding/useNextStep';
import { useFinishPayoutSetup } from './useFinishPayoutSetup';

/** Who is paid out. The next steps show it with the method that is chosen there. */
export function PayoutsSetup() {
  const t = useTranslation('PayoutsSetup');
  const router = useRouter();
  const goOn = useNextStep();
  const finish = useFinishPayoutSetup();
  const skipping = useSubmissionWithNotice();
  // The session's email is only the starting value. Later changes to the session don't overwrite
  // what the artist has typed.
  const [fields, setFields] = useState({
    fullName: '',
    email: useSession().user?.email ?? '',
    country: '',
    address: '',
  });
  // One name serves as the key in the state, the translated label and the placeholder, so a new
  // field needs a text under the same name. The next step reads these names from the route as
  // well.
  const field = (name: keyof typeof fields) => ({
    value: fields[name],
    // Built on the latest state instead of this render's copy, so that changes to two fields in
    // quick succession, as with autofill, don't undo each other.
    onChangeText: (text: string) => setFields((known) => ({ ...known, [name]: text })),
    accessibilityLabel: t(name),
    placeholder: t(name),
  });

  const next = () => {
    Keyboard.dismiss();
    // Takes away the notice of an earlier attempt, so it doesn't linger when this one succeeds.
    dismissNotice();
    const { fullName, email, country, address } = fields;
    // Trimmed before the checks, so a field with nothing but spaces counts as empty, and spaces
    // around an email don't reach the pattern. The inputs themselves keep what was typed.
    const details = {
      fullName: fullName.trim(),
      email: email.trim(),
      country: country.trim(),
      address: address.trim(),
    };
    // The first failed check decides the notice: with an empty address and a malformed email, only
    // the missing field is reported. Only when both checks pass does the flow go on.
    if (Object.values(details).includes('')) showFailure(t('fillAllFields'));
    else if (!EMAIL_REGEX.test(details.email)) showFailure(t('emailInvalid'));
    else goOn(ONBOARDING_STEPS.ARTIST_PAYOUT_ACCOUNT_SETUP, details);
  };

  // Both buttons are disabled while skipping runs, so the next step can't be opened during the
  // finish and the finish can't be started twice.
  return (
    <SetupStep
      title={t('title')}
      onBack={() => navigateBackOrReplace(router, ROUTES.ARTIST_MESSAGES_SETUP)}
      heading={t('heading')}
      description={t('description')}
    >
      <View style={styles.fields}>
        <Input {...field('fullName')} autoCapitalize="words" autoComplete="name" />
        <Input
          {...field('email')}
          keyboardType="email-address"
          autoComplete="email"
          autoCapitalize="none"
          autoCorrect={false}
        />
        <View style={styles.country}>
          <LocationPicker
            value={fields.country}
            onChange={(country) => setFields((known) => ({ ...known, country }))}
            placeholder={t('country')}
          />
        </View>
        <Input {...field('address')} autoCapitalize="words" autoComplete="street-address" />
      </View>
      <View style={styles.actions}>
        <Button size="lg" title={t('next')} disabled={skipping.isSubmitting} onPress={next} />
        <TextButton
          title={t('skip')}
          disabled={skipping.isSubmitting}
          onPress={() => void skipping.submit(finish)}
        />
      </View>
    </SetupStep>
  );
}

const styles = StyleSheet.create({
  // The suggested places hang out over what follows.
  fields: { gap: spacing.s4, zIndex: 1 },
  country: { zIndex: 1 },
  actions: { gap: spacing.s4 },
});
