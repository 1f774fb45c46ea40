import { inOrder } from '@/core/kit/inOrder';
import { appState } from '@/core/services/appState';
import { storage } from '@/core/services/storage';

/** A call (PUT) that tells the service how a checkout ended. */
export type PaymentCall = { url: string; body: object };

/** A figure in the player's records that a purchase changes: what to read, and where it stands in `data`. */
export type Trace = { url: string; field: string };

/** The row by which a balance that pays alone would show the payment. */
export type Booking = { history: 'walletHistory' | 'zelkHistory'; amount: number };

/** By which the answer says that it was paid. With `unpaidStatuses`, all others do. */
type Statuses = { paidStatuses: readonly string[]; unpaidStatuses?: readonly string[] };

/** Any other answer. refused: money had moved, or seemed to. cancelled: none had. */
type Otherwise = { else: 'refused' | 'cancelled' };

/**
 * What tells how a payment has ended: the service's answer to a call, a trace of the purchase that was
 * not there before, or a row in the history of the balance.
 */
export type Question =
  | (PaymentCall & Statuses & Otherwise)
  | (Trace & { before: number } & Otherwise)
  | (Booking & Otherwise);

export type OpenPayment = {
  /** The name of this one payment. Its order bears it too. */
  key: string;
  /** What is bought, and by whom. */
  id: string;
  userId: string;
  /** Milliseconds since the epoch, by the clock of the device. */
  since: number;
  question: Question;
};

const KEY = 'openPayments';

const one = inOrder();

const read = async () => (await storage.getItem<OpenPayment[]>(KEY)) ?? [];
const readWithout = async ({ key }: Pick<OpenPayment, 'key'>) =>
  (await read()).filter((other) => other.key !== key);

/** Whether money may have moved. Else the app was closed while it paid. */
export const isBeingConfirmed = ({ question }: OpenPayment) => question.else === 'refused';

/** Payments whose end is not known yet. They outlive the app, which may be closed while paying. */
export const openPayments = {
  of: (userId: string) =>
    one(async () => (await read()).filter((payment) => payment.userId === userId)),

  /** The signed-in player's last one for the thing. */
  find: (id: string) =>
    one(async () => {
      const userId = appState.getUser()?.userId;
      return (await read()).findLast((payment) => payment.id === id && payment.userId === userId);
    }),

  keep: (payment: OpenPayment) =>
    one(async () => storage.setItem(KEY, [...(await readWithout(payment)), payment])),

  drop: (payment: Pick<OpenPayment, 'key'>) =>
    one(async () => storage.setItem(KEY, await readWithout(payment))),
};
