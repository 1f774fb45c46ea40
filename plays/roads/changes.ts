/*
 * Runs one randomly picked scene about a purchase that was left open or a wallet that changed
 * behind the player's back. The scenes share a pattern: begin signs in and sets the wallet, an
 * open helper shows a screen, and time is passed in place of waiting for the payment itself. What
 * the screen or a message says is then compared with the orders at the service. Screens opened
 * before closeAtCheckout belong to the closed app, so a scene has to open new ones after it.
 */
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';

/**
 * Callers take at(-1) as the latest order, so this must keep the order in which the service lists
 * them.
 */
const ordersOf = ({ service }: Stage, userId: string) =>
  [...service.world.money.orders.values()].filter((order) => order.userId === userId);

function setWallet({ service, now }: Stage, userId: string, rupees: number) {
  const { wallets } = service.world.money;
  const book = wallets.get(userId) ?? [];
  // Bookings are in hundredths of a rupee, and the balance is their sum. To bring a wallet of ₹100
  // down to ₹20, the amount is 2000 − 10000 = −8000; the earlier bookings stay.
  const amount = rupees * 100 - book.reduce((all, booking) => all + booking.amount, 0);
  const gift = { _id: `gift${now()}`, at: new Date(now()).toISOString(), flow: 'refund', amount };
  wallets.set(userId, [...book, gift as never]);
}

async function visit<Shown>({ pass }: Stage, phone: Phone, name: string, hook: () => Shown) {
  const { navigation, RouteContext } = phone.app;
  navigation.reset([{ name: 'Home' }] as never);
  navigation.push(name as 'Home');
  const screen = phone.look(hook, [[RouteContext, navigation.getCurrentRoute()]] as never);
  // Gives the hook five seconds to load, so callers can read shown at once.
  await pass(5_000);
  return screen;
}

async function begin(stage: Stage, rupees: number) {
  const phone = await stage.takePhone('phone');
  await phone.signIn('9000000002');
  const { userId } = phone.player();
  setWallet(stage, userId, rupees);
  return { phone, userId };
}

/** The system ends the app while its checkout is open, unpaid. */
async function closeAtCheckout({ pass }: Stage, phone: Phone, pay: () => unknown) {
  phone.willPay('closed');
  // Not awaited, since the payment is still open when the app is closed. How the checkout will end
  // has to be set before this press, and is set back to paying at the end for the purchases that
  // follow.
  void pay();
  await pass(2_000);
  phone.close();
  await pass(5_000);
  await phone.open();
  await phone.untilIn();
  await pass(3_000);
  phone.willPay('pay');
}

const openQuiz = (stage: Stage, phone: Phone, mcqId: string) =>
  visit(stage, phone, 'PrizedQuizRegistration', () => phone.app.useRegistration({ mcqId }));

async function openEvent(stage: Stage, phone: Phone) {
  const { quizathonService, useQuizathonRegistration } = phone.app;
  const { quizathonDetails = [] } = await phone.read(() => quizathonService.getQuizathons());
  // The service must offer at least one event, or the next line throws. An event without quizzes
  // gives an empty id for last.
  const [event] = quizathonDetails;
  const quizzes = await phone.read(() => quizathonService.getQuizathonQuizzes(event._id));
  const useEvent = () => useQuizathonRegistration(event);
  return {
    last: quizzes.at(-1)?._id ?? '',
    event: await visit(stage, phone, 'quizathons', useEvent),
  };
}

async function openPack(stage: Stage, phone: Phone, at: number) {
  const { usePayment, saleIdOfPack, sellLifelinePack, lifelinePackService } = phone.app;
  const { lifelinePacks = [] } = await phone.read(lifelinePackService.getLifelinePackList);
  // Picked once, so that the sale id, the price and the thing sold all belong to the same pack.
  const pack = lifelinePacks[at];
  return visit(stage, phone, 'Home', () => {
    const payment = usePayment({ saleId: saleIdOfPack(pack), price: pack.price });
    return { payment, pay: () => payment.pay(sellLifelinePack(pack)) };
  });
}

/** Whoever has left a purchase, or whose wallet was spent elsewhere, pays what they read, and for what they want. */
export const changes: Road = (stage) => {
  // A scene added to the record below is drawn from then on, without being named anywhere else.
  const name = pick(stage.random, Object.keys(scenes));
  stage.tell(name);
  return scenes[name](stage);
};

