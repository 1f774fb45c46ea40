import { journey } from './journey';
import { findDiya, signIn } from './steps';

journey('going back takes one thing away at a time', async (phone, service) => {
  await signIn(phone, findDiya(service));
  await phone.press('home.wallet');
  await phone.press('balances.zelks');
  await phone.press('balances.buyZelks');
  await phone.type('buyZelks.amount', '50');
  // Android's key closes the keyboard first. An iPhone's finger does not reach the screen below a sheet.
  phone.goBack();
  await phone.type('buyZelks.amount', '60');
  await phone.pullDown('bottomSheet.handle');
  // The keyboard has gone with it: the page takes the next press, and the next way back.
  await phone.press('balances.wallet');
  phone.goBack();
  await phone.see('home.wallet');

  await phone.press('landing.tab.profile');
  await phone.press('profile.moreLifelines');
  // Only its own buttons close this one.
  await phone.pullDown('bottomSheet.handle');
  await phone.press('lifelinePacks.later');
  await phone.press('landing.tab.compete');
});
