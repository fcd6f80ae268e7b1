import { keyValueStorage } from '#/platform/keyValueStorage';
import { keepOrder } from './inOrder';

/** For what isn't secret. An entry of more than about 2 MB can't be read back on a phone. */
export const plainStorage = keepOrder(keyValueStorage);
