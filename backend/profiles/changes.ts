import { checkList, checkText } from '../checks';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import { ownFileKey } from '../media/ownFiles';
import { replacedBundles } from '../messageBundles/bundles';
import { checkSubscriptionPrice } from '../subscriptions/price';
import type { MessageBundle, Profile } from './records';

const MAX_FULL_NAME = 100;
const MAX_BIO = 1000;
const MAX_LINK = 500;
const MAX_GENRES = 50;
/** But for the joiners, by which some letters and emoji hold together. */
const UNSEEN = /[\p{Cc}\p{Bidi_Control}\u{AD}\u{200B}\u{2060}\u{FEFF}]/gu;

type Sent<Value> = Value | null | undefined;

export interface Setup {
  bio?: Sent<string>;
  link?: Sent<string>;
  profileUrl?: Sent<string>;
  genreIds?: Sent<string[]>;
  wantsNotifications?: Sent<boolean>;
  subscriptionAmount?: Sent<number>;
  bundles?: Sent<Pick<MessageBundle, 'name' | 'messageCount' | 'price'>[]>;
}

/**
 * Checks all that was sent, and answers what it changes in the profile. An empty list that was sent empties, and an
 * empty address takes the picture away.
 */
export function checkSetup(context: RequestContext, profile: Profile, setup: Setup): Partial<Profile> {
  const changes: Partial<Profile> = {};
  if (setup.bio != null) changes.bio = checkText('a bio', setup.bio, MAX_BIO);
  if (setup.link != null) changes.link = checkText('a link', setup.link, MAX_LINK);
  if (setup.profileUrl != null) {
    changes.picture = setup.profileUrl ? ownFileKey(context, setup.profileUrl, [profile.picture]) : null;
  }
  if (setup.genreIds) {
    changes.genreIds = Array.from(checkList('genres', setup.genreIds, MAX_GENRES));
    if (changes.genreIds.some((id) => !context.database.genres.get(id))) {
      throw refusal('One of these genres no longer exists.');
    }
  }
  if (setup.wantsNotifications != null) changes.wantsNotifications = setup.wantsNotifications;
  if (setup.subscriptionAmount != null) {
    checkSubscriptionPrice(setup.subscriptionAmount);
    changes.subscriptionPrice = setup.subscriptionAmount;
  }
  if (setup.bundles) {
    const bundles = setup.bundles.map((bundle) => ({ ...bundle, isActive: true }));
    changes.messageBundles = replacedBundles(profile, bundles);
  }
  return changes;
}

/** Without signs that nobody sees, such as blanks without width: they make a name look like another one. */
export function checkFullName(typed: string): string {
  return checkText('a name', typed.replace(UNSEEN, ''), MAX_FULL_NAME);
}
