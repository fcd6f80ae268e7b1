import type { Page } from '@playwright/test';
import { button, expect, pressUntil, test } from './app';
import type { Backend } from './backend';

const codeField = (page: Page) => page.getByLabel('Please enter the 4 digit code sent to');
const newestCode = async (backend: Backend, email: string) => (await backend.mail(email))[0]?.code ?? '';
const wrong = (code: string) => (code === '0000' ? '1111' : '0000');

async function askForCode(page: Page, email: string) {
  await page.getByRole('textbox').fill(email);
  await button(page, 'Log in').click();
  await expect(page.getByRole('heading', { name: 'Verify your email' })).toBeVisible();
}

async function signIn(page: Page, backend: Backend, email: string) {
  await askForCode(page, email);
  await codeField(page).pressSequentially(await newestCode(backend, email));
}

async function fillInSignUp(page: Page, username: string) {
  await page.getByLabel('Username').fill(username);
  await page.getByRole('textbox', { name: 'Location' }).fill('Aarhus');
  await button(page, 'Aarhus, Denmark').click();
}

/** How often a screen with this heading has been opened since, also if it is gone again. */
async function countOpenings(page: Page, heading: string): Promise<() => Promise<number>> {
  const openings = await page.evaluateHandle((text) => {
    const count = { value: 0 };
    const isHeading = (element: Element) => element.role === 'heading' || /^H\d$/.test(element.tagName);
    new MutationObserver((changes) => {
      for (const node of changes.flatMap(({ addedNodes }) => Array.from(addedNodes))) {
        if (!(node instanceof Element)) continue;
        const found = [node, ...Array.from(node.querySelectorAll('*'))].filter(
          (element) => isHeading(element) && element.textContent === text,
        );
        count.value += found.length;
      }
    }).observe(document.body, { childList: true, subtree: true });
    return count;
  }, heading);
  return () => openings.evaluate(({ value }) => value);
}

test('a new fan gets from an address to the first step after the sign-up', async ({ open, backend }) => {
  const page = await open();
  await button(page, 'Fan').click();
  await expect(page.getByRole('heading', { name: 'Sign up or log in' })).toBeVisible();
  await expect(button(page, 'Log in')).toBeDisabled();
  await askForCode(page, ' New.Fan@Example.org ');
  await expect(page.getByText('new.fan@example.org')).toBeVisible();

  const firstCode = await newestCode(backend, 'new.fan@example.org');
  await codeField(page).pressSequentially(wrong(firstCode));
  await expect(page.getByText('Invalid verification code.')).toBeVisible();
  await expect(codeField(page)).toHaveValue('');
  const countFinishScreens = await countOpenings(page, 'Finish sign up');
  await button(page, 'Resend').click();
  await expect.poll(async () => (await backend.mail('new.fan@example.org')).length).toBe(2);
  await codeField(page).pressSequentially(await newestCode(backend, 'new.fan@example.org'));

  await expect(page.getByRole('heading', { name: 'Finish sign up' })).toBeVisible();
  await backend.fault({ operation: 'PlaceDetails', delayMs: 1500, times: 2 });
  await fillInSignUp(page, 'My Name');
  await expect(page.getByLabel('Username')).toHaveValue('myname');
  await button(page, 'Sign up').click();
  await button(page, 'Saving').click({ force: true });

  await expect(page).toHaveURL(/\/notifications$/);
  const signUps = (await backend.requests()).filter(({ operation }) => operation === 'FanSignUp');
  expect(signUps).toHaveLength(1);
  expect(signUps[0]?.variables.input).toMatchObject({ username: 'myname', location: 'Aarhus, Denmark' });
  expect(await countFinishScreens()).toBe(1);
  await page.reload();
  await expect(page).toHaveURL(/\/notifications$/);
});

test('a fan far away finds their city; while nobody can search, what they type is enough', async ({
  open,
  backend,
}) => {
  const page = await open({ path: '/sign-up' });
  await signIn(page, backend, 'far.away@example.org');
  const location = page.getByRole('textbox', { name: 'Location' });
  await location.fill('sao paulo');
  await expect(button(page, 'São Paulo, Brazil')).toBeVisible();

  await backend.fault({ operation: 'PlaceAutocomplete', status: 500, times: 99 });
  await page.getByLabel('Username').fill('faraway');
  await pressUntil(button(page, 'Sign up'), page.getByText('Choose your location from the suggestions'));
  await location.fill('Paraty');
  await expect(page.getByText("Places can't be searched right now.")).toBeVisible();
  await button(page, 'Close location suggestions').click({ position: { x: 5, y: 5 } });
  await pressUntil(button(page, 'Sign up'), page.getByText('Stay close to your favorite artists'));
  const [signUp] = (await backend.requests()).filter(({ operation }) => operation === 'FanSignUp');
  expect(signUp?.variables.input).toMatchObject({ location: 'Paraty', latitude: 0, longitude: 0 });
});

