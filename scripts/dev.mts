// The back end beside the bundler: changes show at once, in the browser and on a phone in the same network.
import { spawn } from 'node:child_process';
import { connect } from 'node:net';
import { join } from 'node:path';
import { ownAddress } from '../backend/ownAddress';
import { settingsFor } from '../backend/settings';
import { leadThroughCable, startAdb } from './cable';

const backendPort = Number(process.env.PORT ?? 4000);
// An installed app looks for the bundler at this port.
const bundlerPort = Number(process.env.BUNDLER_PORT ?? 8081);
if (await isTaken(bundlerPort)) {
  const other = bundlerPort + 10;
  console.error(
    `Port ${bundlerPort} is taken. Choose another one, for example BUNDLER_PORT=${other}. An app on a phone then needs this machine's address with :${other} under "Change Bundle Location" in its developer menu.`,
  );
  process.exit(1);
}

// A phone must reach the back end too, so it listens on the network here.
process.env.HOST = '0.0.0.0';
process.env.BUNDLER_PORT = String(bundlerPort);
await import('../backend/main');

const address = await ownAddress();
startAdb();
if (address === 'localhost' && leadThroughCable([bundlerPort, backendPort, backendPort + 1]) > 0) {
  console.log('Phones on a cable get everything through it.');
}
const settings = settingsFor(new URL(`http://${address}:${backendPort}`), backendPort + 1);
// Expo Go lacks our own modules. Without a scheme, the bundler opens the built app itself instead of a link in it.
const options = ['--dev-client', '--scheme=', '--port', String(bundlerPort)];
const bundler = spawn(join('node_modules', '.bin', 'expo'), ['start', ...options], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: {
    ...process.env,
    // What `.env` holds is for a real back end, and would count here for what ours doesn't set.
    EXPO_NO_DOTENV: '1',
    // It asks for versions of packages that may not exist.
    EXPO_NO_DEPENDENCY_VALIDATION: '1',
    // It would hold an address that only this machine knows.
    EXPO_NO_QR_CODE: '1',
    REACT_NATIVE_PACKAGER_HOSTNAME: address,
    ...Object.fromEntries(Object.entries(settings).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value])),
  },
});
bundler.on('exit', (code) => process.exit(code ?? 0));
process.on('exit', () => bundler.kill());

function isTaken(port: number): Promise<boolean> {
  return new Promise((resolve) => {
    const visit = connect(port, 'localhost', () => {
      visit.destroy();
      resolve(true);
    });
    visit.on('error', () => resolve(false));
  });
}
