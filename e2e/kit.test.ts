import type { Page } from '@playwright/test';
import { expect, takesPresses, test, type Visit } from './app';

/** A section of the page that shows every piece; the tests use its light half. */
const kit = (section: string): Visit => ({ path: `/icon-preview/kit?show=${section}` });
const light = (page: Page) => page.getByRole('region', { name: 'Light' });

test('a code counts once, however it is entered', async ({ open }) => {
  const half = light(await open(kit('Fields')));
  const code = half.getByLabel('Code', { exact: true });
  const completions = half.getByText(/^Completions/);

  await code.pressSequentially('1234');
  await expect(completions).toHaveText('Completions: 1');
  await half.getByText('Mark as wrong').click();
  await half.getByText('4', { exact: true }).click();
  await half.page().keyboard.press('Backspace');
  await expect(code).toHaveValue('123');
  await expect(completions).toHaveText('Completions: 1');

  await code.fill('');
  await code.evaluate((field) => {
    (field as HTMLInputElement).focus();
    document.execCommand('insertText', false, '56 78');
  });
  await expect(code).toHaveValue('5678');
  await expect(completions).toHaveText('Completions: 2');
});

test('a form sheet asks before it drops what was typed', async ({ open }) => {
  const page = await open(kit('Sheets'));
  await light(page).getByRole('button', { name: 'New post' }).click();
  const sheet = page.getByRole('dialog', { name: 'New post' });
  const publish = sheet.getByRole('button', { name: 'Publish' });

  const place = await publish.boundingBox();
  await publish.click();
  await expect(sheet.getByText('A post needs a title.')).toBeVisible();
  expect(await publish.boundingBox()).toEqual(place);

  const title = sheet.getByLabel('Title');
  await title.fill('Nordlys');
  await sheet.getByRole('button', { name: 'Close' }).click();
  await sheet.getByRole('button', { name: 'Keep writing' }).click();
  await expect(title).toHaveValue('Nordlys');

  const saving = sheet.getByRole('switch', { name: 'Saving' });
  await saving.click();
  await sheet.getByRole('button', { name: 'Close' }).click();
  await expect(sheet.getByText('Discard the post?')).toBeHidden();
  await saving.click();

  await page.keyboard.press('Escape');
  await sheet.getByRole('button', { name: 'Discard' }).click();
  await expect(sheet).toBeHidden();
  await expect(light(page).getByText('Closings: 1')).toBeVisible();
});

