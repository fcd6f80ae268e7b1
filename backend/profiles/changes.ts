import { checkList, checkText } from '../checks';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { ArtistSetupInput, UpdateProfileInput } from '../graphql/resolvers.generated';
import { ownFileKey } from '../media/ownFiles';
import { replacedBundles } from '../messageBundles/bundles';
import { checkSubscriptionPrice } from '../subscriptions/price';
import type { Profile } from './records';

const MAX_FULL_NAME = 100;
const MAX_BIO = 1000;
const MAX_LINK = 500;
const MAX_GENRES = 50;
/** But for the joiners, by which some letters and emoji hold together. */
const UNSEEN = /[\p{Cc}\p{Bidi_Control}\u{AD}\u{200B}\u{2060}\u{FEFF}]/gu;

/** What the requests that change a profile name alike, and whether it wants notifications. */
export type Setup = Omit<
  ArtistSetupInput & UpdateProfileInput,
  'profileId' | 'username' | 'fullName' | 'location' | 'genres' | 'messagesEnabled'
> & { wantsNotifications?: boolean | null };

/** How each field is checked and what it changes: one that a schema adds doesn't compile until it stands here. */
const CHANGES: {
  [Field in keyof Setup]-?: (
    sent: NonNullable<Setup[Field]>,
    profile: Profile,
    context: RequestContext,
  ) => Partial<Profile>;
} = {
  bio: (bio) => ({ bio: checkText('a bio', bio, MAX_BIO) }),
  link: (link) => ({ link: checkText('a link', link, MAX_LINK) }),
  // An empty address takes the picture away.
  profileUrl: (url, profile, context) => ({
    picture: url ? ownFileKey(context, url, [profile.picture]) : null,
  }),
  genreIds(ids, _, { database }) {
    const genreIds = Array.from(checkList('genres', ids, MAX_GENRES));
    if (genreIds.some((id) => !database.genres.get(id)))
      throw refusal('One of these genres no longer exists.');
    return { genreIds };
  },
  wantsNotifications: (wantsNotifications) => ({ wantsNotifications }),
  subscriptionAmount(subscriptionPrice) {
    checkSubscriptionPrice(subscriptionPrice);
    return { subscriptionPrice };
  },
  bundles: (bundles, profile) => ({
    messageBundles: replacedBundles(
      profile,
      bundles.map((bundle) => ({ ...bundle, isActive: true })),
    ),
  }),
};

/** Checks all that was sent, and answers what it changes in the profile. An empty list that was sent empties. */
export function checkSetup(context: RequestContext, profile: Profile, setup: Setup): Partial<Profile> {
  const fields = Object.keys(CHANGES) as (keyof Setup)[];
  const changes = fields.map((field) => {
    const sent = setup[field];
    return sent == null ? {} : CHANGES[field](sent as never, profile, context);
  });
  return Object.assign({}, ...changes);
}

/** Without signs that nobody sees, such as blanks without width: they make a name look like another one. */
export function checkFullName(typed: string): string {
  return checkText('a name', typed.replace(UNSEEN, ''), MAX_FULL_NAME);
}
