import { useFocusEffect, useLocalSearchParams, useRouter } from 'expo-router';
import { useState } from 'react';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { showNotice } from '#/core/notices/noticeStore';
import { useSession } from '#/core/session/sessionStore';
import { useTranslation } from '#/core/texts/I18nProvider';
import { QueryState } from '#/design/components/QueryState';
import { ONBOARDING_STEPS } from '#/features/accounts/onboarding/onboardingStore';
import { SetupStep } from '#/features/accounts/onboarding/SetupStep';
import { useArtistSetupStep } from '#/features/accounts/onboarding/useArtistSetupStep';
import { SubscriptionPriceForm } from '../components/SubscriptionPriceForm';
import { useArtistSubscriptionPrice, useUpdateArtistSubscriptionPrice } from '../queries';

/** What fans pay an artist each month: a step of the set-up, and with any `mode` a page of the settings. */
export function SubscriptionSetupScreen() {
  return getRouteParam(useLocalSearchParams().mode) ? <PriceSettings /> : <PriceStep />;
}

function PriceStep() {
  const t = useTranslation('SubscriptionSetup');
  const router = useRouter();
  const { given, saveStep } = useArtistSetupStep();
  return (
    <SetupStep
      title={t('title')}
      onBack={() => navigateBackOrReplace(router, ROUTES.ONBOARDING_ARTIST_PROFILE_SETUP)}
      heading={t('heading')}
      description={t('description')}
    >
      <SubscriptionPriceForm
        savedAmount={given?.subscriptionAmount ?? null}
        buttonTitle={t('next')}
        onSave={(subscriptionAmount) =>
          saveStep({ subscriptionAmount }, ONBOARDING_STEPS.ARTIST_MESSAGES_SETUP)
        }
      />
    </SetupStep>
  );
}

function PriceSettings() {
  const t = useTranslation('SubscriptionSetup');
  const tFeed = useTranslation('Feed');
  const tCommon = useTranslation('Common');
  const router = useRouter();
  const profileId = useSession().user?.profileId ?? null;
  const price = useArtistSubscriptionPrice(profileId);
  const { mutateAsync: update } = useUpdateArtistSubscriptionPrice();

  // Who comes back finds the price as it is, and not what was typed.
  const [visit, setVisit] = useState(0);
  const { refetch } = price;
  useFocusEffect(() => {
    setVisit((count) => count + 1);
    if (profileId) void refetch();
  });

  return (
    <SetupStep
      title={t('settingsTitle')}
      onBack={() => navigateBackOrReplace(router, ROUTES.SETTINGS)}
      heading={t('heading')}
      description={t('settingsDescription')}
    >
      {price.data === undefined && (
        <QueryState query={price} errorText={tFeed('artistProfile.tabs.loadError')} />
      )}
      {/* A new price can be set without the former one. */}
      {profileId && (price.data !== undefined || price.errorUpdateCount > 0) && (
        <SubscriptionPriceForm
          key={visit}
          savedAmount={price.data?.amount ?? null}
          buttonTitle={tCommon('save')}
          onSave={async (amount) => {
            await update({ profileId, amount });
            showNotice('Common.changesSaved');
          }}
        />
      )}
    </SetupStep>
  );
}