test('a dialog acts once', async ({ open }) => {
  const page = await open(kit('Dialogs'));
  await light(page).getByRole('button', { name: 'Delete post' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Delete' }).dblclick();
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(light(page).getByText('Deletions: 1')).toBeVisible();
});

test('the buttons of a dialog stay in sight when its text is too long for the screen', async ({ open }) => {
  const page = await open(kit('Dialogs'));
  await light(page).getByRole('button', { name: 'Delete post' }).first().click();
  await page.setViewportSize({ width: 360, height: 180 });
  const dialog = page.getByRole('dialog');
  await expect(dialog.getByRole('heading')).toBeInViewport();
  await expect(dialog.getByRole('button', { name: 'Delete' })).toBeInViewport({ ratio: 1 });
  await expect(dialog.getByRole('button', { name: 'Keep' })).toBeInViewport({ ratio: 1 });
});

test('an error slides up, is announced, and leaves after three seconds', async ({ open }) => {
  const page = await open(kit('Notices'));
  await light(page).getByRole('button', { name: 'Fail' }).click();
  const notice = light(page).getByRole('alert');
  await expect(notice).toContainText('could not be published');
  const shownAt = Date.now();
  await expect(notice).toBeHidden();
  expect(Date.now() - shownAt).toBeGreaterThan(2500);
});

test('the player bar is back when the last sheet has closed', async ({ open }) => {
  const half = light(await open(kit('Sheets')));
  const bar = half.getByText('Nordlys plays');

  await half.getByRole('button', { name: 'Open the menu' }).dblclick();
  await expect(half.getByText('Menu', { exact: true })).toBeVisible();
  await expect(bar).toBeHidden();

  await half.getByRole('button', { name: 'Report' }).click();
  await half.getByRole('button', { name: 'Close report' }).click();
  await expect(half.getByRole('button', { name: 'Close report' })).toBeHidden();
  await expect(bar).toBeHidden();

  await half.getByRole('button', { name: 'Close menu' }).click();
  await expect(bar).toBeVisible();
});

test('the keyboard stays in an open sheet and comes back', async ({ open }) => {
  const page = await open(kit('Sheets'));
  const opener = light(page).getByRole('button', { name: 'Open the menu' });
  const focused = page.locator(':focus-visible');
  await opener.focus();
  await page.keyboard.press('Enter');
  await expect(light(page).getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(focused).toHaveText('Report');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(focused).toHaveText('Report');
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});

test('a place keeps its own coordinates, and only the newest search counts', async ({ open, backend }) => {
  const half = light(await open(kit('Pickers')));
  const field = half.getByRole('textbox', { name: 'Location' }).first();

  await field.fill('Od');
  await expect(half.getByText('Type at least 3 characters to search')).toBeVisible();

  await backend.fault({ operation: 'PlaceAutocomplete', delayMs: 1500, times: 1 });
  const lateAnswer = half.page().waitForResponse((response) => response.url().includes('input=Ode'));
  await field.pressSequentially('e');
  await field.fill('Aarhus');
  const aarhus = half.getByRole('button', { name: 'Aarhus, Denmark', exact: true });
  await expect(aarhus).toBeVisible();
  await expect(half.getByText('Loading...')).toBeHidden();
  await lateAnswer;
  await expect(half.getByRole('button', { name: 'Odense, Denmark' })).toBeHidden();

  await aarhus.click();
  await expect(field).toHaveValue('Aarhus, Denmark');
  await expect(half.getByText('Coordinates: 56.1629, 10.2039')).toBeVisible();

  await field.fill('At my place');
  await expect(half.getByText('Coordinates: none')).toBeVisible();
  await field.press('Escape');
  await half.getByRole('button', { name: 'Save' }).click();
  await expect(half.getByText('Saved: At my place at 0, 0')).toBeVisible();
});

test('dates before the first are dead, and the year turns', async ({ open }) => {
  const page = await open(kit('Pickers'));
  await light(page).getByRole('button', { name: 'Choose a date' }).click();
  const calendar = page.getByRole('dialog');
  await expect(calendar.getByRole('button', { name: '9 December 2026', exact: true })).toBeDisabled();
  await calendar.getByRole('button', { name: 'Next month' }).click();
  await calendar.getByRole('button', { name: '1 January 2027', exact: true }).click();
  await expect(light(page).getByText('Date: Fri Jan 01 2027')).toBeVisible();
});

test('a menu shows five rows, scrolls to the others and closes at a tap outside', async ({ open }) => {
  const page = await open(kit('Pickers'));
  const opener = light(page).getByRole('button', { name: 'Folk' });
  await opener.click();
  const menu = page.getByRole('dialog');
  await expect(menu.getByRole('button', { name: 'Jazz' })).toBeInViewport();
  await expect(menu.getByRole('button', { name: 'Techno' })).not.toBeInViewport();
  await takesPresses(page);
  await page.mouse.click(5, 5);
  await expect(menu).toBeHidden();

  await opener.click();
  await menu.getByRole('button', { name: 'Techno' }).click();
  await expect(light(page).getByRole('button', { name: 'Techno' })).toBeVisible();
});

test('the keyboard alone is enough', async ({ open }) => {
  const page = await open(kit('Dialogs'));
  const opener = light(page).getByRole('button', { name: 'Delete post' }).first();
  await opener.focus();
  await page.keyboard.press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toBeVisible();

  const focused = page.locator(':focus-visible');
  await page.keyboard.press('Tab');
  await expect(focused).toHaveText('Delete');
  await expect(focused).toHaveCSS('outline-style', 'solid');
  await page.keyboard.press('Tab');
  await page.keyboard.press('Tab');
  await expect(focused).toHaveText('Delete');
  await page.keyboard.press('Escape');
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();
});

test('a long sheet scrolls, and its field and notices lie over the tab bar', async ({ open }) => {
  const half = light(await open(kit('Sheets')));
  await half.getByRole('button', { name: 'Open the comments' }).click();
  // The last ones are drawn when one comes near.
  await half.getByText('Comment 30').scrollIntoViewIfNeeded();
  await half.getByText('Comment 40').scrollIntoViewIfNeeded();
  await half.getByPlaceholder('Write a comment').click();
  await half.getByPlaceholder('Write a comment').press('Enter');
  await expect(half.getByRole('alert')).toContainText('could not be sent');
});
