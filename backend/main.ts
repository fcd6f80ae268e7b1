/*
 * Starts the back end with settings from the environment, tells a parent process where it is, and
 * prints how to sign in. Only a failed start reaches the second handler, not an error from
 * welcome.
 */
import type { listPeople } from './control/people';
import { ownAddress } from './ownAddress';
import { startBackend } from './startBackend';

const { PORT = '4000', HOST, APP_DIR, BUNDLER_PORT } = process.env;

startBackend({
  port: Number(PORT),
  host: HOST,
  appFolder: APP_DIR,
  bundlerPort: BUNDLER_PORT ? Number(BUNDLER_PORT) : undefined,
}).then(
  async ({ url, documentsUrl, stop }) => {
    // "disconnect": the program that started this one has ended.
    for (const end of ['SIGTERM', 'SIGINT', 'disconnect']) {
      // Listens once, so a second Ctrl+C while stop is still running ends the process at once.
      process.once(end, () => void stop().then(() => process.exit(0)));
    }
    // There is a send only if the parent opened a channel to this process.
    process.send?.({ url, documentsUrl }); // to a program that started this one
    await welcome(url);
  },
  (error: NodeJS.ErrnoException & { port?: number }) => {
    // Other failures are thrown on, to end the process with their trace.
    if (error.code !== 'EADDRINUSE') throw error;
    console.error(`Port ${error.port} is taken. Choose another one, for example PORT=${Number(PORT) + 10}.`);
    process.exit(1);
  },
);

async function welcome(url: string): Promise<void> {
  const people: ReturnType<typeof listPeople> = await (await fetch(`${url}/dev/people`)).json();
  // The first person of each role; a role that nobody has drops out through the empty array.
  const oneOfEachKind = (['fan', 'artist', 'brand'] as const).flatMap(
    (role) => people.find((person) => person.role === role) ?? [],
  );
  const address = await ownAddress();
  const onPhones = BUNDLER_PORT
    ? `
  On a phone     http://${address}:${new URL(url).port} in its browser, or the built app: here, "a" opens it through the
                 cable. Without a cable, shake the phone, and enter ${address}:${BUNDLER_PORT} under "Change Bundle Location".`
    : '';
  console.log(`
  Tolvenrik      ${url}${onPhones}
  Control room   ${url}/dev

Sign in with one of these addresses; the code "arrives" in the control room, which also signs you in with one click:
${oneOfEachKind.map(({ role, email, name }) => `  ${role.padEnd(8)} ${email.padEnd(24)} ${name}`).join('\n')}

Ctrl+C stops it.`);
}
