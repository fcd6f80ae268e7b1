/*
 * Builds the whole control room as one HTML document, with its style and script inside. One
 * function per section reads the live data and returns Html, which the html tag inserts as it is,
 * while plain strings are escaped. In the browser, the script posts what buttons and forms order,
 * then fetches the page again and replaces the sections that differ. It matches old and new
 * sections by their position, so they must come in the same number and order at each rendering.
 */
import type { Database } from '../database';
import { NEXT_STATUSES } from '../payouts/records';
import type { FaultList, FaultOrder } from './faults';
import { Html, html } from './html';
import { listPeople } from './people';
import type { RequestLog } from './requestLog';

/**
 * Mails are cut from the front of their list, requests from the end of theirs.
 */
const SHOWN_MAILS = 10;
const SHOWN_REQUESTS = 40;

interface Shown {
  database: Database;
  faults: FaultList;
  log: RequestLog;
}

/** The control room as people see it. It keeps itself current while it is open. */
export function controlPage({ database, faults, log }: Shown): Html {
  // The style and the script have to be Html: as strings, their quotes and angle brackets would be
  // escaped and neither would work. A data-post attribute names the path under "/dev/" that a
  // press posts to, and data-body, where there is one, is the body.
  return html`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Tolvenrik, control room</title>
<style>${STYLE}</style>
<header><h1>Control room</h1><a href="/">Open the app</a><button data-post="reset">Back to the seed</button></header>
<main>
<section class="wide"><h2>People</h2>
<p>A press signs you in as the app would. By hand, type the address and take the code from the mailbox.</p>
${peopleOf(database)}</section>
<section><h2>Mailbox</h2>${mailsOf(database)}</section>
<section><h2>Applications</h2>${applicationsOf(database)}</section>
<section class="wide"><h2>Payouts</h2>${payoutsOf(database)}</section>
<section class="wide"><h2>Messages to support</h2>${supportMessagesOf(database)}</section>
<section class="wide"><h2>Faults</h2>${faultsOf(faults)}</section>
<section class="wide"><h2>Last requests</h2>${requestsOf(log)}</section>
</main>
<script>${SCRIPT}</script>
</html>`;
}

function peopleOf(database: Database): Html {
  // The address is encoded for the link, since a plus sign in a query would otherwise be read as a
  // blank. The device count is compared with 0 because a bare 0 would be printed, while false
  // leaves nothing.
  const people = listPeople(database).map(
    ({
      email,
      role,
      name,
      note,
      pushDevices,
    }) => html`<li><a href="/dev/sign-in?email=${encodeURIComponent(email)}">
<b>${name}</b> <i class="${role}">${role}</i><br><code>${breakable(email)}</code>${note && html`<br><small>${note}</small>`}${pushDevices > 0 && html`<br><small>gets push notifications</small>`}</a></li>`,
  );
  return html`<ul class="people">${people}</ul>`;
}

/** In a narrow column an address breaks before its "@". */
function breakable(email: string): Html {
  const [name, host] = email.split('@');
  return html`${name}<wbr>@${host}`;
}

function mailsOf({ mails }: Database): Html {
  if (mails.length === 0) return html`<p>No mail yet. Codes for signing in arrive here.</p>`;
  const rows = mails
    .slice(0, SHOWN_MAILS)
    .map(({ to, code, sentAt }) => html`<tr><td><code>${to}</code><td><b>${code}</b><td>${timeOf(sentAt)}`);
  return html`<table>${rows}</table>`;
}

function applicationsOf(database: Database): Html {
  // Approving sets isApproved, which takes the profile off this list at the next rendering.
  const open = database.profiles.filter(({ application, isApproved }) => application !== null && !isApproved);
  if (open.length === 0) return html`<p>No artist is waiting to be let in.</p>`;
  // The quotes of the JSON are escaped in the attribute, and the browser turns them back when the
  // script reads it. The action thus receives valid JSON whatever the values contain.
  return html`${open.map(
    ({ id, fullName, username, application }) => html`<article>
<button data-post="approve" data-body="${JSON.stringify({ profileId: id })}">Approve</button>
<b>${fullName}</b> @${username}<br>${application?.phoneNumber}
<ul>${application?.links.map((link) => html`<li>${link}</li>`)}</ul></article>`,
  )}`;
}

