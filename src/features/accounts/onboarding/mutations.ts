import { type QueryClient, useMutation } from '@tanstack/react-query';
import { messageOf } from '#/core/api/messageOf';
import { onceMoreAfterLostAnswer } from '#/core/api/onceSender';
import { requireNoRefusal } from '#/core/api/requireSuccess';
import { rememberPerson } from '#/core/session/personLeaves';
import { applySetupFieldsToCachedProfile, invalidateProfileQueries } from '#/features/profiles/queries';
import type { ArtistApplication, ArtistSetup, B2bSetup, FanSetUp } from '../records';
import { artistSetup, b2bSetup, fanSetUp, submitArtistAccountValidation } from '../service';
import { clearProfileInSetup, getProfileToSetUp } from './profileInSetup';

export function useFanSetUp() {
  return useMutation({
    mutationKey: ['auth', 'fan-set-up'],
    mutationFn: (fields: FanSetUp) => fanSetUp(fields).then(requireNoRefusal),
    retry: onceMoreAfterLostAnswer,
    onSuccess: (_answer, _fields, _, { client }) => {
      void invalidateProfileQueries(client);
    },
  });
}

export function useArtistSetup() {
  return useMutation({
    mutationKey: ['auth', 'artist-setup'],
    mutationFn: (fields: ArtistSetup) => artistSetup(fields).then(requireNoRefusal),
    retry: onceMoreAfterLostAnswer,
    onSuccess: (_answer, fields, _, { client }) => showInCachedProfile(client, fields),
  });
}

export function useB2bSetup() {
  return useMutation({
    mutationKey: ['auth', 'b2b-setup'],
    mutationFn: (fields: B2bSetup) => b2bSetup(fields).then(requireNoRefusal),
    retry: onceMoreAfterLostAnswer,
    onSuccess: (_answer, fields, _, { client }) => showInCachedProfile(client, fields),
  });
}

/** Sends an artist's application. Nothing more can be set up in that profile until it is approved. */
export function useArtistAccountValidation() {
  return useMutation({
    mutationKey: ['auth', 'artist-account-validation'],
    mutationFn: (application: ArtistApplication) =>
      submitArtistAccountValidation(application).then(requireNoRefusal),
    retry: onceMoreAfterLostAnswer,
    onSuccess: () =>
      clearProfileInSetup().catch((error: unknown) => {
        console.error('The profile being set up could not be forgotten', messageOf(error));
      }),
  });
}

/** Screens that are open show the new photo, bio and link at once. Nobody waits for it. */
function showInCachedProfile(client: QueryClient, { profileUrl, bio, link }: ArtistSetup | B2bSetup): void {
  const isStillHere = rememberPerson();
  getProfileToSetUp()
    .then((profileId) => {
      if (isStillHere()) {
        return applySetupFieldsToCachedProfile(client, profileId, { profileUrl, bio, link });
      }
    })
    .catch((error: unknown) => {
      console.error('The changed profile could not be refreshed', messageOf(error));
    });
}
