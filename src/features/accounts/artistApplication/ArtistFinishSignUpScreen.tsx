/*
 * Shows the form for an artist profile and sends it. Username, place, errors and the state of
 * sending live in useSignUpForm, while the stage name is this screen's own state and reaches the
 * form through `missingRest` and `send`. The add-artist flag runs through everything: it chooses
 * the title, whether there is a way back, what the mutation is told, and whether this screen
 * navigates once the profile is made.
 */
import { useRouter } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigateWithAddArtistFlow, useIsAddArtistFlow } from '#/core/navigation/addArtistFlow';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { useStillInFront } from '#/core/navigation/inFront';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { Button } from '#/design/components/Button';
import { LocationPicker } from '#/design/components/LocationPicker';
import { Text } from '#/design/components/Text';
import { spacing } from '#/design/tokens';
import { MissingFields } from '../signUp/MissingFields';
import { useFinishArtistSignUp } from '../signUp/mutations';
import { NameField } from '../signUp/NameField';
import { SignUpCard } from '../signUp/SignUpCard';
import { useSignUpForm } from '../signUp/useSignUpForm';

/** Makes an artist profile: a new artist's first one, or one more for somebody who is signed in. */
export function ArtistFinishSignUpScreen() {
  const router = useRouter();
  const t = useTranslation('Auth.artist.finishSignUp');
  const isAddingArtist = useIsAddArtistFlow();
  // A function rather than a value, because the answer is needed after the request: somebody may
  // have left the screen while it ran, and must not be pulled away from where they are.
  const isStillInFront = useStillInFront();
  const { mutateAsync: finishSignUp } = useFinishArtistSignUp({ isFurther: isAddingArtist });
  const [stageName, setStageName] = useState('');
  // Spaces alone count as no name. The same trim is applied on sending, so " Nova " goes out as
  // "Nova".
  const hasStageName = stageName.trim() !== '';

  // `null` tells the form that nothing besides its own fields is missing; a text names what is.
  const form = useSignUpForm({
    missingRest: hasStageName ? null : t('stageNameRequired'),
    send: async (fields) => {
      // If this rejects, the error passes on to the form and the navigation below isn't reached.
      // On success the next screen replaces this one, so that going back doesn't return to a form
      // already sent.
      await finishSignUp({ ...fields, stageName: stageName.trim() });
      // After a first profile, the root navigator leads on.
      if (isAddingArtist && isStillInFront())
        navigateWithAddArtistFlow(router, 'replace', ROUTES.ARTIST_SIGN_UP_SUCCESS, true);
    },
  });

  // Without the add-artist flag there is no `onBack`. With it, the feed is the fallback for when
  // there is no screen to go back to.
  return (
    <SignUpCard
      title={t(isAddingArtist ? 'registerTitle' : 'title')}
      subtitle={t('subtitle')}
      errorMessage={form.errorMessage}
      onBack={isAddingArtist ? () => navigateBackOrReplace(router, ROUTES.FEED) : undefined}
    >
      <View style={styles.fields}>
        <NameField
          isUsername
          placeholder={t('usernamePlaceholder')}
          value={form.username}
          onChangeText={form.updateUsername}
          isMissing={form.isUsernameMissing}
        />
        <NameField
          placeholder={t('stageNamePlaceholder')}
          value={stageName}
          onChangeText={(text) => {
            // The form doesn't know of this field, so its errors have to be cleared here on each
            // change.
            setStageName(text);
            form.clearErrors();
          }}
          isMissing={form.showErrors && !hasStageName}
        />
        <LocationPicker {...form.placeField} />
        <MissingFields missing={form.missing} />
        <Button
          size="lg"
          title={t(form.isSubmitting ? 'actions.saving' : 'actions.signUp')}
          loading={form.isSubmitting}
          onPress={form.submit}
        />
      </View>
      <Text variant="p2SemiBold" align="center">
        {t('terms')}
      </Text>
    </SignUpCard>
  );
}

const styles = StyleSheet.create({
  // The suggestions of the place field hang out over what follows.
  fields: { gap: spacing.s4, zIndex: 1 },
});
