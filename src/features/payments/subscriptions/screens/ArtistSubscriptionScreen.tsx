import { useLocalSearchParams, useNavigation, useRouter } from 'expo-router';
import { getImageSource } from '#/core/images/imageSource';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/I18nProvider';
import { useProfile } from '#/features/profiles/queries';
import { getSelectedArtist } from '#/features/profiles/selectedArtist';
import { PayeePending } from '../../components/PayeePending';
import { Subscription } from '../components/Subscription';
import { useMySubscriptions } from '../queries';
import { findSubscription } from '../subscribedArtists';

/** The value of the parameter `from` of whoever wanted to write to the artist. */
const FROM_DM_ACCESS = 'dm-access';

/** Where one subscribes to an artist, or cancels it. */
export function ArtistSubscriptionScreen() {
  const t = useTranslation('Feed.subscription');
  const router = useRouter();
  const navigation = useNavigation();
  const params = useLocalSearchParams();
  const id = getRouteParam(params.id) || null;
  const selected = getSelectedArtist(id);
  const profile = useProfile(id);
  const isForMessages = getRouteParam(params.from) === FROM_DM_ACCESS;

  const subscription = findSubscription(useMySubscriptions().data, id);
  const sureName =
    profile.data?.fullName ||
    profile.data?.username ||
    subscription?.artistName ||
    subscription?.artistUsername ||
    '';

  // What a link says of the artist bridges the wait; whom one pays is decided by the id. It alone ends what is paid.
  const isKnown = profile.data || sureName || subscription?.hasAccess;
  const known = id && isKnown ? { id, name: sureName } : null;
  const name = sureName || getRouteParam(params.name) || selected?.name || '';
  const avatar = getRouteParam(params.avatar);
  const picture = getImageSource(profile.data?.profilePicture) ?? selected?.avatar ?? getImageSource(avatar);

  const load = async () => {
    if (!id) throw new Error(t('errors.missingProfile'));
    await profile.refetch({ throwOnError: true });
  };

  const goBack = () => {
    // Mostly the artist's page is where one came from.
    if (isForMessages && id) router.dismissTo({ pathname: ROUTES.ARTIST_PROFILE, params: { id, name } });
    else navigateBackOrReplace(router, ROUTES.FEED);
  };

  const goOn = () => {
    if (isForMessages && id) {
      router.dismissTo({ pathname: ROUTES.DM_ACCESS, params: { id, name, avatar, bundles: '1' } });
    } else goBack();
  };

  if (id && !name && !known) return <PayeePending title={t('title')} profile={profile} onBack={goBack} />;
  return (
    <Subscription
      artist={{ known, isLoading: !known && profile.isLoading, load }}
      name={name}
      picture={picture}
      isForMessages={isForMessages}
      isOnScreen={() => navigation.isFocused()}
      onBack={goBack}
      onSubscribed={goOn}
    />
  );
}
