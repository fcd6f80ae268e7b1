import { randomUUID } from 'node:crypto';
import { Html, html } from '../control/html';
import { type Handler, HttpError, readText, sendPage } from '../http/exchange';

export interface PageContent {
  title: string;
  text?: string;
  choices: PageChoice[];
}

interface PageChoice {
  label: string;
  /** Does it, and answers with the address to which the browser session returns. */
  choose: () => string;
}

const FOLDER = 'hosted/';
export const HOSTED_PAGES = new RegExp(`^/${FOLDER}`);

/**
 * The pages of others that the app opens in a browser session: for paying, for entering a card, for signing in
 * elsewhere. Whoever has the address may use the page, as with real ones.
 */
export class HostedPages {
  readonly #pages = new Map<string, () => PageContent>();

  /**
   * The page asks anew for its content at each visit and before each choice. Answers with its key, which `addressOf`
   * makes an address, as it does with files.
   */
  open(page: () => PageContent): string {
    const key = FOLDER + randomUUID();
    this.#pages.set(key, page);
    return key;
  }

  readonly serve: Handler = async ({ request, response, url }) => {
    const page = this.#pages.get(url.pathname.slice(1));
    if (!page) throw new HttpError(404, 'This page is closed.');
    if (request.method !== 'POST') {
      sendPage(response, choicesPage(page()).source);
      return;
    }
    const label = new URLSearchParams(await readText(request)).get('choice');
    const choice = page().choices.find((offered) => offered.label === label);
    // Somebody pressed twice, or came back to a page of before.
    if (!choice) sendPage(response, choicesPage(page()).source);
    else sendPage(response, returnPage(choice.choose()).source);
  };
}

function choicesPage({ title, text, choices }: PageContent): Html {
  const buttons = choices.map(({ label }) => html`<button name="choice" value="${label}">${label}</button>`);
  return layout(title, html`${text && html`<p>${text}</p>`}<form method="post">${buttons}</form>`);
}

/** A phone hands the address to the app. In a browser, the window that opened this one waits for it. */
function returnPage(address: string): Html {
  const script = new Html(`
const address = ${JSON.stringify(address).replaceAll('<', '\\u003c')};
if (window.opener) {
  window.opener.postMessage(address, location.origin);
  setTimeout(() => window.close(), 500);
} else location.replace(address);`);
  return layout(
    'Back to the app',
    html`<p><a href="${address}">Open Tolvenrik</a></p><script>${script}</script>`,
  );
}

function layout(title: string, content: Html): Html {
  return html`<!doctype html><html lang="en"><meta charset="utf-8">
<meta name="viewport" content="width=device-width"><title>${title}</title><style>${STYLE}</style>
<main><h1>${title}</h1>${content}</main></html>`;
}

const STYLE = new Html(`
:root { color-scheme: light dark; }
body { margin: 0; padding: 12vh 24px 24px; font: 17px/1.5 system-ui, sans-serif; }
main { max-width: 360px; margin: 0 auto; } h1 { font-size: 24px; line-height: 1.25; }
form { display: grid; gap: 12px; margin-top: 28px; }
button { font: inherit; font-weight: 600; padding: 12px 16px; border-radius: 12px; cursor: pointer;
  border: 1px solid light-dark(#ccc5be, #4a443f); background: transparent; color: inherit; }
button:first-child { border-color: transparent; background: light-dark(#c2410c, #fb923c); color: light-dark(#fff, #151312); }`);