test('a refused sign-up says why and changes nothing; signing out is for good', async ({ open, backend }) => {
  const page = await open({ path: '/sign-up' });
  await signIn(page, backend, 'second@example.org');
  await fillInSignUp(page, 'brandon');
  await button(page, 'Sign up').click();
  await expect(page.getByText('This username is taken. Please choose another one.')).toBeVisible();

  await page.getByLabel('Username').fill('second');
  await backend.fault({ operation: 'FanSignUp', refuse: 'Not today.', times: 1 });
  await pressUntil(button(page, 'Sign up'), page.getByText('Not today.'));
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Finish sign up' })).toBeVisible();

  // Whoever leaves while the sign-up is on its way isn't led anywhere by its answer.
  await fillInSignUp(page, 'second');
  await backend.fault({ operation: 'FanSignUp', delayMs: 1000, times: 1 });
  const answer = page.waitForResponse((response) =>
    Boolean(response.request().postData()?.includes('FanSignUp')),
  );
  await button(page, 'Sign up').click();
  await button(page, 'Sign out').click();
  await expect(button(page, 'Fan')).toBeVisible();
  await answer;
  await expect(button(page, 'Fan')).toBeVisible();
  await page.reload();
  await expect(button(page, 'Fan')).toBeVisible();
});

test('who has left a screen is led nowhere by its answer, and signed in by none', async ({
  open,
  backend,
}) => {
  const page = await open();
  const answerTo = (operation: string) =>
    page.waitForResponse((response) => Boolean(response.request().postData()?.includes(operation)));

  await backend.fault({ operation: 'SendOtp', delayMs: 1000 });
  await button(page, 'Fan').click();
  await page.getByRole('textbox').fill('brandon@fan.test');
  const codeSent = answerTo('SendOtp');
  await button(page, 'Log in').click();
  await button(page, 'Go back').click();
  await button(page, 'Artist').click();
  await codeSent;
  await page.getByRole('textbox').pressSequentially('maren@artist.test');
  await askForCode(page, 'maren@artist.test');

  await backend.fault({ operation: 'ArtistLogin', delayMs: 1000 });
  const codeChecked = answerTo('ArtistLogin');
  await codeField(page).pressSequentially(await newestCode(backend, 'maren@artist.test'));
  await button(page, 'Go back').click();
  await codeChecked;
  await askForCode(page, 'maren@artist.test');
});

test('who took the wrong kind of account starts over, also on another phone', async ({ open, backend }) => {
  const email = 'mistaken@example.org';
  const page = await open();
  await button(page, 'Brand').click();
  await signIn(page, backend, email);
  await expect(page.getByRole('heading', { name: 'Never miss an update' })).toBeVisible();
  await button(page, 'Sign out').click();

  await button(page, 'Artist').click();
  await signIn(page, backend, email);
  await page.getByLabel('Stage name').fill('Nobody');
  await fillInSignUp(page, 'nobody');
  await button(page, 'Sign up').click();
  await expect(page.getByRole('heading', { name: "You're all set!" })).toBeVisible();

  const other = await open({ path: '/sign-up' });
  await signIn(other, backend, email);
  await expect(other.getByRole('heading', { name: 'Finish sign up' })).toBeVisible();

  await button(page, 'Sign out').click();
  await expect(button(page, 'Fan')).toBeVisible();
});

test('after a few wrong tries, it takes two codes to get in', async ({ open, backend }) => {
  const page = await open({ path: '/sign-up' });
  const email = 'guesser@example.org';
  await askForCode(page, email);
  const code = await newestCode(backend, email);
  for (let tries = 1; tries <= 5; tries += 1) {
    await codeField(page).pressSequentially(wrong(code));
    await expect(codeField(page)).toHaveValue('');
  }
  await codeField(page).pressSequentially(code);
  await expect(page.getByText('After so many wrong tries, please ask for one more.')).toBeVisible();
  await button(page, 'Resend').click();
  await expect.poll(async () => (await backend.mail(email)).length).toBe(2);
  await codeField(page).pressSequentially(await newestCode(backend, email));
  await expect(page.getByRole('heading', { name: 'Finish sign up' })).toBeVisible();
});

test('a code lets in whose first answer got lost, too', async ({ open, backend }) => {
  const page = await open({ path: '/sign-up' });
  await askForCode(page, 'brandon@fan.test');
  const code = await newestCode(backend, 'brandon@fan.test');
  await backend.fault({ operation: 'FanLogin', drop: 'answer' });
  await codeField(page).pressSequentially(code);
  await expect(codeField(page)).toHaveValue('');
  await codeField(page).pressSequentially(code);
  await expect(page).toHaveURL(/\/feed$/);
});

test('who has an account goes on where it belongs', async ({ open, backend }) => {
  const fan = await open({ path: '/sign-up' });
  await signIn(fan, backend, 'brandon@fan.test');
  await expect(fan).toHaveURL(/\/feed$/);

  const brand = await open();
  await button(brand, 'Brand').click();
  await expect(brand.getByRole('heading', { name: 'Log in' })).toBeVisible();
  await signIn(brand, backend, 'lydhavn@brand.test');
  await expect(brand).toHaveURL(/\/notifications$/);

  const artist = await open({ path: '/sign-up' });
  await signIn(artist, backend, 'maren@artist.test');
  await expect(artist.getByText('This email is not registered as a fan account.')).toBeVisible();
});
