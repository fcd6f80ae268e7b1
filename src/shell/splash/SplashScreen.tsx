import { useSession } from '#/core/session/sessionStore';
import { WelcomeSplashScreen } from './WelcomeSplashScreen';

/** The first screen. Whoever is signed in is on the way elsewhere. */
export function SplashScreen() {
  const { isAuthenticated } = useSession();
  return isAuthenticated ? null : <WelcomeSplashScreen />;
}
