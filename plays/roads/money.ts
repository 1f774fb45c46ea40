import { freePaise } from '../../service/money/books';
import { lifelinePacks } from '../../service/money/lifelinePacks';
import type { Order } from '../../service/money/state';
import type { CheckoutOutcome } from '../packages';
import type { Phone } from '../phone';
import type { Road, Stage } from '../play';
import { pick } from '../random';
import type { Screen } from '../hooks';
import { createInterruptions } from '../parts/interruptions';
import { openPack, shops, type Counter, type Visit } from '../parts/shops';

const buyer = '9000000002';
const friend = '9000000001';

/** What somebody wants, and how far they are. */
type Wish = {
  visit: Visit;
  /** As messages call it, and its price in paise, where there are several. */
  name?: string;
  price?: number;
  /** They have read that it is theirs. */
  isTold?: boolean;
  /** What the gateway is to take, in rupees, as they have read when they pressed "Pay" and the wallet was known. */
  read?: number;
};

/** Wants one thing, and does what people do until they read that it is theirs. */
export const money: Road = (stage) => {
  const name = pick(stage.random, Object.keys(shops));
  stage.tell(`wants: ${name}`);
  return buy(stage, [{ visit: shops[name](stage) }]);
};

/** Wants several things, one soon after the other. All of them raise the same number. */
export const packs: Road = (stage) => {
  const wishes = lifelinePacks.map(({ lifelineCount, price }, at) => ({
    visit: openPack(at),
    name: `${lifelineCount} lifelines`,
    price: price * 100,
    place: stage.random(),
  }));
  return buy(
    stage,
    wishes.sort((one, other) => one.place - other.place),
  );
};

async function buy(stage: Stage, wishes: Wish[]): Promise<void> {
  const { random, service, pass, tell, complain } = stage;
  const phone = await stage.takePhone('phone');
  await phone.signIn(buyer);
  const { userId } = phone.player();
  const { wallets, orders } = service.world.money;
  /** Nothing, a part of the price, or plenty. Money that is set aside for an order stays. */
  function changeWallet() {
    const rupees = pick(random, [0, 20, 1_500]);
    const change = rupees * 100 - freePaise(service.world, userId);
    const booking = { _id: 'gift', at: '2027-02-28T10:00:00.000Z', flow: 'refund' } as const;
    wallets.set(userId, [...(wallets.get(userId) ?? []), { ...booking, amount: change }]);
    tell(`has ₹${rupees} in the wallet`);
  }
  changeWallet();
  const before = paymentsIn(service);
  const own = paymentsIn(service, userId);
  const count = ({ price }: Wish) => paymentsIn(service, userId, price) - (price ? 0 : own);

  let wish = wishes[0];
  phone.onMessage(({ message, type }) => {
    if (phone.app.appState.getUser()?.userId !== userId) return;
    const meant = wishes.find(({ name }) => name && message.startsWith(name)) ?? wish;
    const isPaid = count(meant) > 0;
    if (type === 'success' && !isPaid) complain(`reads "${message}", and has not paid`);
    if (type === 'success') meant.isTold = true;
    // For want of a connection nobody can say how it stands.
    else if (isPaid && !meant.isTold && !message.startsWith('No connection'))
      complain(`reads "${message}", and has paid`);
  });
  phone.onCheckout((orderId) => {
    const order = [...orders.values()].find(({ gatewayOrderId }) => gatewayOrderId === orderId);
    const taken = (order?.gatewayPart ?? 0) / 100;
    const { read } = wishes.find(({ price }) => price === order?.price) ?? wish;
    if (read !== undefined && read !== taken)
      complain(`reads ₹${read}, and the gateway takes ₹${taken}`);
  });

  let screen: Screen<Counter> | undefined;
  const hasIt = () => {
    if (screen && isBought(screen.shown)) wish.isTold = true;
    return wish.isTold === true;
  };
  function leave() {
    screen?.leave();
    screen = undefined;
  }
  /** Whether anything is left to wish for. */
  function goOn(): boolean {
    const next = hasIt() ? wishes.find(({ isTold }) => !isTold) : wish;
    if (next && next !== wish) {
      leave();
      tell(`wants: ${next.name}`);
      wish = next;
    }
    return next !== undefined;
  }
  const { restart, lend } = createInterruptions(stage, phone, { player: buyer, friend, leave });

  if (random() < 0.3) phone.setClock(pick(random, [-20, 20]) * 60_000);
  stage.spoilLines();
  for (let act = 0; act < 10 + 4 * wishes.length && goOn(); act += 1) {
    // Before a checkout nothing else can be pressed, but the app can be closed.
    while (!phone.isInFront()) await (random() < 0.05 ? restart() : pass(500));
    screen ??= await wish.visit(phone);
    if (!goOn() || !screen) continue;
    const chance = random();
    if (chance < 0.5) await press(stage, phone, wish, screen, pick(random, outcomes));
    else if (chance < 0.65) leave();
    else if (chance < 0.85) await restart();
    else if (chance < 0.9) await lend();
    else if (chance < 0.95 && screen.shown.payment.phase === 'choosing') changeWallet();
    else {
      leave();
      wish = pick(random, wishes);
    }
    // Often only a moment later.
    await pass(random() ** 4 * 40_000);
  }

  await stage.mendLines();
  for (let tries = 0; tries < 3 * wishes.length && goOn(); tries += 1) {
    leave();
    screen = await wish.visit(phone);
    await pass(5_000);
    if (!hasIt()) await press(stage, phone, wish, screen, 'pay');
    await pass(90_000);
  }
  if (goOn()) complain(`cannot buy: ${screen?.shown.payment.phase} ${screen?.shown.stands}`);
  // Until no order is open any more.
  await pass(16 * 60_000);
  for (const one of wishes) if (count(one) !== 1) complain(`has paid ${count(one)} times`);
  if (paymentsIn(service) - before > paymentsIn(service, userId) - own)
    complain('somebody else has paid');
}

