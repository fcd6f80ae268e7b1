import { useFocusEffect } from 'expo-router';
import { useState } from 'react';
import { messageOf } from '#/core/api/messageOf';
import { type ArtistSetupDraft, getSavedArtistSetupDraft, saveArtistSetupDraft } from './setupDrafts';

const warn = (error: unknown) => console.warn('The draft of the set-up is out of reach', messageOf(error));

/** What the person has given in the set-up so far, null until it is read, and a way to add to it, which never fails. */
export function useArtistSetupDraft() {
  const [draft, setDraft] = useState<ArtistSetupDraft | null>(null);

  // Later steps may have added to it before somebody comes back.
  useFocusEffect(() => {
    getSavedArtistSetupDraft().then(setDraft, warn);
  });

  const add = async (additions: Partial<ArtistSetupDraft>) => {
    const known = await getSavedArtistSetupDraft();
    if (!known) return;
    const next = { ...known, ...additions };
    await saveArtistSetupDraft(next);
    setDraft(next);
  };

  return [draft, (additions: Partial<ArtistSetupDraft>) => add(additions).catch(warn)] as const;
}
