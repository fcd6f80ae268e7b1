import '#/platform/coveredScreens.web';
import '#/platform/phoneWidth.web';
import '#/platform/rowsInOrder.web';
import '#/platform/spaceKey.web';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { followOtherWindows } from '#/platform/otherWindows.web';
import { firstScreenIsPrepared } from '#/shell/headStart';

// Who signs in or out does so in every window.
followOtherWindows(SECURE_STORE_KEYS.SESSION);

// What the first screen waits for has been asked for. While it comes, the code of the screens runs.
setTimeout(() => {
  require('#/routes/_layout');
  require('#/routes/feed');
  const { registerRootComponent } = require('expo') as typeof import('expo');
  const { App } = require('#/shell/App') as typeof import('#/shell/App');

  // Drawn once, with all that it shows: the router's own entry would draw it bit by bit. What has arrived is read first,
  // in a task of its own.
  firstScreenIsPrepared.then(() => setTimeout(() => registerRootComponent(App)));
});
