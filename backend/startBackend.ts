import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { readSigningKey, SessionTokens } from './accounts/sessionTokens';
import { isOpenToAll } from './content/access';
import { serveControlRoom } from './control/controlRoom';
import { FaultList } from './control/faults';
import { RequestLog } from './control/requestLog';
import { createDocumentStore, type DocumentStore } from './docstore';
import { documentRules } from './documentRules';
import { CONSENT_PATH, serveConsent, serveToken, TOKEN_PATH } from './google/consent';
import { type EndpointOptions, serveGraphql } from './graphql/endpoint';
import { unauthorized } from './graphql/refusals';
import { serveBuiltApp } from './http/builtApp';
import { passOnConnection, serveLiveApp } from './http/liveApp';
import { routeRequests } from './http/routes';
import { serveWebSite, WEB_SITE_PATH } from './http/webSite';
import { ObjectStore, UPLOAD_SECONDS } from './media/objectStore';
import { HOSTED_PAGES } from './payments/hostedPages';
import { servePlaceSearch } from './places/placeSearch';
import { seedDocuments, seededDatabase } from './seed/seed';
import { settingsFor } from './settings';

export interface BackendOptions {
  /** The document database gets the next one. 0 takes two that are free. */
  port: number;
  /** Only this machine, unless told otherwise. */
  host?: string;
  /** Where the built browser app lies. */
  appFolder?: string;
  /** Where a bundler serves the app while somebody works on it, in place of the built one. */
  bundlerPort?: number;
  /** What outlives a restart: the key that signs access tokens. */
  stateFolder?: string;
}

export interface Backend {
  url: string;
  documentsUrl: string;
  stop(): Promise<void>;
}

/**
 * Starts everything that the app talks to. Rejects with Node's own error when a port is taken: its `code` is
 * "EADDRINUSE", and `port` says which.
 */
export async function startBackend({
  port,
  host = '127.0.0.1',
  appFolder = 'dist/web',
  bundlerPort,
  stateFolder = '.cache/backend',
}: BackendOptions): Promise<Backend> {
  const signingKey = readSigningKey(stateFolder);
  const tokens = new SessionTokens(signingKey);
  const objects = new ObjectStore(signingKey);
  const faults = new FaultList();
  const log = new RequestLog();
  let database = seededDatabase();

  const sessionOf = (token: string | null) => {
    const claims = token ? tokens.read(token) : null;
    const user = claims && database.users.get(claims.userId);
    return user && { user, endsAt: claims.endsAt };
  };
  const documents: DocumentStore = createDocumentStore(
    documentRules({
      authorise: sessionOf,
      faultOf: (call, collection) => faults.take([`${call} ${collection}`])?.refuse ?? null,
      database: () => database,
      documents: () => documents,
    }),
  );
  seedDocuments(documents, database);

  const reset = () => {
    database = seededDatabase();
    objects.reset();
    documents.inOneStep(() => {
      documents.clear();
      seedDocuments(documents, database);
    });
    faults.clear();
    log.clear();
  };

  const contextFor: EndpointOptions['contextFor'] = (token, client) => {
    const user = sessionOf(token)?.user;
    if (token && !user) return null;
    if (user) database.signInCodes.noteOwner(user.email, client.clientAddress);
    return {
      database,
      documents,
      objects,
      tokens,
      ...client,
      get viewer() {
        if (!user) throw unauthorized();
        return user;
      },
    };
  };

  const appSettings = (url: URL) => settingsFor(url, documentsPort);
  const serveApp = bundlerPort
    ? serveLiveApp(bundlerPort, appSettings)
    : serveBuiltApp(appFolder, appSettings);

  // The first path that fits takes the request.
  const server = createServer(
    // By itself, Node ends whatever takes five minutes to arrive: a film from a slow phone takes longer.
    { requestTimeout: UPLOAD_SECONDS * 1000 },
    routeRequests([
      [/^\/graphql$/, serveGraphql({ contextFor, faults, log })],
      [/^\/(?:uploads|media)\//, objects.serve((key) => isOpenToAll(database, key), faults, log)],
      [/^\/maps\/api\/place\//, servePlaceSearch(faults, log)],
      [
        /^\/dev(?:\/|$)/,
        serveControlRoom({ database: () => database, documents, tokens, faults, log, reset }),
      ],
      [new RegExp(`^${CONSENT_PATH}$`), serveConsent(() => database)],
      [new RegExp(`^${TOKEN_PATH}$`), serveToken],
      [HOSTED_PAGES, (exchange) => database.hostedPages.serve(exchange)],
      [new RegExp(`^${WEB_SITE_PATH}$`), serveWebSite],
      [/^\//, serveApp],
    ]),
  );
  if (bundlerPort) server.on('upgrade', passOnConnection(bundlerPort));
  server.listen(port, host);
  await once(server, 'listening');
  const ownPort = (server.address() as AddressInfo).port;
  const stopServer = async () => {
    const closed = once(server, 'close');
    server.close();
    server.closeAllConnections();
    await closed;
  };

  const documentsPort = await documents.start(port === 0 ? 0 : port + 1, host).catch(async (error) => {
    await stopServer();
    throw error;
  });

  return {
    url: `http://localhost:${ownPort}`,
    documentsUrl: `http://localhost:${documentsPort}`,
    async stop() {
      await Promise.all([documents.stop(), stopServer()]);
    },
  };
}
