import { journey } from './journey';
import { findDiya, signIn } from './steps';

const link = (mcqId: string) => `https://vornelle.example/quiz/${mcqId}?action=mcq-detail`;

journey(
  'what once opened the app opens nothing when its player comes back',
  async (phone, service) => {
    const diya = findDiya(service);
    const { mcqId } = service.makeQuiz({ startsInSeconds: 250, players: [diya.userId] });
    await signIn(phone, diya);
    const title = 'Your quiz begins';
    const message = { title, flow: 'mcq_live', clickAction: 'mcq', postId: mcqId };

    /** The system ends the app. Hours later the player opens it by its icon. */
    async function comeBack() {
      phone.close();
      phone.open();
      await phone.see('home.wallet');
      phone.close();
    }

    phone.removeFromRecent();
    phone.open(link(mcqId));
    await phone.see('quizDetail.button', 'Join lobby');
    await comeBack();
    // The same once more, but new.
    phone.open(link(mcqId));
    await phone.see('quizDetail.button', 'Join lobby');

    phone.removeFromRecent();
    phone.receive(message);
    await phone.pressNotification(title);
    await phone.see('lobby');
    await comeBack();
    phone.receive(message);
    await phone.pressNotification(title);
    await phone.see('lobby');
  },
);
