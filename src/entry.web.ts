import '#/platform/coveredScreens.web';
import '#/platform/phoneWidth.web';
import '#/platform/spaceKey.web';
import { firstScreenIsPrepared } from '#/shell/headStart';
// Their code runs while the fonts are on their way.
import '#/routes/_layout';
import '#/routes/feed';
import { registerRootComponent } from 'expo';
import { App } from '#/shell/App';

// Drawn once, with all that it shows. The router's own entry would draw it bit by bit.
firstScreenIsPrepared.then(() => registerRootComponent(App));
