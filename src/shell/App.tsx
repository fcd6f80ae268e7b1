/*
 * Hands expo-router the routes it has gathered, and draws the matching one.
 */
import { ExpoRoot } from 'expo-router';
import { ctx as routes } from 'expo-router/_ctx';

export function App() {
  return <ExpoRoot context={routes} />;
}
