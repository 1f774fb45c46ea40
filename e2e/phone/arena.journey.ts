import { journey } from './journey';
import { findDiya, signIn } from './steps';

journey(
  'who leaves a new arena is asked, and who pays comes to its lobby',
  async (phone, service) => {
    const diya = findDiya(service);
    await signIn(phone, diya);
    await phone.press('home.feature.arena');
    await phone.press('arenaList.create');
    await phone.press('arenaCreate.feeType');
    await phone.see('popupMenu.1');
    phone.escape();
    await phone.press('arenaCreate.feeType');
    await phone.press('popupMenu.1');
    await phone.press('arenaCreate.create');
    await phone.press('confirmationDialog.confirm');
    await phone.see('arenaPayment.fee', '₹10');
    // The key asks as the bar's button does; no swipe takes the screen away.
    phone.goBack();
    if (phone.os === 'ios') await phone.press('topBar.back');
    await phone.press('confirmationDialog.cancel');
    await phone.press('payment.pay');
    await phone.see('arena.settingUp');
    await phone.see('lobby.code');
  },
);
