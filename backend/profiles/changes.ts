import { randomUUID } from 'node:crypto';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import { keyOfAddress } from '../media/addresses';
import type { MessageBundle, Profile } from './records';

type Sent<Value> = Value | null | undefined;

interface Setup {
  bio?: Sent<string>;
  link?: Sent<string>;
  profileUrl?: Sent<string>;
  genreIds?: Sent<string[]>;
  wantsNotifications?: Sent<boolean>;
  messagesEnabled?: Sent<boolean>;
  subscriptionAmount?: Sent<number>;
  bundles?: Sent<Pick<MessageBundle, 'name' | 'messageCount' | 'price'>[]>;
}

/** Changes only what was sent. An empty list that was sent empties. */
export function applySetup({ database, origin }: RequestContext, profile: Profile, setup: Setup) {
  if (setup.genreIds?.some((id) => !database.genres.get(id))) {
    throw refusal('One of these genres no longer exists.');
  }
  if (setup.subscriptionAmount != null && !(setup.subscriptionAmount >= 0)) {
    throw refusal('The price of a subscription must be a number.');
  }
  if (setup.bio != null) profile.bio = setup.bio.trim();
  if (setup.link != null) profile.link = setup.link.trim();
  if (setup.profileUrl != null) profile.picture = keyOfAddress(setup.profileUrl, origin) || null;
  if (setup.genreIds) profile.genreIds = setup.genreIds;
  if (setup.wantsNotifications != null) profile.wantsNotifications = setup.wantsNotifications;
  if (setup.messagesEnabled != null) profile.messagesEnabled = setup.messagesEnabled;
  if (setup.subscriptionAmount != null) profile.subscriptionPrice = setup.subscriptionAmount;
  if (setup.bundles) {
    profile.messageBundles = setup.bundles.map((bundle) => ({ id: randomUUID(), ...bundle, isActive: true }));
  }
}
