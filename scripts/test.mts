/*
 * Runs the checks of this project and sums them up. The first argument picks an entry of ROUNDS;
 * its rounds run one after another, the steps inside a round side by side. A step answers with a
 * Total or throws, and a throw becomes a failed Total, so later rounds still run. Steps that drive
 * a test runner get their numbers from the report it writes, not from its exit code. The process
 * ends with 0 when nothing failed, 1 when something did and 2 for an unknown word.
 */
import { spawn } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { buildApk, bundle, CommandFailed, compileForPhone, run } from './bundle';
import { ensureChromium } from './chromium';
import { checkManifest } from './manifest';
import { readJestReport, readPlaywrightReport, type Total, tell } from './testReports';

/**
 * Steps that count no tests share this one object, each adding 1 to the sum. Nothing may push into
 * its lists, or the entry would show up under every such step.
 */
const PASSED: Total = { passed: 1, failed: 0, faults: [], secondTries: [] };
/**
 * Rounded down, but at least one: 8 cores give 4 workers, a single core gives 1 and not 0.
 */
const HALF_THE_CORES = Math.max(1, Math.floor(availableParallelism() / 2));
const UNIT_REPORT = '.cache/unit-tests.json';
const BROWSER_REPORT = '.cache/browser-tests.json';
const PHONE_REPORT = '.cache/phone-tests.json';
/** What is wanted of the tests: words in their names, or for unit tests in the paths of their files. */
const WANTED = process.argv.slice(3);

const STEPS = {
  lint: async () => {
    await run('biome', ['check', '--error-on-warnings', '--colors=off', '.']);
    return PASSED;
  },
  types: async () => {
    await run('tsc', ['--noEmit']);
    return PASSED;
  },
  'generated types': async () => {
    try {
      await run('graphql-codegen', ['--config', 'codegen.ts', '--check'], { NO_COLOR: '1' });
    } catch (error) {
      // Stale files are told from other failures only by these words in the output. Everything
      // else is thrown on unchanged, so its own output gets shown.
      const isStale = error instanceof CommandFailed && error.output.includes('stale files');
      throw isStale ? new Error('They are out of date: `npm run generate` makes them anew.') : error;
    }
    return PASSED;
  },
  'unit tests': () =>
    countTests(
      'jest',
      [`--maxWorkers=${HALF_THE_CORES}`, '--json', `--outputFile=${UNIT_REPORT}`, ...WANTED],
      UNIT_REPORT,
      readJestReport,
    ),
  'browser tests': async () => {
    await bundle('web');
    return runPlaywright('e2e/playwright.config.ts', BROWSER_REPORT);
  },
  android: async () => {
    await bundle('android');
    await compileForPhone();
    const faults = await checkManifest();
    if (faults.length > 0)
      throw new Error(`The Android manifest isn't as it should be:\n${faults.join('\n')}`);
    return PASSED;
  },
  apk: async () => {
    console.log(`It is in ${await buildApk()}`);
    return PASSED;
  },
  phone: async () => {
    await bundle('android');
    return runPlaywright('scripts/phone/playwright.config.ts', PHONE_REPORT);
  },
} satisfies Record<string, () => Promise<Total>>;

/**
 * Taken from the keys of STEPS, so a round that names a step which doesn't exist won't compile.
 */
type Step = keyof typeof STEPS;

// Bundles take all cores for a while, and browser tests want a calm machine: what runs side by side is chosen for that.
const ROUNDS: Record<string, Step[][]> = {
  all: [
    ['lint', 'types', 'generated types', 'unit tests'],
    ['browser tests'],
    ['android'],
    ['phone'],
    process.env.ANDROID_HOME ? ['apk'] : [],
  ],
  check: [['lint', 'types', 'generated types']],
  unit: [['unit tests']],
  browser: [['browser tests']],
  phone: [['phone']],
  apk: [['apk']],
};

