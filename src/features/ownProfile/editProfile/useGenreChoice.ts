import { useFocusEffect, useRouter } from 'expo-router';
import { useState } from 'react';
import { ROUTES } from '#/core/navigation/routes';
import {
  consumeCommittedEditGenres,
  type EditGenresSelection,
  setDraftEditGenres,
} from '#/features/accounts/genres/editGenres';

/** The profile's genres, and the screen on which others are chosen. */
export function useGenreChoice(savedNames: string[]) {
  const router = useRouter();
  const [chosen, setChosen] = useState<EditGenresSelection | null>(null);

  useFocusEffect(() => {
    const committed = consumeCommittedEditGenres();
    if (committed) setChosen(committed);
  });

  const names = chosen?.names ?? savedNames;
  const hasChanged = names.join() !== savedNames.join();
  return {
    names,
    /** To save; nothing while they are the profile's own. */
    changedIds: hasChanged ? chosen?.ids : undefined,
    choose: () => {
      // Without ids, the screen finds them by the names.
      setDraftEditGenres(chosen?.ids ?? [], names);
      router.push({ pathname: ROUTES.ONBOARDING_GENRES, params: { mode: 'edit' } });
    },
  };
}
