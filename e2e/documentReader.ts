// Runs in a page: reads one document as the holder of a token, past the app's own queries.
import { initializeApp } from 'firebase/app';
import { connectFirestoreEmulator, doc, getDocFromServer, getFirestore } from 'firebase/firestore';

/** Answers with the document's fields, or with the code of the refusal. */
async function readDocument(path: string, token?: string): Promise<unknown> {
  const store = getFirestore(initializeApp({ projectId: 'tolvenrik' }, `reader ${token}`));
  const [host = '', port] = globalThis.__TOLVENRIK_SETTINGS__?.FIRESTORE_EMULATOR_HOST?.split(':') ?? [];
  connectFirestoreEmulator(store, host, Number(port), { mockUserToken: token });
  return getDocFromServer(doc(store, path)).then(
    (document) => document.data(),
    (error: { code: string }) => error.code,
  );
}

Object.assign(globalThis, { readDocument });
