import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';

type Platform = 'web' | 'android';

const SOURCES = [
  'src',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'package-lock.json',
  'tsconfig.json',
];
const STAMP = '.sources';
/** The make-believe phone reads the Android bundle, so it stays readable; `compileForPhone` is the last step. */
const OPTIONS: Record<Platform, string[]> = {
  web: [],
  android: ['--no-bytecode', '--no-minify', '--source-maps'],
};
const COMPILERS: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin',
  linux: 'linux64-bin',
  win32: 'win64-bin',
};

/** Bundles the app for a platform, unless the last bundle was made from the same sources. Answers with its folder. */
export async function bundle(platform: Platform): Promise<string> {
  const folder = join('dist', platform);
  const stamp = join(folder, STAMP);
  const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
  const sources = fingerprint(SOURCES, [...OPTIONS[platform], ...settings.flat()]);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return folder;

  console.log(`Building the app for ${platform === 'web' ? 'the browser' : 'Android'} (up to a minute) …`);
  const fresh = join('.cache', `${platform}-${process.pid}`);
  mkdirSync('.cache', { recursive: true });
  const options = ['--platform', platform, '--output-dir', fresh, ...OPTIONS[platform]];
  // What `.env` holds is for a real back end, and would count here for what ours doesn't set.
  await run('expo', ['export', ...options], { EXPO_OFFLINE: '1', EXPO_NO_DOTENV: '1' });
  writeFileSync(join(fresh, STAMP), sources);

  // The old bundle is served until the new one is whole.
  mkdirSync('dist', { recursive: true });
  rmSync(folder, { recursive: true, force: true });
  renameSync(fresh, folder);
  return folder;
}

/** The app's script in the Android bundle. */
export function androidScript(): string {
  const folder = join('dist', 'android', '_expo', 'static', 'js', 'android');
  const name = readdirSync(folder).find((file) => file.endsWith('.js'));
  if (!name) throw new Error(`There is no Android bundle in ${folder}: \`npm run test:phone\` makes it.`);
  return join(folder, name);
}

/** Does the phone's engine take the bundle? Throws what its compiler says. */
export async function compileForPhone(): Promise<void> {
  const compiler = join('..', 'hermes-compiler', 'hermesc', COMPILERS[process.platform] ?? '', 'hermesc');
  await run(compiler, ['-w', '-O0', '-emit-binary', '-out', join('.cache', 'android.hbc'), androidScript()]);
}

/** Builds the app as it is installed on a phone. The native project is made anew: every change of the settings is in it. */
export async function buildApk(): Promise<string> {
  console.log('Building the app for phones (some minutes) …');
  const options = ['--platform', 'android', '--clean', '--no-install'];
  await run('expo', ['prebuild', ...options], { EXPO_OFFLINE: '1', CI: '1' });
  await run(join('..', '..', 'android', 'gradlew'), ['-p', 'android', 'assembleDebug']);
  return join('android', 'app', 'build', 'outputs', 'apk', 'debug', 'app-debug.apk');
}

/** Runs a command of ours or of a package. Its output is shown only when it fails. */
export function run(command: string, args: string[], env: Record<string, string> = {}): Promise<string> {
  return new Promise((resolve, reject) => {
    const child = spawn(join('node_modules', '.bin', command), args, {
      env: { ...process.env, ...env },
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout.on('data', (text: Buffer) => {
      output += text;
    });
    child.stderr.on('data', (text: Buffer) => {
      output += text;
    });
    child.on('error', reject);
    child.on('close', (code) => (code === 0 ? resolve(output) : reject(new CommandFailed(command, output))));
  });
}

export class CommandFailed extends Error {
  constructor(
    command: string,
    readonly output: string,
  ) {
    super(`${command} failed:\n${output}`);
  }
}

function fingerprint(paths: string[], options: (string | undefined)[]): string {
  const hash = createHash('sha256').update(options.join());
  for (const path of paths) {
    for (const file of filesOf(path)) hash.update(file).update(readFileSync(file));
  }
  return hash.digest('hex');
}

function filesOf(path: string): string[] {
  if (statSync(path).isFile()) return path.includes('.test.') ? [] : [path];
  return readdirSync(path)
    .sort()
    .flatMap((name) => filesOf(join(path, name)));
}
