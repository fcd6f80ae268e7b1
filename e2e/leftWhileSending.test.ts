import type { Locator, Page } from '@playwright/test';
import { profileId } from '../backend/seed/accounts';
import { seedId } from '../backend/seed/seedId';
import { UPDATE_PLEDGE_MUTATION } from '../src/features/pledges/documents';
import { UPDATE_PROFILE_MUTATION } from '../src/features/profiles/documents';
import {
  bubble,
  button,
  chooseDay,
  chooseFiles,
  expect,
  pressUntil,
  pressUntilGone,
  test,
  writeMessage,
} from './app';
import { countRequests } from './backend';

const BRANDON = 'brandon@fan.test';
const MAREN = 'maren@artist.test';
const JUNO = profileId('junobrask');
const POOL = seedId('pledge Kobolt Kor in a swimming pool');
const PHOTO = 'backend/media/files/uploads/images/photos/piano-keys.jpg';

const ON_ITS_WAY = 'What you sent last is still on its way.';

type End = 'answered' | 'lost' | 'refused';

/**
 * Holds up the next change of this name until it is told how that ends: a lost one is carried out, and only its answer is
 * missing. Of a question, it is the answer that is late.
 */
async function holdUp(page: Page, operation: string) {
  const held = { isHeld: false, end: (_how: End) => {} };
  const outcome = new Promise<End>((resolve) => {
    held.end = resolve;
  });
  await page.route('**/graphql', async (route) => {
    const text = route.request().postData() ?? '';
    if (held.isHeld || !text.includes(` ${operation}(`)) return route.fallback();
    held.isHeld = true;
    const early = text.includes(`query ${operation}(`) && (await route.fetch());
    const how = await outcome;
    if (early) return route.fulfill({ response: early });
    if (how === 'answered') return route.continue();
    if (how === 'refused') return route.fulfill({ json: { errors: [{ message: 'Not today.' }] } });
    await route.fetch();
    await route.abort();
  });
  return held;
}

/** Until what it sends is held up. */
const press = (control: Locator, held: { isHeld: boolean }) =>
  expect(async () => {
    if (!held.isHeld) await control.click({ timeout: 1000 });
    await expect.poll(() => held.isHeld, { timeout: 1000 }).toBe(true);
  }).toPass();

for (const end of ['answered', 'lost'] as const) {
  test(`messages that are being paid aren’t sold again to who leaves and comes back: ${end}`, async ({
    open,
    backend,
  }) => {
    const page = await open({ as: BRANDON, path: `/artist-profile?profileId=${JUNO}` });
    const bundle = button(page, /^One patch cable/);
    await button(page, 'Chat').click();
    await button(page, 'View message bundles').click();
    const purchase = await holdUp(page, 'InitiateDmBundlePurchase');
    await press(bundle, purchase);
    await button(page, 'Go back').click();
    await button(page, 'Chat').click();
    await expect(bundle).toContainText('Buying…');
    await expect(bundle).toBeDisabled();
    purchase.end(end);

    await expect(page.getByLabel('Message input')).toBeEditable();
    expect(await countRequests(backend, 'InitiateDmBundlePurchase')).toBe(1);

    // What was paid for has come, so more can be bought.
    for (const text of ['One', 'Two', 'Three']) {
      await writeMessage(page, text);
      await expect(bubble(page, text)).toBeVisible();
    }
    await page.getByLabel('Message input').fill('Four');
    await button(page, 'Send message').click();
    await button(page, 'Buy').click();
    const next = await holdUp(page, 'InitiateDmBundlePurchase');
    await press(bundle, next);
    next.end('answered');
    await expect(page.getByLabel('Message input').first()).toBeEditable();
    expect(await countRequests(backend, 'InitiateDmBundlePurchase')).toBe(2);
  });
}

/** What is saved: the way to its form, the field, two values one after the other, and what says that they are saved. */
const SAVED: Record<
  string,
  {
    as: string;
    path: string;
    way: string[];
    field: string;
    values: [string, string];
    save: string;
    done: string;
  }
> = {
  UpdateArtistMessageBundles: {
    as: MAREN,
    path: '/settings',
    way: ['Messages settings'],
    field: 'Price',
    values: ['154', '144'],
    save: 'Save',
    done: 'Changes saved',
  },
  UpdateArtistSubscriptionPrice: {
    as: MAREN,
    path: '/settings',
    way: ['Subscription settings'],
    field: 'Amount',
    values: ['99', '49'],
    save: 'Save',
    done: 'Changes saved',
  },
  UpdateProfile: {
    as: BRANDON,
    path: '/feed?activeTab=profile',
    way: ['Edit'],
    field: 'Display name',
    values: ['Brandon K.', 'Brandon Kjær Holm'],
    save: 'Save',
    done: 'Profile updated',
  },
  UpdatePledge: {
    as: BRANDON,
    path: '/my-pledges',
    way: ['Actions', 'Edit'],
    field: 'Pledge title',
    values: ['Kobolt Kor under water', 'Kobolt Kor on the high board'],
    save: 'Save changes',
    done: 'Pledge updated',
  },
};

