import { checkFilledText } from '../checks';
import type { MutationResolvers } from '../graphql/resolvers.generated';

const LONGEST_TOKEN = 4096;
const LONGEST_PLATFORM = 20;

export const pushMutations = {
  savePushToken(_, { token, platform, remove }, { database: { pushDevices }, viewer }) {
    const id = checkFilledText('a push token', token, LONGEST_TOKEN);
    const device = {
      id,
      userId: viewer.id,
      platform: checkFilledText('a platform', platform, LONGEST_PLATFORM),
    };
    const known = pushDevices.get(id);
    // The next person on the phone may be faster than the last one's goodbye.
    if (remove && known?.userId !== viewer.id) return true;
    pushDevices.delete(id);
    if (!remove) pushDevices.add(device);
    return true;
  },
} satisfies MutationResolvers;
