import assert from 'node:assert/strict';
import { journey } from './journey';
import { findDiya, signIn } from './steps';

journey(
  'who loses the checkout to an SMS code pays a minute later, once, and is in the quiz',
  async (phone, service) => {
    const diya = findDiya(service);
    const { mcqId } = service.makeQuiz({ startsInSeconds: 250, participationFeeInInr: 25 });
    await signIn(phone, diya);
    await phone.press(`quizCard.${mcqId}.button`);
    // An iPhone draws the checkout inside the app, and leaves it there.
    if (phone.os === 'android') {
      phone.settings.checkout = 'takenAway';
      await phone.press('payment.pay');
      // The screen says so only some seconds later.
      await phone.until('the checkout to be missed', () =>
        phone.keeps('AsyncStorage').openPayments?.includes('endedAt'),
      );
      await phone.see('payment.confirming');
      service.shiftClock(60_000);
      phone.leave();
      phone.open();
      await phone.see(
        'snackbar',
        'No payment has reached us. If you have not paid yet, please try again.',
      );
      phone.settings.checkout = 'pay';
    }
    await phone.press('payment.pay');
    await phone.see('registered.quiz');
    const orders = [...service.world.money.orders.values()];
    const ofDiya = orders.filter(({ userId }) => userId === diya.userId);
    assert.deepEqual(
      ofDiya.map(({ state }) => state),
      ['delivered'],
    );
  },
);