for (const [operation, { as, path, way, field, values, save, done }] of Object.entries(SAVED)) {
  for (const end of ['answered', 'lost'] as const) {
    test(`the last wish wins, also when the first is slow: ${operation}, ${end}`, async ({
      open,
      backend,
    }) => {
      const page = await open({ as, path });
      const input = page.getByLabel(field, { exact: true }).first();
      const openForm = async () => {
        for (const name of way) await button(page, name).first().click();
        await expect(input).toBeVisible();
      };
      await openForm();
      const first = await holdUp(page, operation);
      await input.fill(values[0]);
      await press(button(page, save), first);
      await page.goBack();
      await openForm();
      await expect(page.getByText(ON_ITS_WAY)).toBeVisible();
      await expect(button(page, save)).toBeDisabled();
      first.end(end);

      await expect(page.getByText(ON_ITS_WAY)).toBeHidden();
      await input.fill(values[1]);
      const lastSent = async () =>
        JSON.stringify((await backend.requests()).findLast((request) => request.operation === operation));
      await expect(async () => {
        await button(page, save).click({ timeout: 1000 });
        await expect.poll(lastSent, { timeout: 2000 }).toContain(values[1]);
      }).toPass();
      await expect(page.getByText(done)).toBeVisible();
    });
  }
}

test('a contribution that is on its way is followed by no other one', async ({ open }) => {
  const page = await open({ as: 'freja@fan.test', path: `/pledge-detail?id=${POOL}&sourceTab=explore` });
  await button(page, 'Pledge').click();
  const first = await holdUp(page, 'CreatePledgeContribution');
  await page.getByLabel('Other amount').fill('200');
  await press(button(page, 'Pledge'), first);
  await page.goBack();
  await expect(button(page, 'Pledge')).toHaveAttribute('aria-busy', 'true');
  first.end('lost');

  await button(page, 'Update pledge').click();
  await page.getByLabel('Other amount').fill('50');
  await button(page, 'Pledge').click();
  await button(page, 'Close').click();
  await expect(page.getByText('650 dkk')).toBeVisible();
});

test('a payout that is on its way isn’t asked for again', async ({ open, backend }) => {
  const page = await open({ as: MAREN, path: '/settings/earnings-payouts' });
  const amount = page.getByPlaceholder('Enter amount');
  await button(page, 'Request payout').click();
  const request = await holdUp(page, 'RequestPayout');
  await amount.fill('100');
  await press(button(page, 'Confirm'), request);
  await page.goBack();
  await button(page, 'Request payout').click();
  await expect(page.getByText(ON_ITS_WAY)).toBeVisible();
  await expect(button(page, 'Confirm')).toBeDisabled();
  request.end('lost');
  await expect(page.getByText('Payout request sent')).toBeVisible();
  await expect(page.getByText('Available balance: 656.50kr.')).toBeVisible();
  expect(await countRequests(backend, 'RequestPayout')).toBe(1);
});

/** What is written anew, and would be lost with its form. */
const WRITTEN: Record<
  string,
  {
    path: string;
    way: string;
    fill: (page: Page) => Promise<void>;
    field: string;
    send: string;
    done: string;
  }
> = {
  CreatePledge: {
    path: '/feed?activeTab=profile',
    way: 'Create',
    async fill(page) {
      await page.getByLabel('Pledge title').fill('Juno in the botanical garden');
      await page.getByLabel('Pledge description').fill('Under the palms, in winter.');
      await page.getByLabel('Amount').fill('1000');
      await chooseDay(page, 'End date');
    },
    field: 'Pledge title',
    send: 'Create pledge',
    done: 'Pledge created',
  },
  CreateContact: {
    path: '/settings',
    way: 'Contact',
    fill: (page) => page.getByLabel('Tell us how we can help').fill('The feed shows one song twice.'),
    field: 'Tell us how we can help',
    send: 'Send',
    done: 'Message sent',
  },
};

for (const [operation, { path, way, fill, field, send, done }] of Object.entries(WRITTEN)) {
  test(`who leaves while it is sent finds the words again until they have arrived: ${operation}`, async ({
    open,
    backend,
  }) => {
    const page = await open({ as: BRANDON, path });
    const input = page.getByLabel(field);
    const sendAndLeave = async () => {
      const request = await holdUp(page, operation);
      await press(button(page, send), request);
      await page.goBack();
      await button(page, way).click();
      await expect(page.getByText(ON_ITS_WAY)).toBeVisible();
      await expect(input).not.toHaveValue('');
      return request;
    };
    await button(page, way).click();
    await fill(page);
    const refused = await sendAndLeave();
    refused.end('refused');
    await expect(page.getByRole('alert').getByText(/Not today|couldn’t send/)).toBeVisible();
    await expect(input).not.toHaveValue('');

    const second = await sendAndLeave();
    second.end('answered');
    await expect(page.getByText(done)).toBeVisible();
    await expect(input).toHaveValue('');
    expect(await countRequests(backend, operation)).toBe(1);
  });
}

