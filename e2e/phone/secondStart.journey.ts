import { journey } from './journey';
import { findDiya, signIn } from './steps';

const link = (path: string) => `https://vornelle.example/${path}`;

journey('the phone remembers its player for links and messages', async (phone, service) => {
  const diya = findDiya(service);
  const { mcqId } = service.makeQuiz({ startsInSeconds: 250, players: [diya.userId] });
  await signIn(phone, diya);

  phone.close();
  phone.open(link(`quiz/${mcqId}?action=mcq-detail`));
  await phone.see('quizDetail.button', 'Join lobby');
  phone.goBack();
  await phone.see('home.wallet');
  phone.leave();
  phone.open(link('x?action=knockout_detail'));
  await phone.see('knockout.play');

  phone.close();
  phone.lock();
  const title = 'Your quiz begins';
  phone.receive({ title, flow: 'mcq_live', clickAction: 'mcq', postId: mcqId });
  await phone.pressNotification(title);
  await phone.see('lobby');

  phone.close();
  phone.pressDrawnMessage({ flow: 'pass' });
  await phone.see('passDetail');
});
