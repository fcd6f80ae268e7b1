// What the first screen waits for begins here, while the code of the screens is still being loaded. Whoever waits
// for it asks again and hears of failures.
import { loadAsync } from 'expo-font';
import { restoreLastAnswers } from '#/core/query/lastAnswers';
import { poppinsFonts } from './fonts';
import { startOnboarding, startSession } from './startUp';

loadAsync(poppinsFonts).catch(() => {});
startOnboarding();
startSession().then(restoreLastAnswers);
