import { createDocumentStore } from './docstore';

/** Documents without clients, for tests of the back end's own code. */
export const emptyDocuments = () =>
  createDocumentStore({
    authorise: () => null,
    canQuery: () => false,
    canRead: () => false,
    canWrite: () => false,
  });
