import { journey } from './journey';
import { findDiya, goTo, signIn } from './steps';

journey('a start without network recovers by itself', async (phone, service) => {
  const diya = findDiya(service);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 250, players: [diya.userId] });
  await signIn(phone, diya);
  // With them come the keys of the questions.
  const countValues = () => Object.keys(phone.keeps('remoteConfig').active ?? {}).length;
  await phone.until('values of the operators', countValues);

  phone.close();
  phone.setOnline(false);
  phone.settings.isFirebaseReachable = false;
  phone.open();
  await phone.see('home.trouble');
  phone.setOnline(true);
  await phone.see('home.wallet');

  await phone.press(`quizCard.${mcqId}.button`, 'Join lobby');
  await phone.see('lobby');
  goTo(phone, service, mcqId, 3);
  await phone.press('play.option');
});
