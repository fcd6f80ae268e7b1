import type { Role, User } from '../accounts/records';
import { standingOf } from '../accounts/signIn';
import type { Database } from '../database';
import { profilesOf } from '../profiles/ownership';
import { isInCrowd } from '../seed/crowd';

export interface Person {
  email: string;
  role: Role;
  name: string;
  /** What is special about the account, if anything. */
  note: string;
  /** The devices that get push notifications for them. */
  pushDevices: number;
}

/** All but the crowd, who have nothing of their own to show. */
export function listPeople(database: Database): Person[] {
  const people = database.users.filter((user) => !isInCrowd(user));
  return people.map((user) => {
    const { profile } = standingOf(database, user);
    return {
      email: user.email,
      role: user.role,
      name: profile?.fullName || profile?.username || 'No profile yet',
      note: noteOn(database, user),
      pushDevices: database.pushDevices.filter(({ userId }) => userId === user.id).length,
    };
  });
}

function noteOn(database: Database, user: User): string {
  const { isNewUser, isAccountValidation, isVerified, isSetup } = standingOf(database, user);
  if (isNewUser) return 'has yet to finish the sign-up';
  if (!isVerified) return isAccountValidation ? 'waits for approval' : 'has yet to send the application';
  if (!isSetup) return 'has yet to set up the profile';
  const others = profilesOf(database, user).length - 1;
  return others > 0 ? `has ${others} more profiles` : '';
}

/** Where the app would take somebody up after a sign-in. */
export function onboardingStepOf(database: Database, user: User): string {
  const { isNewUser, isAccountValidation, isVerified, isSetup } = standingOf(database, user);
  if (isNewUser) return user.role === 'artist' ? 'artistFinishSignUp' : 'finishSignUp';
  if (!isVerified) return isAccountValidation ? 'artistApplicationReceived' : 'artistSignUpSuccess';
  return isSetup ? 'complete' : 'notifications';
}
