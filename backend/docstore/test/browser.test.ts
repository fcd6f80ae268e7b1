import { startBrowser } from './clients';
import { suite } from './suite';

jest.setTimeout(60_000);

suite('browser', startBrowser);
suite('browser, long polling', startBrowser, { experimentalForceLongPolling: true });
