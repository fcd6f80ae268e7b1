/*
 * Takes the names and defaults of React Native's flags out of its source text and makes each a
 * function answering the parsed default.
 */
import { readFileSync } from 'node:fs';
import type { Answers } from './exposed';

const FLAGS = 'node_modules/react-native/src/private/featureflags/ReactNativeFeatureFlags.js';

/** React Native's switches, as it ships them. */
export function readFeatureFlags(): Answers {
  const flags = readFileSync(FLAGS, 'utf8').matchAll(/createNativeFlagGetter\('(\w+)', (\w+)\)/g);
  return Object.fromEntries([...flags].map(([, name, value = 'false']) => [name, () => JSON.parse(value)]));
}