const scenes: Record<string, Road> = {
  /**
   * ₹20 of the wallet are set aside for a place that was left at its checkout. Soon or late the player tries again,
   * mostly in another way: each press leads to a checkout that takes what they have read, or to a word.
   */
  async 'pays a place in another way'(stage) {
    const { random, pass, tell, complain } = stage;
    const { phone, userId } = await begin(stage, 20);
    // The fee of ₹50 is more than the ₹20 in the wallet, so the wallet alone cannot pay for the
    // place.
    const { mcqId } = stage.service.makeQuiz({
      ...{ startsInSeconds: 7_200, participationFeeInInr: 50 },
    });
    const first = await openQuiz(stage, phone, mcqId);
    await closeAtCheckout(stage, phone, first.shown.onPayAndRegisterPress);
    // Waits for up to 20, 150 or 1,000 seconds.
    await pass(pick(random, [20, 150, 1_000]) * 1_000 * random());
    let screen = await openQuiz(stage, phone, mcqId);
    stage.spoilLines();
    if (random() < 0.3) {
      screen.shown.onPayAndRegisterPress();
      await pass(500 + random() * 3_000);
      screen = await openQuiz(stage, phone, mcqId);
    }
    const change = pick(random, ['adds the pass', 'takes the wallet out', 'changes nothing']);
    tell(change);
    if (change === 'adds the pass') screen.shown.onPassAddOrRemovePress(true);
    if (change === 'takes the wallet out') screen.shown.payment.selectPaymentPlatform('jx_wallet');
    phone.willPay('cancel');
    // Undefined means that no checkout has opened yet; 0 would be a real amount. The checkouts are
    // cancelled, since the scene needs just the sum that the gateway was to take.
    let taken: number | undefined;
    phone.onCheckout(() => (taken = (ordersOf(stage, userId).at(-1)?.gatewayPart ?? 0) / 100));
    for (let tries = 0; tries < 3 && taken === undefined; tries += 1) {
      await pass(1_000 + random() * 20_000);
      // Waits for up to 90 seconds until the player can choose again.
      for (let wait = 0; wait < 90 && screen.shown.payment.phase !== 'choosing'; wait += 1)
        await pass(1_000);
      // Both values are noted before the press, which may change the screen or bring a message. A
      // message without a checkout counts as an answer and leads to the next of three tries.
      const read = screen.shown.payment.info.totalPayableAmount;
      const heard = phone.messages.length;
      tell(`presses "Pay", and reads ₹${read}`);
      screen.shown.onPayAndRegisterPress();
      const isHeard = () => taken !== undefined || phone.messages.length > heard;
      for (let seconds = 0; seconds < 300 && !isHeard(); seconds += 1) await pass(1_000);
      if (taken !== undefined && taken !== read)
        complain(`reads ₹${read}, and the gateway takes ₹${taken}`);
      if (!isHeard()) complain(`has pressed "Pay" in vain, and reads nothing`);
    }
  },

  /** One pack was left at its checkout, unpaid. The player wants another one. */
  async 'wants another pack'(stage) {
    const { phone, userId } = await begin(stage, 0);
    const first = await openPack(stage, phone, 0);
    await closeAtCheckout(stage, phone, first.shown.pay);
    const screen = await openPack(stage, phone, 1);
    void screen.shown.pay();
    await stage.pass(10_000);
    // With a single order in the books, it is the one left unpaid at the first checkout, so there
    // is no payment to confirm.
    if (screen.shown.payment.phase === 'confirming' && ordersOf(stage, userId).length === 1)
      stage.complain('is told that their payment is being confirmed, and has not paid');
  },

  /** In one quiz of an event already. The wallet is to pay the event, and one request fails. */
  async 'pays an event from the wallet'(stage) {
    const { phone, userId } = await begin(stage, 1_500);
    const { last } = await openEvent(stage, phone);
    (await openQuiz(stage, phone, last)).shown.onPayAndRegisterPress();
    await stage.pass(10_000);
    const { event } = await openEvent(stage, phone);
    const line = phone.line as unknown as { carry: (url: string, ...more: unknown[]) => unknown };
    const { carry } = line;
    // Set up after the event has been read, so that just the registration is hit. The first
    // matching request puts the old carry back and then fails as a lost connection does with
    // fetch; a repeated request gets through.
    line.carry = (url, ...more) => {
      if (!url.includes('quizathon/prized/register')) return carry(url, ...more);
      line.carry = carry;
      return Promise.reject(new TypeError('lost'));
    };
    event.shown.onPayAndRegisterPress();
    await stage.pass(30_000);
    // An order with this flow is the proof of payment; the earlier order for the single quiz must
    // not count.
    const hasPaid = ordersOf(stage, userId).some(({ flow }) => flow === 'quizathon');
    if (event.shown.phase === 'registered' && !hasPaid)
      stage.complain('is told to be registered for the event, and has not paid');
  },

  /** An event was left at its checkout, unpaid. The player takes a place in one of its quizzes. */
  async 'leaves an event unpaid'(stage) {
    const { phone, userId } = await begin(stage, 0);
    const { last, event } = await openEvent(stage, phone);
    await closeAtCheckout(stage, phone, event.shown.onPayAndRegisterPress);
    // The wallet is filled after the event was left, so this money can pay for the quiz while the
    // event stays unpaid.
    setWallet(stage, userId, 500);
    (await openQuiz(stage, phone, last)).shown.onPayAndRegisterPress();
    await stage.pass(100_000);
    const said = phone.messages.find((words) => /Quizathon: Payment Success/.test(words));
    if (said) stage.complain(`reads "${said}", and has not paid`);
  },

  /** Zelks from the wallet, which another phone has spent since. */
  async 'buys zelks with a spent wallet'(stage) {
    const { phone, userId } = await begin(stage, 100);
    const { usePayment, saleIdOfZelks, sellZelks } = phone.app;
    const screen = await visit(stage, phone, 'BalancesAndHistory', () =>
      usePayment({ saleId: saleIdOfZelks(50), price: 50, sellsOthers: true, usesWallet: true }),
    );
    // Must come after the screen has loaded with ₹100, so that what it shows is out of date. The
    // mode is then read before the press, as the player saw it: a gatewayPart of 3000 would mean
    // ₹30 taken where the wallet was to pay all.
    setWallet(stage, userId, pick(stage.random, [0, 20]));
    const { mode } = screen.shown.info;
    phone.willPay('pay');
    void screen.shown.pay(sellZelks(50));
    await stage.pass(30_000);
    const taken = (ordersOf(stage, userId).at(-1)?.gatewayPart ?? 0) / 100;
    if (mode === 'jx_wallet' && taken) stage.complain(`reads ₹0, and the gateway takes ₹${taken}`);
  },
};
