// Between the profile editor and the genre screen that it opens with `mode=edit`: the editor hands in a draft, and
// takes the committed choice when it has the focus again.
import { onPersonLeaves } from '#/core/session/personLeaves';

export interface EditGenresSelection {
  ids: string[];
  names: string[];
}

let draft: EditGenresSelection | undefined;
let committed: EditGenresSelection | undefined;

onPersonLeaves(() => {
  draft = undefined;
  committed = undefined;
});

export function setDraftEditGenres(ids: string[], names: string[]): void {
  draft = { ids, names };
}

export const getDraftEditGenres = (): EditGenresSelection | undefined => draft;

/** For whoever gives the choice up. Today it is either committed or goes with the person. */
export function clearDraftEditGenres(): void {
  draft = undefined;
}

export function commitPendingEditGenres(ids: string[], names: string[]): void {
  committed = { ids, names };
  draft = undefined;
}

/** Gives the choice once. */
export function consumeCommittedEditGenres(): EditGenresSelection | undefined {
  const selection = committed;
  committed = undefined;
  return selection;
}
