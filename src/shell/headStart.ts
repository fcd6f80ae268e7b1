// What the first screen shows begins to load here, while the code of the screens still does. Whoever waits for a part
// of it asks again, and hears of failures.
import { loadAsync } from 'expo-font';
import { restoreLastAnswers } from '#/core/query/lastAnswers';
import { askForFeedAhead } from '#/features/feed/queries';
import { poppinsFonts } from './fonts';
import { startOnboarding, startSession } from './startUp';

const answersAreRestored = startSession().then(restoreLastAnswers);
answersAreRestored.then(askForFeedAhead);

/** Resolves when all of it is there, or can't be had. */
export const firstScreenIsPrepared: Promise<unknown> = Promise.all([
  loadAsync(poppinsFonts).catch(() => {}),
  startOnboarding(),
  answersAreRestored,
]);
