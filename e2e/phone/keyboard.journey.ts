import { journey } from './journey';
import { fillLogin, findDiya, signIn, visit } from './steps';

journey('what opens while a field is typed in can be pressed', async (phone, service) => {
  const diya = findDiya(service);
  await visit(phone);
  await phone.press('home.feature.arena');
  await phone.type('arenaList.code', 'ABCD');
  await phone.press('arenaList.create');
  await phone.press('askForLogin.login');
  await fillLogin(phone, diya);
  await phone.type('arenaCreate.name', 'Evening');
  await phone.press('arenaCreate.category');
  await phone.press('popupMenu.6');
  await phone.write('Evening round');
  await phone.press('arenaCreate.feeType');
  await phone.press('popupMenu.1');
  await phone.press('arenaCreate.create');
  await phone.press('confirmationDialog.cancel');
  phone.goBack();
  await phone.press('home.feature.arena');
  await phone.type('arenaList.code', 'ABCD');
  await phone.press('arenaList.category');
  await phone.press('popupMenu.1');
  await phone.see('arenaList.category', 'Culture');
});

journey('nobody has to close the keyboard to go on', async (phone, service) => {
  await signIn(phone, findDiya(service));
  await phone.press('landing.tab.profile');
  await phone.press('home.settings');
  await phone.press('settings.edit');
  await phone.type('settings.editSheet.interests', 'films');
  await phone.press('settings.editSheet.birthday');
  await phone.press('datePicker.1');
  await phone.press('settings.save');
  await phone.press('settings.deleteAccount');
  await phone.press('deleteAccount.reason.8');
  await phone.type('deleteAccount.message', 'No time');
  await phone.press('deleteAccount.delete');
  await phone.press('deleteAccount.dialog.keep');
  phone.goBack();
  await phone.see('settings');
  phone.goBack();

  await phone.press('landing.tab.practice');
  await phone.press('practice.viewAll');
  await phone.press('practiceCategories.create');
  await phone.type('createQuiz.title', 'Rivers');
  await phone.type('createQuiz.description', 'Of India');
  await phone.press('createQuiz.next');
  await phone.press('createQuiz.addQuestion');
  await phone.type('questionEditor.explanation', 'It flows past the Taj Mahal');
  await phone.press('questionEditor.explanationMedia');
  await phone.press('popupMenu.0');
  await phone.press('imageUploader.select');
});
