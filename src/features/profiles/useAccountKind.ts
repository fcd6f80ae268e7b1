import { type AccountKind, getAccountKind } from '#/core/session/roles';
import { useSession } from '#/core/session/sessionStore';
import { useProfile } from './queries';

/** Of the viewer. Where the session doesn't say it, the own profile does, once it is there. */
export function useAccountKind(): AccountKind {
  const { user } = useSession();
  const { data: profile } = useProfile();
  return getAccountKind(user?.role || profile?.category);
}
