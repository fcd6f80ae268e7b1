import { goesWithPerson, PERSONS_PLAIN_KEYS, PERSONS_SECURE_KEYS } from '#/core/constants/storageKeys';
import { plainStorage } from '#/core/storage/plainStorage';
import { secureStoreStorage } from '#/core/storage/secureStoreStorage';
import { onPersonLeaves } from './personLeaves';

for (const key of Object.values(PERSONS_SECURE_KEYS)) {
  onPersonLeaves((_, mayReturn) => {
    if (goesWithPerson(key, mayReturn)) return secureStoreStorage.removeItem(key);
  });
}
for (const key of Object.values(PERSONS_PLAIN_KEYS)) {
  onPersonLeaves((userId) => plainStorage.removeItem(typeof key === 'string' ? key : key(userId)));
}
