import type { Locator, Page } from '@playwright/test';
import { button, expect, pressUntil, test } from './app';
import type { Backend } from './backend';

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const phoneField = (page: Page) => page.getByLabel('Phone number');

/** As people do it, who tap a field before they type. */
async function type(page: Page, field: Locator, text: string) {
  await field.tap();
  await page.keyboard.type(text);
}

async function signIn(page: Page, backend: Backend, email: string) {
  await type(page, page.getByRole('textbox'), email);
  await button(page, 'Log in').click();
  await expect(heading(page, 'Verify your email')).toBeVisible();
  await typeCode(page, backend, email);
}

async function typeCode(page: Page, backend: Backend, email: string) {
  const [mail] = await backend.mail(email);
  await page.getByLabel('Please enter the 4 digit code sent to').pressSequentially(mail?.code ?? '');
}

async function fillInSignUp(page: Page, username: string, stageName: string) {
  await type(page, page.getByLabel('Username'), username);
  await type(page, page.getByLabel('Stage name'), stageName);
  await type(page, page.getByRole('textbox', { name: 'Location' }), 'Aarhus');
  await button(page, 'Aarhus, Denmark').click();
}

async function chooseCountry(page: Page, from: string, to: string) {
  await button(page, `Select Country: ${from}`).click();
  await button(page, to).click();
}

async function fillInLinks(page: Page, ...links: [string, string]) {
  await page.getByLabel('Link 1').fill(links[0]);
  await page.getByLabel('Link 2').fill(links[1]);
}

test('a new artist applies', async ({ open, backend }) => {
  const page = await open();
  await button(page, 'Artist').click();
  await signIn(page, backend, 'hopeful@example.org');
  await expect(heading(page, 'Finish sign up')).toBeVisible();
  await fillInSignUp(page, 'hopeful', 'The Hopeful');
  await button(page, 'Sign up').click();
  await expect(heading(page, "You're all set!")).toBeVisible();
  await button(page, 'Continue').click();

  await expect(button(page, 'Next')).toBeDisabled();
  await phoneField(page).fill('+44 20 7946 0958');
  await expect(phoneField(page)).toHaveValue('2079460958');
  await expect(button(page, 'Next')).toBeEnabled();
  await chooseCountry(page, 'United Kingdom', 'Denmark');
  await expect(phoneField(page)).toHaveValue('20794609');
  await button(page, 'Next').click();

  await fillInLinks(page, 'https://music.example/Hopeful', 'music.example/hopeful/');
  await button(page, 'Submit').click();
  await expect(page.getByText('Please enter unique links')).toBeVisible();
  await fillInLinks(page, 'https://Music.example/Hopeful/', 'ftp://music.example/Demo');
  await pressUntil(button(page, 'Submit'), page.getByText('Please enter valid URLs for all links'));
  await page.getByLabel('Link 2').fill('video.example/watch?v=aBcD');
  await backend.fault({ operation: 'ArtistAccountValidation', drop: 'answer' });
  await pressUntil(button(page, 'Submit'), heading(page, 'We’ve received your application'));
  await page.reload();
  await expect(heading(page, 'We’ve received your application')).toBeVisible();
  const controlRoom = await page.context().newPage();
  await controlRoom.goto(`${backend.url}/dev`);
  const application = controlRoom.getByRole('article').filter({ hasText: 'The Hopeful' });
  await expect(application).toContainText('+4520794609');
  await expect(application.getByRole('listitem')).toHaveText([
    'music.example/Hopeful',
    'video.example/watch?v=aBcD',
  ]);

  await button(page, 'Back to start').click();
  await expect(button(page, 'Artist')).toBeVisible();
});

test('an artist gets in once the application is approved', async ({ open, backend }) => {
  const page = await open({ path: '/artist-sign-up' });
  await signIn(page, backend, 'sonja@artist.test');
  await expect(
    page.getByText('Your artist account needs admin approval before you can log in.'),
  ).toBeVisible();

  const controlRoom = await page.context().newPage();
  await controlRoom.goto(`${backend.url}/dev`);
  const application = controlRoom.getByRole('article').filter({ hasText: 'Sonja Tvede' });
  await application.getByRole('button', { name: 'Approve' }).click();
  await expect(application).toHaveCount(0);

  await button(page, 'Resend').click();
  await expect.poll(async () => (await backend.mail('sonja@artist.test')).length).toBe(2);
  await typeCode(page, backend, 'sonja@artist.test');
  await expect(heading(page, 'Stay in the loop')).toBeVisible();
});

test('who stopped half-way goes on, and a fan is no artist', async ({ open, backend }) => {
  const page = await open({ path: '/artist-sign-up' });
  await signIn(page, backend, 'emil@artist.test');
  await expect(heading(page, "You're all set!")).toBeVisible();

  const fan = await open({ path: '/artist-sign-up' });
  await signIn(fan, backend, 'brandon@fan.test');
  await expect(fan.getByText('Fan accounts cannot log in to artist accounts.')).toBeVisible();

  const artist = await open({ path: '/artist-sign-up' });
  await signIn(artist, backend, 'maren@artist.test');
  await expect(artist).toHaveURL(/\/feed$/);
});

test('one more artist profile is applied for beside the one in use', async ({ open, backend }) => {
  const session = await backend.session('maren@artist.test');
  const page = await open({
    as: session,
    step: 'complete',
    path: '/artist-finish-sign-up?source=add-artist',
  });
  await expect(heading(page, 'Register a new artist account')).toBeVisible();
  await fillInSignUp(page, 'nightferry', 'Night Ferry');
  await button(page, 'Sign up').click();
  await button(page, 'Continue').click();
  await chooseCountry(page, 'United Kingdom', 'Albania');
  await phoneField(page).fill('672123456');
  await button(page, 'Next').click();
  await expect(heading(page, 'Help us verify your artist profile')).toBeVisible();

  await page.reload();
  await fillInLinks(page, 'music.example/NightFerry', 'ferry.example');
  await backend.fault({ operation: 'ArtistAccountValidation', refuse: 'Not now.', times: 1 });
  await button(page, 'Submit').click();
  await expect(page.getByText('Not now.')).toBeVisible();
  await pressUntil(button(page, 'Submit'), heading(page, 'We’ve received your application'));

  const sent = (await backend.requests()).findLast(
    ({ operation }) => operation === 'ArtistAccountValidation',
  );
  expect(sent?.variables.input).toMatchObject({ phone_number: '+355672123456' });
  expect(sent?.variables.input).not.toMatchObject({ profileId: session.user.profileId });
  await expect(button(page, 'Back to start')).toHaveCount(0);
  await button(page, 'Back to Tolvenrik').click();
  await expect(page.getByRole('tab', { name: 'Feed, selected' })).toBeVisible();
  const saved = await page.evaluate(() => localStorage.getItem('tolvenrik.session'));
  expect(JSON.parse(saved ?? '').state.session.user.profileId).toBe(session.user.profileId);
});
