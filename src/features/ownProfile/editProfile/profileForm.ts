import type { ApiUpdateProfileInput } from '#/core/api/operations.generated';
import { URL_REGEX } from '#/core/constants/patterns';
import type { TranslationKey } from '#/core/texts/keys';
import { stripAt } from '#/features/profiles/handles';
import type { UserProfile } from '#/features/profiles/records';

export const BIO_MAX_LENGTH = 150;

/** In the order of the form. */
export interface ProfileFields {
  username: string;
  displayName: string;
  location: string;
  bio: string;
  link: string;
}

/** A place is more than its text. */
export type TypedField = Exclude<keyof ProfileFields, 'location'>;

/** A field that is missing here doesn't compile: it would be shown as saved, and never sent. */
const SENT_AS = {
  username: 'username',
  displayName: 'fullName',
  bio: 'bio',
  link: 'link',
} as const satisfies Record<TypedField, keyof ApiUpdateProfileInput>;

export const toSentTexts = (typed: Partial<Record<TypedField, string>>): ProfileTexts =>
  Object.fromEntries(Object.entries(typed).map(([name, text]) => [SENT_AS[name as TypedField], text.trim()]));

type ProfileTexts = Partial<Record<(typeof SENT_AS)[TypedField], string>>;

/** What the form shows while nobody has typed. */
export function savedFields({ username, fullName, locationName, bio, link }: UserProfile): ProfileFields {
  return {
    username: stripAt(username),
    displayName: fullName.trim(),
    location: locationName.trim(),
    bio: bio.trim(),
    link: link.trim(),
  };
}

export type FieldErrors = Partial<Record<keyof ProfileFields, TranslationKey<'EditProfile'>>>;

interface CheckedForm {
  fields: ProfileFields;
  /** A profile from before places were asked for can be changed without one. */
  isLocationChanged: boolean;
  /** Artists and brands tell more of themselves. */
  hasPublicPage: boolean;
}

export function validateEditProfileForm({
  fields,
  isLocationChanged,
  hasPublicPage,
}: CheckedForm): FieldErrors {
  const isMissing = (name: keyof ProfileFields) => !fields[name].trim();
  const link = fields.link.trim();
  return {
    ...(isMissing('username') && { username: 'usernameRequired' }),
    ...(isMissing('displayName') && { displayName: 'displayNameRequired' }),
    ...(isLocationChanged && isMissing('location') && { location: 'locationRequired' }),
    ...(hasPublicPage && isMissing('bio') && { bio: 'bioRequired' }),
    ...(hasPublicPage && fields.bio.length > BIO_MAX_LENGTH && { bio: 'bioMax' }),
    ...(hasPublicPage && link && !URL_REGEX.test(link) && { link: 'linkInvalid' }),
  };
}

/** The error to tell first: that of the uppermost field. */
export function getFirstFieldError(errors: FieldErrors) {
  return Object.values(errors)[0];
}
