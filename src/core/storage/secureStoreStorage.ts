/*
 * Queues secure storage operations per entry, so a slow write can't land after a later removal.
 */
import type { SecureStoreKey } from '#/core/constants/storageKeys';
import { secureStorage } from '#/platform/secureStorage';
import { keepOrder } from './inOrder';

export const secureStoreStorage = keepOrder<SecureStoreKey>(secureStorage);
