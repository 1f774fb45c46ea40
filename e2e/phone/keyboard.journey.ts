import { journey } from './journey';
import { findDiya, signIn } from './steps';

journey('what opens while a field is typed in can be pressed', async (phone, service) => {
  await signIn(phone, findDiya(service));
  await phone.press('home.feature.arena');
  await phone.press('arenaList.create');
  await phone.type('arenaCreate.name', 'Evening');
  await phone.press('arenaCreate.category');
  await phone.press('popupMenu.6');
  await phone.type('arenaCreate.name', 'Evening round');
  await phone.press('arenaCreate.create');
  await phone.press('confirmationDialog.cancel');
});

journey('whoever writes why they leave can still think better of it', async (phone, service) => {
  await signIn(phone, findDiya(service));
  await phone.press('landing.tab.profile');
  await phone.press('home.settings');
  await phone.press('settings.deleteAccount');
  await phone.press('deleteAccount.reason.8');
  await phone.type('deleteAccount.message', 'No time');
  await phone.press('deleteAccount.delete');
  await phone.press('deleteAccount.dialog.keep');
});