function payoutsOf({ payoutRequests, users }: Database): Html {
  // The spread makes a copy, so reversing it leaves the stored order alone. The latest entry comes
  // out on top.
  const requests = [...payoutRequests].reverse();
  if (requests.length === 0) return html`<p>No artist has asked for money yet.</p>`;
  const rows = requests.map(({ id, userId, amountInCents, currency, status }) => {
    // The buttons come from the same table that the payouts action checks, so the page offers just
    // the steps that are accepted. A status with nothing after it gets no button.
    const buttons = NEXT_STATUSES[status].map(
      (next) =>
        html`<button data-post="payouts" data-body="${JSON.stringify({ id, status: next })}">${next}</button> `,
    );
    // Amounts are kept in cents: 12345 with "eur" shows as "123.45 EUR". If the user can't be
    // found, the address stays blank.
    return html`<tr><td><code>${users.get(userId)?.email}</code>
<td>${(amountInCents / 100).toFixed(2)} ${currency.toUpperCase()}<td><b>${status}</b><td>${buttons}`;
  });
  return html`<table>${rows}</table>`;
}

function supportMessagesOf({ supportMessages, users }: Database): Html {
  const messages = [...supportMessages].reverse();
  if (messages.length === 0) return html`<p>Nobody has written yet.</p>`;
  // The "written" class keeps the line breaks that the sender typed.
  const rows = messages.map(
    ({ userId, text, createdAt }) =>
      html`<tr><td>${timeOf(createdAt)}<td><code>${users.get(userId)?.email}</code><td class="written">${text}`,
  );
  return html`<table>${rows}</table>`;
}

function faultsOf({ active }: FaultList): Html {
  // Each strike lowers times by one and the last removes the order, so this shows the calls still
  // to come.
  const rows = active.map(
    ({ operation, times, ...fault }) =>
      html`<tr><td><b>${operation}</b><td>${describe(fault)}<td>${times === 1 ? 'next call' : `next ${times} calls`}`,
  );
  // The table appears only when something is ordered, the form always. The form's button has no
  // data-post of its own, so a press doesn't count as a button action but submits the form. The
  // field names and the values of "kind" are read by the script, and both have to change together.
  return html`${rows.length > 0 && html`<table>${rows}</table>`}
<form data-post="faults">
<label>The next <input name="times" type="number" min="1" value="1"> calls of
<input name="operation" required placeholder="CreateFollowArtist or *"></label>
<label>are delayed by <input name="delayMs" type="number" min="1" placeholder="0"> ms</label>
<label>and <select name="kind">
<option value="">answered as usual</option>
<option value="drop">get no answer, and nothing is done</option>
<option value="loseAnswer">are carried out, but their answer is lost</option>
<option value="error">fail with this message</option>
<option value="refuse">are refused with this message</option>
<option value="status">answer with this HTTP status</option>
</select> <input name="value" placeholder="message or status"></label>
<button>Order it</button></form>`;
}

function describe({ delayMs, drop, error, refuse, status }: Omit<FaultOrder, 'operation' | 'times'>): string {
  // Each part is either a text or something falsy that the filter drops. A delay of 500 with
  // status 503 reads "500 ms late, HTTP status 503".
  const parts = [
    delayMs && `${delayMs} ms late`,
    drop && (drop === 'answer' ? 'carried out, the answer lost' : 'no answer'),
    status && `HTTP status ${status}`,
    error && `error “${error}”`,
    refuse && `refused with “${refuse}”`,
  ];
  return parts.filter(Boolean).join(', ');
}

function requestsOf({ entries }: RequestLog): Html {
  if (entries.length === 0) return html`<p>The app hasn't asked for anything yet.</p>`;
  // A negative slice takes the end of the log, and as it is a copy, reversing it doesn't disturb
  // the log itself.
  const rows = entries
    .slice(-SHOWN_REQUESTS)
    .reverse()
    .map(
      ({ at, operation, variables, error }) => html`<tr><td>${timeOf(at)}<td><b>${operation}</b>
<td><code>${variables === undefined ? '' : JSON.stringify(variables)}</code>${error && html`<p class="error">${error}</p>`}`,
    );
  return html`<table>${rows}</table>`;
}

/**
 * Shows the time of day without the date, as in "18:00:00", in the time zone of the machine that
 * runs the backend, not the browser's.
 */
function timeOf(moment: string): string {
  return new Date(moment).toLocaleTimeString('en-GB');
}

/**
 * A fan's badge has the base colour of ".people i"; artist and brand override it by the class that
 * peopleOf writes. Below 760 pixels the two columns become one.
 */
