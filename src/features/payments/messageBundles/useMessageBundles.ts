import { useState } from 'react';
import {
  type EditableMessageBundle,
  findBundleProblem,
  type MessageBundleField,
  type SavedBundle,
  toRows,
  withField,
  withNewRow,
} from './bundleRows';

/** The rows of the form: the saved bundles until somebody changes one. */
export function useMessageBundles(saved: SavedBundle[]) {
  const [changed, setChanged] = useState<EditableMessageBundle[] | null>(null);
  const bundles = changed ?? toRows(saved);
  return {
    bundles,
    problem: findBundleProblem(bundles),
    addBundle: () => setChanged(withNewRow(bundles)),
    removeBundle: (id: number) => setChanged(bundles.filter((bundle) => bundle.id !== id)),
    updateBundle: (id: number, field: MessageBundleField, typed: string) =>
      setChanged(withField(bundles, id, field, typed)),
    /** Once they are saved. */
    takeSaved: () => setChanged(null),
  };
}
