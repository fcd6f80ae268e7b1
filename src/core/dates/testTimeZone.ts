import { runInThisContext } from 'node:vm';

/** For tests: runs as on a phone in this time zone, such as "America/New_York". */
export function inTimeZone<Result>(timeZone: string, run: () => Result): Result {
  // Tests get a copy of the environment; the clock reads the real one.
  const { env } = runInThisContext('process') as NodeJS.Process;
  const previous = env.TZ;
  env.TZ = timeZone;
  try {
    return run();
  } finally {
    if (previous === undefined) {
      delete env.TZ;
    } else {
      env.TZ = previous;
    }
  }
}
