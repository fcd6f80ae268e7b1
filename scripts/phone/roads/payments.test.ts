import { profileId } from '../../../backend/seed/accounts';
import { expect, test } from '../road';

for (const { operation, as, path, amount, press, done, history, listed } of [
  {
    operation: 'initiateDmBundlePurchase',
    as: 'brandon@fan.test',
    path: `/dm-access?id=${profileId('junobrask')}&bundles=1`,
    press: /One patch cable/,
    done: 'Message input',
    history: '/settings/payment-history',
    listed: '45kr.',
  },
  {
    operation: 'RequestPayout',
    as: 'maren@artist.test',
    path: '/settings/request-payout',
    amount: '100',
    press: 'Confirm',
    done: 'Payout request sent',
    history: '/settings/payout-history',
    listed: '100kr.',
  },
]) {
  test(`${operation}: when the connection breaks before the answer, it is paid once`, async ({
    start,
    backend,
  }) => {
    const phone = await start({ as, path });
    if (amount) await phone.type('Enter amount', amount);
    await backend.fault({ operation, drop: 'answer' });
    await phone.press(press);
    await phone.see(done);
    phone.restart({ path: history });
    await phone.see(listed);
    await phone.rest();
    expect(phone.text().split(` ${listed}`)).toHaveLength(2);
  });
}
