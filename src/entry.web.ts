import '#/platform/coveredScreens.web';
import '#/platform/phoneWidth.web';
import '#/platform/rowsInOrder.web';
import '#/platform/spaceKey.web';
import { SECURE_STORE_KEYS } from '#/core/constants/storageKeys';
import { followOtherWindows } from '#/platform/otherWindows.web';
import { firstScreenIsPrepared } from '#/shell/headStart';
// Their code runs while the fonts are on their way.
import '#/routes/_layout';
import '#/routes/feed';
import { registerRootComponent } from 'expo';
import { App } from '#/shell/App';

// Who signs in or out does so in every window.
followOtherWindows(SECURE_STORE_KEYS.SESSION);

// Drawn once, with all that it shows. The router's own entry would draw it bit by bit.
firstScreenIsPrepared.then(() => registerRootComponent(App));
