import { profileId } from '../../../backend/seed/accounts';
import { seedId } from '../../../backend/seed/seedId';
import { SCREENS } from '../../screens';
import { expect, test } from '../road';

test('a link in the middle of a sign-up leads back to it, with all that was written', async ({ start }) => {
  const phone = await start({ path: '/sign-up' });
  await phone.press('Continue with Google');
  await phone.choose(/^Somebody new/);
  await phone.type('yourusername', 'nyfan');
  phone.openLink(`rudurivudivi://artist-profile?profileId=${profileId('marenskov')}`);
  await phone.rest();
  await phone.see('Finish sign up');
  expect(phone.text()).toContain('nyfan');
});

const EMAILS = { Fan: 'brandon@fan.test', Artist: 'maren@artist.test', Brand: 'kystlinje@brand.test' };

for (const [kind, email] of Object.entries(EMAILS)) {
  test(`${kind}: the code that one has looked for in the mail can be entered, though Android has ended the app`, async ({
    start,
    backend,
  }) => {
    const phone = await start();
    await phone.press(kind);
    await phone.type('Email', email);
    await phone.press('Log in');
    await phone.see('Verify your email');
    phone.leave();
    await expect.poll(() => phone.handset.secureStorage.get('tolvenrik.awaited-code')).toBeTruthy();
    const [mail] = await backend.mail(email);
    phone.restart();
    await phone.type(/4 digit code/, mail?.code ?? '');
    await phone.see('Feed');
  });
}

test('the set-up of a further profile goes on after a new start, and Back leads to the one in use', async ({
  start,
}) => {
  const phone = await start({ as: 'rasmus@artist.test', path: '/feed?activeTab=profile' });
  await phone.press('Switch account');
  await phone.press('Switch to Lille Elg');
  await phone.press('Maybe later');
  await phone.see('Continue');

  phone.restart();
  await phone.see('Continue');
  expect(await phone.back()).toBe(false);
  await phone.see('Discover');
  await phone.rest();
  phone.restart();
  await phone.see('Discover');
});

test('what one has sent of a profile does not wait for the next one', async ({ start }) => {
  const phone = await start(SCREENS['artist-profile-setup']);
  const kept = () => phone.handset.secureStorage.get('tolvenrik.open-forms');
  await phone.type('Bio', 'Harbour songs.');
  phone.willChoose({ path: 'backend/media/files/uploads/images/photos/cabin.jpg', type: 'image/jpeg' });
  await phone.press('Add photo');
  await phone.press('Choose from library');
  await phone.press('Done');
  await expect.poll(kept).toContain('Harbour songs.');
  await phone.press('Next');
  await phone.see('Subscription set up');
  phone.leave();
  await phone.rest();
  expect(kept()).not.toContain('Harbour songs.');
});

test('half of one profile does not wait in the set-up of the next one', async ({ start }) => {
  const phone = await start({ as: 'lydhavn@brand.test', step: 'artistProfileSetup' });
  await phone.type('Bio', 'Harbour songs.');
  await phone.rest();
  phone.leave();
  await expect
    .poll(() => phone.handset.secureStorage.get('tolvenrik.open-forms'))
    .toContain('Harbour songs.');
  phone.handset.secureStorage.set('tolvenrik.onboarding.profileInSetup', profileId('lilleelg'));
  phone.restart();
  await phone.see('Bio');
  await phone.rest();
  expect(phone.text()).not.toContain('Harbour songs.');
});

const PITCH = seedId('pitch Songs for slow mornings');

for (const { form, field, newer, opener, path, ...visit } of [
  {
    form: 'a pitch',
    field: 'Campaign title',
    newer: 'description',
    opener: 'Create pitch',
    as: 'kystlinje@brand.test',
    path: '/feed?activeTab=marketplace',
  },
  {
    form: 'an application',
    field: 'Write your answer...',
    newer: 'images',
    as: 'rasmus@artist.test',
    path: `/submit-pitch?pitchId=${PITCH}`,
  },
  { form: 'a pledge', field: 'Pledge title', as: 'brandon@fan.test', path: '/create-pledge' },
  {
    form: 'a message to support',
    field: 'Tell us how we can help',
    as: 'brandon@fan.test',
    path: '/settings/contact',
  },
  {
    form: 'a new profile',
    field: 'Bio',
    newer: 'link',
    as: 'lydhavn@brand.test',
    step: 'artistProfileSetup',
  },
  { form: 'a changed profile', field: 'Bio', newer: 'photo', as: 'maren@artist.test', path: '/edit-profile' },
]) {
  test(`half of ${form} is there again after Android has ended the app behind another one`, async ({
    start,
  }) => {
    const phone = await start({ ...visit, path });
    if (opener) await phone.press(opener);
    await phone.type(field, 'Written on the ferry');
    await phone.rest();
    phone.leave();
    await expect
      .poll(() => phone.handset.secureStorage.get('tolvenrik.open-forms'))
      .toContain('Written on the ferry');
    // As an earlier version of the app has kept it, which didn't ask for this yet.
    const { secureStorage } = phone.handset;
    const older = JSON.parse(secureStorage.get('tolvenrik.open-forms') ?? '', (name, value) =>
      name === newer ? undefined : value,
    );
    secureStorage.set('tolvenrik.open-forms', JSON.stringify(older));
    phone.restart({ path });
    if (opener) await phone.press(opener);
    await expect.poll(() => phone.text()).toContain('Written on the ferry');
  });
}

const COMPETITION = {
  as: 'brandon@fan.test',
  path: `/competition-detail?competitionId=${seedId('koboltkor competition Be the twentieth voice 0')}`,
};

test('a recorded entry that could not be sent is there after the app has ended', async ({
  start,
  backend,
}) => {
  const phone = await start(COMPETITION);
  await phone.press('Participate');
  await phone.press('Audio');
  await phone.press('Record audio');
  await phone.press('Start recording');
  await phone.press('Pause recording');
  await phone.press('Done');
  phone.setOnline(false);
  await phone.press('Post');
  await phone.press('OK');
  phone.leave();
  await phone.rest();

  phone.setOnline(true);
  phone.restart(COMPETITION);
  await phone.press('Participate');
  await phone.see('Audio Preview');
  await phone.press('Post');
  await phone.press('OK');
  const entries = async () =>
    (await backend.requests()).filter(({ operation }) => operation === 'CreateEntry');
  expect(await entries()).toHaveLength(1);
  await phone.press('Participate');
  await phone.see('Choose what to upload');
});
