import { useLocalSearchParams, useRouter } from 'expo-router';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { showNotice } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import { getSavedOnboardingStep, ONBOARDING_STEPS } from '#/features/accounts/onboarding/onboardingStore';
import { SetupStep } from '#/features/accounts/onboarding/SetupStep';
import { useArtistSetupStep } from '#/features/accounts/onboarding/useArtistSetupStep';
import { MessageBundlesForm } from '../components/MessageBundlesForm';
import { useArtistMessageBundles, useUpdateArtistMessageBundles } from '../queries';

/** What fans pay to write to an artist: a step of the set-up, and with any `mode` a page of the settings. */
export function MessagesSetupScreen() {
  return getRouteParam(useLocalSearchParams().mode) ? <MessagesSettings /> : <MessagesStep />;
}

function MessagesStep() {
  const t = useTranslation('MessagesSetup');
  const router = useRouter();
  const { given, saveStep } = useArtistSetupStep();
  return (
    <SetupStep
      title={t('title')}
      onBack={() => navigateBackOrReplace(router, ROUTES.ARTIST_SUBSCRIPTION_SETUP)}
      heading={t('heading')}
      description={t('description')}
    >
      <MessageBundlesForm
        // Named anew by their places.
        saved={given?.bundles?.map((bundle) => ({ ...bundle, name: '', isActive: true }))}
        buttonTitle={t('next')}
        onSave={(bundles, messagesEnabled) =>
          saveStep(
            {
              messagesEnabled,
              bundles: messagesEnabled
                ? bundles.map(({ name, messageCount, price }) => ({ name, messageCount, price }))
                : [],
            },
            // Who has come back from the step after the payouts needn't go through those again.
            getSavedOnboardingStep() === ONBOARDING_STEPS.FOLLOW_ARTIST
              ? ONBOARDING_STEPS.FOLLOW_ARTIST
              : ONBOARDING_STEPS.ARTIST_PAYOUTS_SETUP,
          )
        }
      />
    </SetupStep>
  );
}

function MessagesSettings() {
  const t = useTranslation('MessagesSetup');
  const tCommon = useTranslation('Common');
  const router = useRouter();
  const profileId = useSession().user?.profileId ?? null;
  const bundles = useArtistMessageBundles(profileId);
  const { mutateAsync: update } = useUpdateArtistMessageBundles();
  return (
    <SetupStep
      title={t('settingsTitle')}
      onBack={() => navigateBackOrReplace(router, ROUTES.SETTINGS)}
      heading={t('heading')}
      description={t('description')}
    >
      {bundles.data && profileId ? (
        <MessageBundlesForm
          saved={bundles.data}
          buttonTitle={tCommon('save')}
          onSave={async (changed) => {
            await update({ profileId, bundles: changed });
            showNotice('Common.changesSaved');
          }}
        />
      ) : (
        <QueryState query={bundles} errorText={t('error')} />
      )}
    </SetupStep>
  );
}
