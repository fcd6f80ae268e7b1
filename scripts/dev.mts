// The back end beside the bundler: changes show at once, in the browser and on a phone in the same network.
import { spawn } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { settingsFor } from '../backend/settings';

const backendPort = Number(process.env.PORT ?? 4000);
const ownAddress =
  Object.values(networkInterfaces())
    .flat()
    .find((network) => network?.family === 'IPv4' && !network.internal)?.address ?? 'localhost';

// A phone must reach the back end too, so it listens on the network here.
process.env.HOST = '0.0.0.0';
await import('../backend/main');

const settings = settingsFor(new URL(`http://${ownAddress}:${backendPort}`), backendPort + 1);
const bundler = spawn(join('node_modules', '.bin', 'expo'), ['start', '--web'], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: {
    ...process.env,
    ...Object.fromEntries(Object.entries(settings).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value])),
  },
});
bundler.on('exit', (code) => process.exit(code ?? 0));