/**
 * The words become one pattern, joined by spaces: `sign up` finds names that hold both words in a
 * row, while Jest gets them as separate arguments. STEPS mentions this constant before it is set,
 * which works because steps run only further down.
 */
const runPlaywright = (config: string, report: string): Promise<Total> =>
  countTests(
    'playwright',
    ['test', '--config', config, ...(WANTED.length > 0 ? ['--grep', WANTED.join(' ')] : [])],
    report,
    readPlaywrightReport,
  );

async function countTests<Report>(
  command: string,
  args: string[],
  reportFile: string,
  read: (report: Report) => Total,
): Promise<Total> {
  // A report left from an earlier run must go first, or a runner that dies early would be judged
  // by old results. `force` keeps a missing one from being an error.
  rmSync(reportFile, { force: true });
  const output = await show(command, args);
  try {
    // A report that is missing or can't be parsed ends in the catch, where the exit code is all
    // there is to tell.
    return read(JSON.parse(readFileSync(reportFile, 'utf8')));
  } catch {
    throw new CommandFailed(command, output);
  }
}

/** Runs a test runner and shows what it prints; its report says how it went. */
function show(command: string, args: string[]): Promise<string> {
  return new Promise((resolve, reject) => {
    // Output goes straight to the terminal, so none of it can be returned. On Windows the commands
    // in .bin are scripts that need a shell to start.
    const child = spawn(join('node_modules', '.bin', command), args, {
      stdio: ['ignore', 'inherit', 'inherit'],
      // Tests expect English dates, also from a machine that speaks Danish.
      env: { ...process.env, LC_ALL: 'en_US.UTF-8' },
      shell: process.platform === 'win32',
    });
    child.on('error', reject);
    // Any exit code resolves, as failed tests also end a runner with a code other than 0. Only a
    // child that can't be started rejects.
    child.on('close', (code) => resolve(`It ended with code ${code}.`));
  });
}

/**
 * Catches what a step throws, so that Promise.all waits for the neighbours of a failed step too.
 */
async function runStep(name: Step): Promise<Total> {
  const start = Date.now();
  const seconds = () => `${((Date.now() - start) / 1000).toFixed(0)} s`;
  try {
    const total = await STEPS[name]();
    // Failed tests don't throw, so the mark depends on the count.
    console.log(`${total.failed === 0 ? '✓' : '✗'} ${name} (${seconds()})`);
    return total;
  } catch (error) {
    const reason =
      error instanceof CommandFailed ? error.output : error instanceof Error ? error.message : error;
    console.log(`✗ ${name} (${seconds()})\n${reason}`);
    return { passed: 0, failed: 1, faults: [tell(name, [String(reason)])], secondTries: [] };
  }
}

function showAgain(title: string, tests: string[]) {
  if (tests.length > 0) console.log(`\n${title}:\n\n${tests.join('\n\n')}`);
}

const rounds = ROUNDS[process.argv[2] ?? 'all'];
if (!rounds) {
  console.error(`Say one of: ${Object.keys(ROUNDS).join(', ')}`);
  process.exit(2);
}

// The unit tests drive a browser too: they try the document database with its client.
if (rounds.flat().some((step) => step === 'unit tests' || step === 'browser tests')) ensureChromium();

mkdirSync('.cache', { recursive: true });
const totals: Total[] = [];
// Results keep the order of the steps, whichever ends first. An empty round adds nothing.
for (const steps of rounds) totals.push(...(await Promise.all(steps.map(runStep))));
showAgain(
  'Passed only the second time',
  totals.flatMap(({ secondTries }) => secondTries),
);
showAgain(
  'Failed',
  totals.flatMap(({ faults }) => faults),
);
if (rounds === ROUNDS.all && !process.env.ANDROID_HOME) {
  console.log('\nThe app for phones was not built: ANDROID_HOME names no Android tools.');
}
const passed = totals.reduce((sum, total) => sum + total.passed, 0);
const failed = totals.reduce((sum, total) => sum + total.failed, 0);
console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed === 0 ? 0 : 1);
