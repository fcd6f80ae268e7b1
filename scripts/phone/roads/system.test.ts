import { test } from '../road';

test('the app speaks the language that the phone changes to', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.see('Discover');
  phone.setLanguage('da-DK');
  await phone.see('Opdag');
});

test('what was open in a tunnel loads at its end', async ({ start }) => {
  const phone = await start({ as: 'brandon@fan.test' });
  await phone.see('Discover');
  phone.setOnline(false);
  await phone.press('Explore');
  await phone.see('Trending artists');
  phone.setOnline(true);
  await phone.see('Sinus & Sauna');
});
