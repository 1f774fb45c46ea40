import type { CheckoutOutcome } from '../packages';
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';
import type { Screen } from '../screens';
import { createInterruptions } from './interruptions';
import { shops, type Counter } from './shops';

const buyer = '9000000002';
const friend = '9000000001';

/** Wants one thing, and does what people do until they read that it is theirs. */
export const money: Road = async (stage) => {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn(buyer);
  const { userId } = phone.player();
  fillWallet(stage, userId);
  const name = pick(random, Object.keys(shops));
  tell(`wants: ${name}`);
  const visit = shops[name](stage);
  const before = paymentsIn(service);
  const countOwn = followPayments(service, userId);

  let isTold = false;
  phone.onMessage(({ message, type }) => {
    if (phone.app.appState.getUser()?.userId !== userId) return;
    if (type === 'success') isTold = true;
    // For want of a connection nobody can say how it stands.
    else if (countOwn() > 0 && !isTold && !message.startsWith('No connection'))
      complain(`reads "${message}", and has paid`);
  });

  let screen: Screen<Counter> | undefined;
  const hasIt = () => isTold || (screen !== undefined && isBought(screen.shown));
  function leave() {
    screen?.leave();
    screen = undefined;
  }
  const { restart, lend } = createInterruptions(stage, phone, { player: buyer, friend, leave });

  if (random() < 0.3) phone.setClock(pick(random, [-20, 20]) * 60_000);
  stage.spoilLines();
  for (let act = 0; act < 14 && !hasIt(); act += 1) {
    // Before a checkout nothing else can be pressed, but the app can be closed.
    while (!phone.isInFront()) await (random() < 0.05 ? restart() : pass(500));
    screen ??= await visit(phone);
    if (hasIt()) break;
    const chance = random();
    if (chance < 0.5) press(stage, phone, screen.shown, pick(random, outcomes));
    else if (chance < 0.65) leave();
    else if (chance < 0.85) await restart();
    else if (chance < 0.92) await lend();
    // Often only a moment later.
    await pass(random() ** 4 * 40_000);
  }

  await stage.mendLines();
  for (let tries = 0; tries < 3 && !hasIt(); tries += 1) {
    leave();
    screen = await visit(phone);
    await pass(5_000);
    if (!hasIt()) press(stage, phone, screen.shown, 'pay');
    await pass(90_000);
  }
  if (!hasIt()) complain(`cannot buy: ${screen?.shown.payment.phase} ${screen?.shown.stands}`);
  // Until no order is open any more.
  await pass(16 * 60_000);
  if (countOwn() !== 1) complain(`has paid ${countOwn()} times`);
  if (paymentsIn(service) - before > countOwn()) complain('somebody else has paid');
};

const isBought = ({ payment, stands }: Counter) =>
  payment.phase === 'paid' || stands === 'registered';

const outcomes = ['pay', 'pay', 'pay', 'fail', 'cancel', 'payUnheard', 'closed'] as const;

/** Presses "Pay", at times twice. A checkout that opens will end so. */
function press(
  { random, tell }: Stage,
  phone: Phone,
  { payment, pay, stands = 'choosing' }: Counter,
  outcome: CheckoutOutcome,
) {
  if (payment.phase !== 'choosing' || stands !== 'choosing') return;
  const { isWalletDisabled, isExtPayDisabled } = payment.info;
  if (!isWalletDisabled && random() < 0.2) payment.selectPaymentPlatform('jx_wallet');
  if (!isExtPayDisabled && random() < 0.2) payment.selectPaymentPlatform('extPay');
  phone.willPay(outcome);
  tell(`presses "Pay ₹${payment.price}": ${payment.info.mode}, would ${outcome}`);
  void pay();
  if (random() < 0.3) void pay();
}

/** Nothing, a part of the price, or plenty. */
function fillWallet({ random, service }: Stage, userId: string) {
  const rupees = pick(random, [0, 20, 1_500]);
  const booking = { _id: 'gift', at: '2027-02-28T10:00:00.000Z', flow: 'refund' } as const;
  service.world.money.wallets.set(userId, [{ ...booking, amount: rupees * 100 }]);
}

/** How often money or Zelks were taken from one player, or from all. */
function paymentsIn({ world: { money } }: Stage['service'], userId?: string) {
  const orders = [...money.orders.values()].filter(
    (order) => (!userId || order.userId === userId) && !/created|failed/.test(order.state),
  );
  const books = userId ? [money.zelks.get(userId) ?? []] : [...money.zelks.values()];
  return orders.length + books.flat().filter(({ flow }) => flow === 'mcq_registration').length;
}

/** Counts from now on. */
function followPayments(service: Stage['service'], userId: string) {
  const before = paymentsIn(service, userId);
  return () => paymentsIn(service, userId) - before;
}