test('who leaves the set-up of their profile while it is sent finds it there, and can’t overtake it', async ({
  open,
  backend,
}) => {
  const page = await open({ as: 'lydhavn@brand.test', step: 'artistProfileSetup' });
  const bio = page.getByLabel('Bio');
  const sendAndLeave = async () => {
    const request = await holdUp(page, 'B2bSetup');
    await press(button(page, 'Next'), request);
    await button(page, 'Go back').click();
    await button(page, 'Continue').click();
    await expect(page.getByText(ON_ITS_WAY)).toBeVisible();
    await expect(bio).toHaveValue('Sound by the water.');
    await expect(button(page, 'Next')).toBeDisabled();
    return request;
  };
  await bio.fill('Sound by the water.');
  await button(page, 'Add photo').last().click();
  await chooseFiles(button(page, 'Choose from library'), PHOTO);
  await button(page, 'Done').click();

  const refused = await sendAndLeave();
  refused.end('refused');
  await expect(page.getByText('Not today.')).toBeVisible();
  await expect(bio).toHaveValue('Sound by the water.');

  const arrived = await sendAndLeave();
  arrived.end('answered');
  await expect(page.getByText(ON_ITS_WAY)).toBeHidden();
  await bio.fill('Sound under the water.');
  await pressUntil(button(page, 'Next'), page.getByText('Discover the community'));
  const sent = (await backend.requests()).filter(({ operation }) => operation === 'B2bSetup');
  expect(sent.map(({ variables }) => variables.input)).toMatchObject([
    { bio: 'Sound by the water.' },
    { bio: 'Sound under the water.' },
  ]);
});

test('a late answer with the former prices doesn’t take the place of the new ones', async ({
  open,
  backend,
}) => {
  const page = await open({ as: MAREN, path: '/settings' });
  const price = page.getByLabel('Price').first();
  await button(page, 'Messages settings').click();
  await expect(price).toHaveValue('25');
  await page.goBack();
  const prices = await holdUp(page, 'GetArtistMessageBundles');
  await press(button(page, 'Messages settings'), prices);
  const former = page.waitForResponse((answer) => answer.text().then((text) => text.includes('"price":25')));
  await price.fill('35');
  await button(page, 'Save').click();
  await expect(page.getByText('Changes saved')).toBeVisible();
  prices.end('answered');
  await former;
  const second = await holdUp(page, 'UpdateArtistMessageBundles');
  await press(button(page, 'Save'), second);
  second.end('answered');
  await expect.poll(() => countRequests(backend, 'UpdateArtistMessageBundles')).toBe(2);
  expect(JSON.stringify((await backend.requests()).at(-1)?.variables)).toContain('"price":35');
});

/** What goes along with a new picture, and somebody changes on another phone while that is uploaded. */
const UNTOUCHED: Record<
  string,
  { path: string; opener: string; save: string; text: string; change: object; title: string }
> = {
  UpdateProfile: {
    path: '/edit-profile',
    opener: 'Edit profile picture',
    save: 'Save',
    text: UPDATE_PROFILE_MUTATION,
    change: { input: { profileId: profileId('brandon'), fullName: 'Brandon K.' } },
    title: 'Brandon K.',
  },
  UpdatePledge: {
    path: `/create-pledge?editMode=true&id=${POOL}`,
    opener: 'Edit cover',
    save: 'Save changes',
    text: UPDATE_PLEDGE_MUTATION,
    change: {
      pledgeId: POOL,
      fanProfileId: profileId('brandon'),
      input: {
        title: 'Kobolt Kor under water',
        description: 'Nineteen voices, and no air.',
        targetAmount: 5000,
        endDate: new Date(Date.now() + 7 * 86_400_000).toISOString(),
      },
    },
    title: 'Kobolt Kor under water',
  },
};

for (const [operation, { path, opener, save, text, change, title }] of Object.entries(UNTOUCHED)) {
  test(`what nobody has touched is sent as it is by then: ${operation}`, async ({ open, backend }) => {
    const page = await open({ as: BRANDON, path });
    await button(page, opener).click();
    await chooseFiles(button(page, 'Choose from library'), PHOTO);
    if (operation === 'UpdateProfile') await pressUntilGone(button(page, 'Done'));
    const upload = await holdUp(page, 'GetImageUploadUrl');
    await press(button(page, save), upload);
    await backend.ask(BRANDON, text, change);
    upload.end('answered');
    await expect(page.getByText(/^(Profile|Pledge) updated$/)).toBeVisible();
    const sent = (await backend.requests()).findLast((request) => request.operation === operation);
    expect(JSON.stringify(sent?.variables)).toContain(title);
  });
}
