import { useLocalSearchParams } from 'expo-router';
import { isBrandUserType } from '#/core/session/roles';
import { useTranslation } from '#/core/texts/I18nProvider';
import { EmailScreen } from './EmailScreen';

/** For fans, and for brands when the route says so. */
export function SignUpScreen() {
  const t = useTranslation('Auth.signUp');
  return isBrandUserType(useLocalSearchParams().userType) ? (
    <EmailScreen kind="brand" title={t('brandTitle')} placeholder={t('brandEmailPlaceholder')} />
  ) : (
    <EmailScreen kind="fan" title={t('title')} placeholder={t('emailPlaceholder')} />
  );
}
