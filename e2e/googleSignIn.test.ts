/*
 * Goes through signing in with Google, whose button opens a consent page where an account is
 * picked by name. `chooseAtGoogle` opens that page and picks in one go; tests that need to do
 * something in between call `pageOpenedBy` themselves. Answers are held back or spoiled on the
 * way, to see what the first page does while it waits and afterwards.
 */
import type { Page } from '@playwright/test';
import { expect, pageOpenedBy, test } from './app';

const google = (page: Page) => page.getByRole('button', { name: 'Continue with Google' });

async function chooseAtGoogle(page: Page, who: string) {
  const consent = await pageOpenedBy(google(page));
  await consent.getByRole('button', { name: who }).click();
}

test('who closes the page stays, and who chooses an account is in', async ({ open }) => {
  const page = await open({ path: '/sign-up' });
  const consent = await pageOpenedBy(google(page));
  // Makes sure that the consent page has been drawn before it's closed, as a person would do it.
  await consent.getByRole('button', { name: 'Cancel' }).waitFor();
  await consent.close();
  await expect(google(page)).toBeEnabled();
  // This account is an artist's, so it's refused here, and the button has to work again for the
  // next choice.
  await chooseAtGoogle(page, 'Maren Skov');
  await expect(page.getByText('This email is not registered as a fan account.')).toBeVisible();
  await chooseAtGoogle(page, 'Brandon Kjær');
  await expect(page).toHaveURL(/feed/);
});

test('somebody new goes on with the sign-up', async ({ open }) => {
  const page = await open({ path: '/sign-up' });
  await chooseAtGoogle(page, 'Somebody new');
  await expect(page.getByText('Finish sign up')).toBeVisible();
});

test('while Google is asked who it was nothing can be pressed, and a failure is told in words for people', async ({
  open,
}) => {
  const page = await open({ path: '/sign-up', language: 'da-DK' });
  let answer = () => {};
  await page.route('**/google/token', async (route) => {
    // Holds the request until the test calls `answer`, so the busy state can be checked without
    // racing the reply.
    await new Promise<void>((resolve) => (answer = resolve));
    await route.fulfill({ status: 502, contentType: 'text/html', body: '<h1>Bad gateway</h1>' });
  });
  const button = page.getByRole('button', { name: 'Fortsæt med Google' });
  const consent = await pageOpenedBy(button);
  await consent.getByRole('button', { name: 'Brandon Kjær' }).click();
  await expect(button).toHaveAttribute('aria-busy', 'true');
  answer();
  // The reply was an HTML page, yet a Danish sentence must be shown and not its content.
  await expect(page.getByText('Du kunne ikke logges ind med Google. Prøv igen.')).toBeVisible();
  await expect(button).toBeEnabled();
});

test('who has gone elsewhere meanwhile is signed in no more', async ({ open, backend }) => {
  const page = await open();
  await page.getByRole('button', { name: 'Fan' }).click();
  await backend.fault({ operation: 'GoogleLogin', delayMs: 2000 });
  // Listening begins before the choice is made, and the promise is awaited only after leaving the
  // page. The late answer has then arrived, and what follows shows that it changed nothing.
  const answered = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('GoogleLogin')),
  );
  await chooseAtGoogle(page, 'Brandon Kjær');
  await expect(google(page)).toBeDisabled();
  await page.getByRole('button', { name: 'Go back' }).click();
  await page.getByRole('button', { name: 'Artist' }).click();
  await answered;
  await expect(google(page)).toBeEnabled();
  await page.getByRole('textbox').fill('maren@artist.test');
  await page.getByRole('button', { name: 'Log in' }).click();
  // Had the late answer still counted, the fan would be signed in instead of the artist being
  // asked for a code.
  await expect(page).toHaveURL(/artist-verify-email/);
});
