import { inOrder } from '@/core/kit/inOrder';
import type { PaymentOrder } from '@/core/services/records/money';
import { storage } from '@/core/services/storage';

/** A call (PUT) that tells the service how a checkout ended. */
export type PaymentCall = { url: string; body: object };

/**
 * How to learn whether a payment has arrived: a call that is repeated until the service has
 * answered, or the history of the wallet, which has paid alone.
 */
export type Evidence = (PaymentCall & { paidStatuses: readonly string[] }) | 'walletHistory';

export type OpenPayment = {
  /** What is bought, and by whom. */
  id: string;
  userId: string;
  /** Milliseconds since the epoch, by the clock of the device. */
  since: number;
  /** Absent where the wallet pays alone. */
  order?: PaymentOrder;
  /** Once money may have moved. */
  confirmation?: Evidence;
};

const KEY = 'openPayments';
/** By then the service has delivered what was paid, and has given up what was not. */
const ORDER_LIFE = 15 * 60 * 1_000;

const one = inOrder();

const isAlive = ({ confirmation, since }: OpenPayment) =>
  confirmation !== undefined || Date.now() - since < ORDER_LIFE;

const read = async () =>
  ((await storage.getItem<OpenPayment[]>(KEY)) ?? []).filter((payment) => isAlive(payment));

async function readWithout({ id, userId }: OpenPayment) {
  return (await read()).filter((other) => other.id !== id || other.userId !== userId);
}

/** Payments whose end is not known yet. They outlive the app, which may be closed while paying. */
export const openPayments = {
  of: (userId: string) =>
    one(async () => (await read()).filter((payment) => payment.userId === userId)),

  keep: (payment: OpenPayment) =>
    one(async () => storage.setItem(KEY, [...(await readWithout(payment)), payment])),

  drop: (payment: OpenPayment) => one(async () => storage.setItem(KEY, await readWithout(payment))),
};
