import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { build } from 'esbuild';
import { findChromium } from '../../../scripts/chromium';
import type { Client, connect } from './client';
import { XMLHttpRequest } from './xhr';

/** Runs a function where the client lives, which may be a browser: it sees its arguments and nothing else. */
export interface Remote {
  run<Result, Argument = undefined>(
    act: (client: Client, argument: Argument) => Result | Promise<Result>,
    argument?: Argument,
  ): Promise<Result>;
}
type Settings = Parameters<typeof connect>[2];
export interface Platform {
  open(port: number, token: string | undefined, settings?: Settings): Promise<Remote>;
  close(): Promise<void>;
}

const entryPoints = [join(__dirname, 'client.ts')];

/** Pages of one Chromium, served from another port than the documents, as an app under development is. */
export async function startBrowser(): Promise<Platform> {
  const bundle = await build({ entryPoints, bundle: true, write: false, format: 'iife' });
  const script = bundle.outputFiles[0]?.text ?? '';
  const app = createServer((request, response) => {
    const isScript = request.url === '/client.js';
    response.setHeader('Content-Type', isScript ? 'text/javascript' : 'text/html');
    response.end(isScript ? script : '<!doctype html><script src="/client.js"></script>');
  });
  await once(app.listen(0), 'listening');
  const { port: appPort } = app.address() as AddressInfo;
  const browser = await chromium.launch({ executablePath: findChromium() });
  return {
    async open(port, token, settings = {}) {
      const page = await browser.newPage(); // with storage and connections of its own, like another phone
      page.on('pageerror', (error) => console.error('page error:', error));
      await page.goto(`http://localhost:${appPort}/`);
      await page.evaluate(
        `globalThis.client = connect(${port}, ${JSON.stringify(token)}, ${JSON.stringify(settings)}); 0`,
      );
      return {
        run: (act, argument) =>
          page.evaluate(`(${act})(client, ${JSON.stringify(argument)})`) as Promise<
            Awaited<ReturnType<typeof act>>
          >,
      };
    },
    async close() {
      await browser.close();
      app.closeAllConnections();
      app.close();
    },
  };
}

/** The build that React Native apps get, here under Node with an XMLHttpRequest put in. */
export async function startReactNative(): Promise<Platform> {
  // Some of the SDK's timers outlive its termination by up to 45 s. They shan't keep the tests from ending.
  const { setTimeout } = globalThis as unknown as { setTimeout(...call: unknown[]): NodeJS.Timeout };
  const setFleetingTimeout = (...call: unknown[]) => setTimeout(...call).unref();
  Object.assign(globalThis, { XMLHttpRequest, setTimeout: setFleetingTimeout });
  const bundle = await build({
    entryPoints,
    bundle: true,
    write: false,
    format: 'cjs',
    platform: 'neutral',
    conditions: ['react-native'],
    mainFields: ['react-native', 'browser', 'module', 'main'],
  });
  const module = { exports: {} as typeof import('./client') };
  new Function('module', bundle.outputFiles[0]?.text ?? '')(module);
  const { connect } = module.exports;
  const clients: Client[] = [];
  return {
    async open(port, token, settings = {}) {
      const client = connect(port, token, settings);
      clients.push(client);
      return { run: async (act, argument) => act(client, argument as never) };
    },
    async close() {
      await Promise.all(clients.map((client) => client.terminate(client.db)));
    },
  };
}
