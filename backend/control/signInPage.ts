import { SECURE_STORE_KEYS } from '../../src/core/constants/storageKeys';
import { Html, html } from './html';

interface SignIn {
  user: object;
  tokens: object;
}

/** Leaves this browser as the app leaves it after a sign-in, on a phone that nobody else has used. */
export function signInPage({ user, tokens }: SignIn, onboardingStep: string): Html {
  const saved = {
    [SECURE_STORE_KEYS.SESSION]: { session: { user, tokens } },
    [SECURE_STORE_KEYS.ONBOARDING]: { currentStep: onboardingStep },
  };
  const entries = Object.entries(saved).map(([key, state]) => [key, JSON.stringify({ state, version: 0 })]);
  const script = `
const appearance = localStorage.getItem('${SECURE_STORE_KEYS.APPEARANCE}');
localStorage.clear();
if (appearance) localStorage.setItem('${SECURE_STORE_KEYS.APPEARANCE}', appearance);
for (const [key, text] of ${JSON.stringify(entries).replaceAll('<', '\\u003c')}) localStorage.setItem(key, text);
location.replace('/');`;
  return html`<!doctype html><meta charset="utf-8"><title>Signing in</title><script>${new Html(script)}</script>`;
}