const isBought = ({ payment, stands }: Counter) =>
  payment.phase === 'paid' || stands === 'registered';

const outcomes = ['pay', 'pay', 'pay', 'fail', 'cancel', 'payUnheard', 'closed'] as const;

/** Presses "Pay", at times twice. A checkout that opens will end so. */
async function press(
  { random, tell, pass }: Stage,
  phone: Phone,
  wish: Wish,
  screen: Screen<Counter>,
  outcome: CheckoutOutcome,
) {
  const canPay = ({ payment: { phase }, stands = 'choosing' }: Counter) =>
    phase === 'choosing' && stands === 'choosing';
  if (!canPay(screen.shown)) return;
  const { info, selectPaymentPlatform } = screen.shown.payment;
  if (!info.isWalletDisabled && random() < 0.2) selectPaymentPlatform('jx_wallet');
  if (!info.isExtPayDisabled && random() < 0.2) selectPaymentPlatform('extPay');
  await pass(100);
  const { payment, pay } = screen.shown;
  if (!canPay(screen.shown)) return;
  phone.willPay(outcome);
  const isKnown = phone.app.generalSlice.get().isWalletAmountKnown;
  wish.read = isKnown ? payment.info.totalPayableAmount : undefined;
  tell(`presses "Pay ₹${payment.price}": ${payment.info.mode}, would ${outcome}`);
  void pay();
  if (random() < 0.3) void pay();
}

/** How often money or Zelks were taken: from one player or from all, for one price or for any. */
function paymentsIn({ world: { money } }: Stage['service'], userId?: string, price?: number) {
  const isPaid = (order: Order) =>
    (!userId || order.userId === userId) &&
    (!price || order.price === price) &&
    !/created|failed/.test(order.state);
  const orders = [...money.orders.values()].filter(isPaid);
  const books = userId ? [money.zelks.get(userId) ?? []] : [...money.zelks.values()];
  const places = price ? [] : books.flat().filter(({ flow }) => flow === 'mcq_registration');
  return orders.length + places.length;
}
