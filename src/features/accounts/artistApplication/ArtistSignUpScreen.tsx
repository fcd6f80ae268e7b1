/*
 * Asks an artist for an email address, by giving the shared EmailScreen the artist's kind and
 * texts.
 */
import { useTranslation } from '#/core/texts/I18nProvider';
import { EmailScreen } from '../signIn/EmailScreen';

export function ArtistSignUpScreen() {
  const t = useTranslation('Auth.artist.signUp');
  return <EmailScreen kind="artist" title={t('title')} placeholder={t('emailPlaceholder')} />;
}
