import { showInLists } from '../chat/participants';
import { checkList, checkText } from '../checks';
import { emailOfIdToken } from '../google/idTokens';
import type { RequestContext } from '../graphql/context';
import { refusal } from '../graphql/refusals';
import type { ArtistSignUpInput, MutationResolvers, SignUpInput } from '../graphql/resolvers.generated';
import { checkFullName, checkSetup, type Setup } from '../profiles/changes';
import { createProfile, profilesOf, requireActingProfile, requireOwnProfile } from '../profiles/ownership';
import { checkPlace } from '../profiles/places';
import { checkUsername } from '../profiles/usernames';
import type { Role } from './records';
import { accountFor, normalizeEmail, openSession } from './signIn';

const MAX_ID_TOKEN = 10_000;
const MAX_PHONE_NUMBER = 50;
const MAX_LINKS = 20;
const MAX_LINK = 500;

/** The only operations that need no session. */
export const signInMutations = {
  otpSend: (_, { input }, context) => sendCode(context, input.email),
  b2bSendOtp: (_, { input }, context) => sendCode(context, input.email),

  fanLogin: (_, { input }, context) => signIn(context, input, 'fan'),
  artistLogin: (_, { input }, context) => signIn(context, input, 'artist'),
  b2bLogin: (_, { input }, context) => signIn(context, input, 'brand'),
  googleLogin(_, { input }, context) {
    const email = emailOfIdToken(checkText('a token', input.idToken, MAX_ID_TOKEN));
    if (!email) throw refusal('INVALID_CREDENTIALS');
    return enter(context, normalizeEmail(email), roleOf(input.userType));
  },
} satisfies MutationResolvers;

export const accountMutations = {
  fanSignUp: (_, { input }, context) => signUp(context, 'fan', input, {}),
  artistSignUp: (_, { input }, context) => {
    const fullName = checkFullName(input.stageName);
    if (!fullName) throw refusal('Please enter your stage name.');
    return signUp(context, 'artist', input, { fullName });
  },
  artistAccountValidation(_, { input }, context) {
    const profile = requireOwnProfile(context, input.profileId);
    const phoneNumber = checkText('a phone number', input.phone_number, MAX_PHONE_NUMBER);
    const links = checkList('links', input.verification_links, MAX_LINKS)
      .map((link) => checkText('a link', link, MAX_LINK))
      .filter(Boolean);
    if (!/\d/.test(phoneNumber)) throw refusal('Please enter your phone number.');
    if (links.length === 0) throw refusal('Please add links to your music.');
    // Who never heard that the application had arrived sends it again, perhaps only after it was approved.
    if (!profile.isApproved) profile.application = { phoneNumber, links, sentAt: new Date().toISOString() };
    return { success: true, message: "We've received your application." };
  },

  fanSetUp(_, { input }, context) {
    const { profileId, isEnableNotifications: wantsNotifications, genreids: genreIds } = input;
    return setUp(context, profileId, { wantsNotifications, genreIds });
  },
  artistSetup: (_, { input }, context) => setUp(context, input.profileId, input),
  b2bSetup(_, { input }, context) {
    const { profileId, notificationsEnabled: wantsNotifications, ...fields } = input;
    return setUp(context, profileId, { ...fields, wantsNotifications });
  },
} satisfies MutationResolvers;

function setUp(context: RequestContext, profileId: string, setup: Setup) {
  const profile = requireActingProfile(context, profileId);
  Object.assign(profile, checkSetup(context, profile, setup));
  showInLists(context.documents, profile);
  return { success: true, message: 'Saved.' };
}

function sendCode({ database }: RequestContext, typed: string) {
  const email = normalizeEmail(typed);
  const code = database.signInCodes.create(email);
  if (code) database.mails.unshift({ to: email, code, sentAt: new Date().toISOString() });
  return { success: true, message: 'We have sent you a code.', email };
}

function signIn(context: RequestContext, input: { email: string; otp: string }, role: Role) {
  const email = normalizeEmail(input.email);
  context.database.signInCodes.redeem(email, input.otp, context.clientAddress);
  return enter(context, email, role);
}

/** The address has proved to be the caller's. */
function enter({ database, tokens }: RequestContext, email: string, role: Role) {
  const answer = openSession(database, tokens, accountFor(database, email, role));
  if (role === 'artist' && answer.isAccountValidation && !answer.isVerified) {
    throw refusal('ACCOUNT_PENDING_APPROVAL');
  }
  return answer;
}

function roleOf(userType: string | null | undefined): Role {
  if (userType === 'artist') return 'artist';
  return userType === 'brand' || userType === 'b2b' ? 'brand' : 'fan';
}

function signUp(
  context: RequestContext,
  role: Role,
  input: SignUpInput | ArtistSignUpInput,
  known: { fullName?: string },
) {
  const { database, viewer } = context;
  if (viewer.role !== role) throw refusal(`You have signed in as ${viewer.role}. Please sign out first.`);
  // When the answer to an earlier try was lost on its way, the next one goes on with the profile that it made.
  const begun = profilesOf(database, viewer).find(({ isApproved, application }) =>
    role === 'fan' ? true : !isApproved && !application,
  );
  const chosen = {
    ...known,
    username: checkUsername(database, input.username, begun),
    place: checkPlace(input.location, input),
  };
  const profile = begun ? Object.assign(begun, chosen) : createProfile(database, viewer, chosen);
  return { success: true, message: 'Welcome!', profileId: profile.id };
}
