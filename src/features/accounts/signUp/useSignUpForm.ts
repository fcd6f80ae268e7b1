import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { useSubmission } from '#/core/api/useSubmission';
import { getRouteParam } from '#/core/navigation/parameters';
import { rememberPerson } from '#/core/session/personLeaves';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { usePlaceField } from '#/design/placeField';
import { normalizeEmail } from '../service';

export interface SignUpFields {
  email: string;
  username: string;
  location: string;
  latitude: number;
  longitude: number;
}

interface Options {
  /** What is missing in the fields that only this form has. */
  missingRest?: string | null;
  send: (fields: SignUpFields) => Promise<unknown>;
}

/** What fans and artists alike tell of themselves to finish their sign-up: a username and a place. */
export function useSignUpForm({ missingRest = null, send }: Options) {
  const t = useTranslation('EditProfile');
  const { user } = useSession();
  const { email: emailParam } = useLocalSearchParams();
  const [username, setUsername] = useState('');
  const place = usePlaceField();
  const [showErrors, setShowErrors] = useState(false);
  const { submit, isSubmitting, errorMessage, dismissError } = useSubmission();

  // A link may carry somebody else's address, so the session's comes first.
  const email = normalizeEmail(user?.email || getRouteParam(emailParam) || '');
  const hasUsername = username !== '';
  const missing = [
    hasUsername ? null : t('usernameRequired'),
    missingRest,
    place.isChosen ? null : t(place.text ? 'locationNotChosen' : 'locationRequired'),
  ].filter((fault) => fault !== null);

  /** To be called when a field changes. */
  const clearErrors = () => {
    setShowErrors(false);
    dismissError();
  };

  const signUp = async () => {
    const isStillHere = rememberPerson();
    const { lat: latitude, lng: longitude } = await place.resolveCoords();
    if (isStillHere()) await send({ email, username, location: place.text, latitude, longitude });
  };

  return {
    username,
    updateUsername: (text: string) => {
      setUsername(text.replace(/\s/g, '').toLowerCase());
      clearErrors();
    },
    placeField: {
      ...place.field,
      onChange: (text: string) => {
        place.field.onChange(text);
        clearErrors();
      },
      showError: showErrors && !place.isChosen,
    },
    isUsernameMissing: showErrors && !hasUsername,
    missing: showErrors ? missing : [],
    showErrors,
    clearErrors,
    errorMessage,
    isSubmitting,
    submit: () => {
      if (!email || missing.length > 0) setShowErrors(true);
      else void submit(signUp);
    },
  };
}
