import { AUTH_ROLES, getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { CollageIntro } from '../CollageIntro';
import { ONBOARDING_STEPS } from './onboardingStore';
import { useNextStep } from './useNextStep';

export function PersonalizeScreen() {
  const kind = getAccountKind(useSession().user?.role);
  const t = useTranslation('Personalize');
  const heading = useTranslation(kind === AUTH_ROLES.FAN ? 'Personalize' : `Personalize.${kind}`);
  const goOn = useNextStep();

  return (
    <CollageIntro
      title={heading('title')}
      subtitle={heading('subtitle')}
      action={t('actions.continue')}
      onContinue={() => goOn(ONBOARDING_STEPS.GENRES)}
    />
  );
}
