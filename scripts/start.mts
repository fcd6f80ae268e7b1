/*
 * Bundles the web app, then runs the back end in-process.
 */
import { bundle, CommandFailed } from './bundle';

try {
  await bundle('web');
} catch (error) {
  console.error(error instanceof CommandFailed ? error.message : error);
  process.exit(1);
}
await import('../backend/main');
