import { storage } from '@/core/services/storage';
import type { PaymentOrder } from '@/core/services/records/money';
import { inOrder } from './inOrder';

/** A call (PUT) that tells the service how a checkout ended. */
export type PaymentCall = { url: string; body: object };

export type OpenPayment = {
  /** What is bought, and by whom. */
  id: string;
  userId: string;
  /** Milliseconds since the epoch. */
  since: number;
  order: PaymentOrder;
  /** Once the gateway has taken the money: asked until the service has answered. */
  confirmation?: PaymentCall & { paidStatuses: readonly string[] };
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
