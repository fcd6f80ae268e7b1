import { useIsFocused, useLocalSearchParams, useRouter } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { navigateBackOrReplace } from '#/core/navigation/back';
import { getRouteParam } from '#/core/navigation/parameters';
import { ROUTES } from '#/core/navigation/routes';
import { AUTH_ROLES, getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useProfile } from '#/features/profiles/queries';
import { useFanSetUp } from '../onboarding/mutations';
import { ONBOARDING_STEPS } from '../onboarding/onboardingStore';
import {
  getSavedArtistGenreIds,
  getSavedNotificationPreference,
  saveArtistGenreIds,
} from '../onboarding/setupDrafts';
import { useNextStep } from '../onboarding/useNextStep';
import { commitPendingEditGenres, getDraftEditGenres } from './editGenres';
import { getInitialSelection } from './initialSelection';
import { useGenres } from './queries';

/** Choosing genres: a step of the onboarding, or for the profile editor with `mode=edit`. */
export function useGenreSelection() {
  const router = useRouter();
  const goOn = useNextStep();
  const isEditMode = getRouteParam(useLocalSearchParams().mode) === 'edit';
  const { user, isAuthenticated } = useSession();
  const isFan = getAccountKind(user?.role) === AUTH_ROLES.FAN;
  const { data: genres = [], isPending: isLoading, error } = useGenres();
  const setUp = useFanSetUp();

  const [draft] = useState(getDraftEditGenres);
  const profile = useProfile(isEditMode ? undefined : null);
  // In the order of choosing.
  const [selected, setSelected] = useState<readonly string[] | null>(null);
  if (isEditMode && !selected) {
    const profileGenres = profile.isPlaceholderData ? undefined : profile.data?.genres;
    const initial = getInitialSelection({ genres, draft, profileGenres });
    if (initial) setSelected(initial);
  }

  useEffect(() => {
    if (isEditMode) return;
    const take = (ids: string[]) => setSelected((since) => since ?? ids);
    getSavedArtistGenreIds().then(take, (failure: unknown) => {
      console.warn('The genres chosen before could not be read', messageOf(failure));
      take([]);
    });
  }, [isEditMode]);

  const toggleGenre = (id: string) =>
    setSelected((ids) => (ids?.includes(id) ? ids.filter((other) => other !== id) : [...(ids ?? []), id]));

  // One press leads on. Whoever comes back finds the button alive again.
  const isLeaving = useRef(false);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) isLeaving.current = false;
  }, [isFocused]);

  const save = async (ids: string[]) => {
    if (isEditMode) {
      const names = genres.filter(({ id }) => ids.includes(id)).map(({ name }) => name);
      commitPendingEditGenres(ids, names);
      navigateBackOrReplace(router, ROUTES.EDIT_PROFILE);
      return;
    }
    // Whoever goes back and comes again, also while this is sent, finds them chosen.
    await saveArtistGenreIds(ids);
    if (isFan) {
      const isEnableNotifications = await getSavedNotificationPreference();
      await setUp.mutateAsync({ isEnableNotifications, genreids: ids });
      goOn(ONBOARDING_STEPS.FOLLOW_ARTIST);
    } else {
      goOn(ONBOARDING_STEPS.ARTIST_PROFILE_SETUP);
    }
  };

  const handleContinue = async () => {
    if (!selected || setUp.isPending || isLeaving.current) return;
    isLeaving.current = true;
    try {
      await save([...selected]);
    } catch (failure) {
      isLeaving.current = false;
      console.error('Error saving fan genres', messageOf(failure));
    }
  };

  return {
    genres,
    selectedGenres: selected ?? [],
    isEditMode,
    isLoading,
    error,
    // With the session, this screen ends by itself.
    setupError: isAuthenticated ? setUp.error : null,
    isSaving: setUp.isPending,
    canContinue: genres.length > 0 && selected !== null,
    toggleGenre,
    handleContinue,
  };
}