const STYLE = new Html(`
:root { color-scheme: light dark; --line: light-dark(#e4ddd6, #37322e); --card: light-dark(#fff, #201d1b);
  --accent: light-dark(#c2410c, #fb923c); }
* { box-sizing: border-box; }
body { margin: 0 auto; padding: 24px; max-width: 1100px; font: 15px/1.45 system-ui, sans-serif;
  background: light-dark(#f6f2ee, #151312); }
header { display: flex; gap: 16px; align-items: center; margin-bottom: 16px; }
h1 { font-size: 24px; margin: 0 auto 0 0; } h2 { font-size: 17px; margin: 0 0 8px; } p { margin: 4px 0 12px; }
main { display: grid; grid-template-columns: 1fr 1fr; gap: 16px; }
section { background: var(--card); border: 1px solid var(--line); border-radius: 16px; padding: 16px 20px; min-width: 0; }
.wide { grid-column: 1 / -1; }
a { color: var(--accent); } small, p { opacity: .75; }
.people { list-style: none; padding: 0; margin: 0; display: grid; gap: 8px;
  grid-template-columns: repeat(auto-fill, minmax(230px, 1fr)); }
.people a { display: block; height: 100%; padding: 10px 14px; border: 1px solid var(--line); border-radius: 12px;
  color: inherit; text-decoration: none; }
.people a:hover, .people a:focus-visible { border-color: var(--accent); }
.people i { font-style: normal; font-size: 12px; padding: 1px 8px; border-radius: 9px; color: #fff; background: #6d5bd0; }
.people i.artist { background: #c2410c; } .people i.brand { background: #0f766e; }
.written { white-space: pre-wrap; }
code { font-size: 13px; overflow-wrap: anywhere; }
table { border-collapse: collapse; width: 100%; margin-bottom: 12px; }
td { padding: 5px 12px 5px 0; border-top: 1px solid var(--line); vertical-align: top; }
td:first-child { white-space: nowrap; } .error { color: var(--accent); opacity: 1; margin: 0; }
article { border-top: 1px solid var(--line); padding: 10px 0; } article button { float: right; }
article ul { margin: 4px 0 0; padding-left: 18px; }
form { display: flex; flex-wrap: wrap; gap: 8px 14px; align-items: center; }
button, input, select { font: inherit; max-width: 100%; padding: 5px 12px; border-radius: 9px; border: 1px solid var(--line); }
button { cursor: pointer; background: var(--accent); color: light-dark(#fff, #151312); border: 0; font-weight: 600; }
input[type=number] { width: 90px; }
@media (max-width: 760px) {
  body { padding: 16px; } section { padding: 12px 14px; } .people a { padding: 8px 10px; }
  .people { grid-template-columns: repeat(auto-fill, minmax(140px, 1fr)); }
  main { grid-template-columns: 1fr; } header { flex-wrap: wrap; } h1 { flex: 1 0 100%; }
  /* A row becomes a paragraph: side by side, long names leave no room for the rest. */
  table, tbody, tr { display: block; } tr { padding: 5px 0; border-top: 1px solid var(--line); }
  td, td:first-child { display: inline; padding: 0 6px 0 0; border: 0; white-space: normal; overflow-wrap: anywhere; }
}`);

/**
 * Clicks and submits are caught at the document, because refreshing replaces what is inside the
 * sections and would lose listeners set there. The form gives up the focus before posting, or the
 * refresh would skip its section as being in use. Choosing "status" with "503" sends status 503 as
 * a number; "error" without a message sends true, for which the fault list puts in its own text. A
 * failed action shows its message, and the page is refreshed either way. The two-second refresh
 * pauses while the tab is hidden and ignores failures.
 */
const SCRIPT = new Html(`
const post = async (path, body) => {
  const answer = await fetch('/dev/' + path, { method: 'POST', body });
  if (!answer.ok) alert((await answer.json()).message);
  await refresh();
};
const refresh = async () => {
  const page = new DOMParser().parseFromString(await (await fetch('/dev')).text(), 'text/html');
  const fresh = page.querySelectorAll('section');
  document.querySelectorAll('section').forEach((section, index) => {
    // What somebody is typing or selecting stays.
    if (section.contains(document.activeElement) && document.activeElement.matches('input, select')) return;
    if (section.innerHTML !== fresh[index].innerHTML) section.innerHTML = fresh[index].innerHTML;
  });
};
document.addEventListener('click', (event) => {
  const button = event.target.closest('button[data-post]');
  if (button) post(button.dataset.post, button.dataset.body);
});
document.addEventListener('submit', (event) => {
  event.preventDefault();
  const { operation, times, delayMs, kind, value } = Object.fromEntries(new FormData(event.target));
  const order = { operation, times: Number(times) };
  if (delayMs) order.delayMs = Number(delayMs);
  if (kind === 'loseAnswer') order.drop = 'answer';
  else if (kind) order[kind] = kind === 'drop' ? true : kind === 'status' ? Number(value) : value || true;
  document.activeElement.blur();
  post('faults', JSON.stringify(order));
});
setInterval(() => { if (!document.hidden) refresh().catch(() => {}); }, 2000);`);
