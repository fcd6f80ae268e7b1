/*
 * Brings the reports of Jest and Playwright into one shape, a Total, so that their results can be
 * added up and shown alike. Each reader takes the counts from the runner's own figures and
 * collects texts for what failed or passed only on a second try. Those texts all go through
 * `tell`, which cleans and shortens them.
 */
import { relative } from 'node:path';

export interface Total {
  passed: number;
  failed: number;
  /** What failed, and why. It is shown at the very end, as often only the end of a long output is kept. */
  faults: string[];
  /** What passed only the second time, and why not the first. */
  secondTries: string[];
}

interface JestReport {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: {
    name: string;
    message: string;
    assertionResults: {
      status: string;
      fullName: string;
      failureMessages: string[];
      retryReasons?: string[];
    }[];
  }[];
}

interface PlaywrightSuite {
  suites?: PlaywrightSuite[];
  specs: {
    file: string;
    title: string;
    tests: { status: string; results: { errors: { message?: string }[] }[] }[];
  }[];
}

interface PlaywrightReport {
  stats: { expected: number; flaky: number; unexpected: number };
  errors: { message?: string }[];
  suites: PlaywrightSuite[];
}

const LINES_OF_A_REASON = 20;

export function readJestReport(report: JestReport): Total {
  // Suites that broke before their tests could run are missing from the failed tests, so they are
  // added.
  const total: Total = {
    passed: report.numPassedTests,
    failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
    faults: [],
    secondTries: [],
  };
  for (const { name, message, assertionResults } of report.testResults) {
    // An empty first path stands for the working directory, which makes the names short.
    const file = relative('', name);
    // A file that can't even be read has no tests, only a message.
    if (assertionResults.length === 0 && message) total.faults.push(tell(file, [message]));
    for (const { status, fullName, failureMessages, retryReasons = [] } of assertionResults) {
      const test = `${file} › ${fullName}`;
      // A test that failed in spite of a second try is listed only as a fault.
      if (status === 'failed') total.faults.push(tell(test, failureMessages));
      else if (retryReasons.length > 0) total.secondTries.push(tell(test, retryReasons));
    }
  }
  return total;
}

export function readPlaywrightReport({ stats, errors, suites }: PlaywrightReport): Total {
  // A spec can hold several tests, and each test one result per try, so the errors of all its
  // tries end up in one text.
  const tests = suites.flatMap(specsOf).flatMap(({ file, title, tests }) =>
    tests.map(({ status, results }) => ({
      status,
      text: tell(
        `${file} › ${title}`,
        results.flatMap((result) => result.errors.map(({ message }) => message ?? '')),
      ),
    })),
  );
  const textsOf = (wanted: string) => tests.filter(({ status }) => status === wanted).map(({ text }) => text);
  // Flaky tests count as passed. Errors outside any test count as failed, or a run that broke
  // before its first test would look fine.
  return {
    passed: stats.expected + stats.flaky,
    failed: stats.unexpected + errors.length,
    faults: [...textsOf('unexpected'), ...errors.map(({ message }) => tell('Playwright', [message ?? '']))],
    secondTries: textsOf('flaky'),
  };
}

export function tell(name: string, reasons: string[]): string {
  // Colours go first, as they would hide blank lines from the filter. Filtering comes before the
  // cut, so frames from node_modules don't use up the 20 lines.
  const lines = reasons
    .join('\n')
    // biome-ignore lint/suspicious/noControlCharactersInRegex: these are the colours of a terminal
    .replace(/\u001b\[\d*m/g, '')
    .split('\n')
    .filter((line) => line.trim() !== '' && !/^\s*at .*node_modules/.test(line));
  return [name, ...lines.slice(0, LINES_OF_A_REASON).map((line) => `    ${line}`)].join('\n');
}

/**
 * Suites nest to any depth: a suite's own specs come first, then those of the suites inside it.
 */
const specsOf = (suite: PlaywrightSuite): PlaywrightSuite['specs'] => [
  ...suite.specs,
  ...(suite.suites ?? []).flatMap(specsOf),
];
