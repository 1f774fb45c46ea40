import assert from 'node:assert/strict';
import { journey } from './journey';
import { findDiya, goTo, signIn } from './steps';

journey('who opens the app for the first time signs in, pays and plays', async (phone, service) => {
  const diya = findDiya(service);
  const wish = { startsInSeconds: 250, participationFeeInInr: 25, questionCount: 1 };
  const { mcqId, questions } = service.makeQuiz(wish);
  const card = `quizCard.${mcqId}.button`;
  await signIn(phone, diya);

  await phone.press(card);
  // An iPhone draws the checkout inside the app.
  if (phone.os === 'android') {
    phone.settings.checkout = 'cannotOpen';
    await phone.press('payment.pay');
    await phone.see('snackbar', 'Payment failed!');
    phone.settings.checkout = 'pay';
  }
  await phone.press('payment.pay');
  await phone.see('registered.quiz');
  await phone.press('registered.close');

  await phone.press(card, 'Join lobby');
  await phone.see('lobby');
  goTo(phone, service, mcqId, 3);
  await phone.press('play.option', questions[0].right[0]);
  phone.swipe();
  goTo(phone, service, mcqId, 22);
  await phone.see('play.correct');
  goTo(phone, service, mcqId, 31);
  await phone.see('play.end');
  await phone.press('review.overall.5');
  await phone.press('review.submit');
  await phone.see('leaderboard.ownRow');
  await phone.press('leaderboard.share');
  await phone.press('winnerPost.share');
  await phone.until('the picture to be sent', () => phone.keeps('share').file);

  const twoHours = 7200;
  assert.equal(phone.keeps('remoteConfig').timeout, twoHours);
});
