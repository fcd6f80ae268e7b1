import { useSession } from '#/core/session/sessionStore';
import { useReturnToCode } from '#/features/accounts/signIn/awaitedCode';
import { WelcomeSplashScreen } from './WelcomeSplashScreen';

/** The first screen. Whoever is signed in is on the way elsewhere. */
export function SplashScreen() {
  const { isAuthenticated } = useSession();
  return isAuthenticated ? null : <Welcome />;
}

function Welcome() {
  useReturnToCode();
  return <WelcomeSplashScreen />;
}
