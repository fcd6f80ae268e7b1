import { type Handler, sendPage } from './exchange';

export const WEB_SITE_PATH = '/website';

/** Stands in for the public web site, which the app only links to. */
export const serveWebSite: Handler = ({ response }) =>
  sendPage(
    response,
    `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Tolvenrik</title>
<style>body { font: 17px/1.5 system-ui, sans-serif; max-width: 32em; margin: 20vh auto; padding: 0 24px;
  color-scheme: light dark }</style>
<h1>Tolvenrik</h1><p>The public web site has this place. It is no part of this project.</p>`,
  );
