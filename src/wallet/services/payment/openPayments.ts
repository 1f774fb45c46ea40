import { inOrder } from '@/core/kit/inOrder';
import { appState } from '@/core/services/appState';
import type { By, Id } from '@/core/services/records/common';
import type { PaymentOrder } from '@/core/services/records/money';
import { storage } from '@/core/services/storage';
import { newMoneyKey } from '../moneyHeaders';
import { getServiceTime, LEEWAY } from './getServiceTime';

/** A call (PUT) that tells the service what the gateway has said. */
export type PaymentReport = {
  url: string;
  body: object;
  /** Answers that mean "bought" here, besides those that mean it everywhere. */
  isAlsoBoughtBy?: 'every answer' | readonly string[];
};

/**
 * A number in the player's records that rises with the purchase, such as all lifelines that they have
 * ever got; a date counts in milliseconds. `url` says where it is read, `field` where it stands in the
 * answer's `data`.
 */
export type OwnedNumber = {
  url: string;
  field: string;
  /** By how much this very purchase raises it; else by 1. */
  rise?: number;
  /** The end of something that runs: what is bought follows on it, or begins now where nothing runs. */
  isDate?: boolean;
};

/** What the history of a balance says of one payment. All of it must fit. */
export type HistoryRow = {
  history: 'wallet' | 'zelks';
  type: 'debit' | 'credit';
  /** The service's word for what was paid, such as "pass_purchase". */
  flow: string;
  amount: number;
  /** The player who got the Zelks. */
  receiver?: By;
  /** By the service's clock: rows up to then belong to earlier payments. */
  after: number;
};

/** How the service's records show that the player has got what they paid for. */
export type Proof =
  /** `before`: the payment's `owned` number without the purchase. `refund`: in place of what was bought. */
  { by: 'ownedNumber'; before: number; refund?: HistoryRow } | ({ by: 'history' } & HistoryRow);

/**
 * Where a payment stands until its player has heard how it ended. A balance pays by one request: `paying`, and
 * `unanswered` when that got no answer. The gateway takes money for an order that the service makes (`ordering`),
 * in its checkout: `open`, and then `paid`, `unpaid` or `lost`. The service says in each case what has come of it.
 */
export type PaymentState =
  /** The service was asked for the order. By its key, the same one comes again. */
  | 'ordering'
  /** A balance pays it now. */
  | 'paying'
  /** A balance was to pay it, and the service has not answered. The player is told to wait. */
  | 'unanswered'
  /** The checkout is open, or may be opened again: the gateway lets nobody pay an order twice. */
  | 'open'
  /** The gateway has the money. The player is told to wait until the service has heard of it. */
  | 'paid'
  /** The gateway has taken nothing, and the service is to hear that. */
  | 'unpaid'
  /**
   * The checkout has just gone without a word, at `endedAt`. The player may have paid, perhaps in another
   * app, and is told to wait. If the service has heard of no money a minute later, it is `open` again.
   */
  | 'lost'
  /** The player has got what they paid for, and does not know it yet. */
  | 'bought';

export type OpenPayment = {
  /** The name of this one payment. Its order bears it too. */
  key: string;
  /** What is bought, or who gets how much. */
  id: string;
  /** The same for the player to read. */
  title: string;
  userId: string;
  /** When it began, by the service's clock. */
  since: number;
  state: PaymentState;
  /** When the checkout did, by the service's clock. */
  endedAt?: number;
  /** By which the service hears of it. */
  report?: PaymentReport;
  /** What the purchase raises, if it raises a number. */
  owned?: OwnedNumber;
  proof?: Proof;
  /** What the gateway is to be paid for, and the terms on which the player has ordered it. */
  order?: PaymentOrder;
  terms?: string;
  /** Nothing was to pay for it. */
  isFree?: boolean;
  /** Rupees of the wallet that are set aside for the order. */
  reserved?: number;
  /** Of the app: see `isOfEarlierRun`. */
  run?: string;
};

const KEY = 'openPayments';

/** Tells payments that began since the app was started from earlier ones. */
const thisRun = newMoneyKey();

const one = inOrder();

const read = async () => (await storage.getItem<OpenPayment[]>(KEY)) ?? [];
const isOther =
  ({ key }: Pick<OpenPayment, 'key'>) =>
  (other: OpenPayment) =>
    other.key !== key;
const write = (payments: OpenPayment[]) => storage.setItem(KEY, payments);

type Bought = Pick<OpenPayment, 'key' | 'id' | 'title' | 'userId' | 'owned' | 'isFree'>;

/** Whether the other purchase leaves what would look like a proof of this payment. */
export function sharesProof(
  { id, proof, owned }: OpenPayment,
  other: Pick<Bought, 'id' | 'owned'>,
): boolean {
  if (proof?.by === 'history') return other.id === id;
  return owned !== undefined && owned.url === other.owned?.url && owned.field === other.owned.field;
}

/** What another purchase has raised, or left in a history, proves nothing about this one. */
function allowFor(bought: Bought, payment: OpenPayment, now: number): OpenPayment {
  const { proof } = payment;
  if (!proof || !sharesProof(payment, bought)) return payment;
  if (proof.by === 'history') return { ...payment, proof: { ...proof, after: now + LEEWAY } };
  const { rise = 1, isDate } = bought.owned ?? {};
  const start = isDate ? Math.max(proof.before, now) : proof.before;
  return { ...payment, proof: { ...proof, before: start + rise } };
}

/** Whether the player has been told to wait for its end, and that they need not pay again. */
export const isBeingConfirmed = ({ state }: OpenPayment) =>
  state === 'unanswered' || state === 'paid' || state === 'lost' || state === 'bought';

/** Payments of whose end the player has not heard yet. They outlive the app, which may be closed while paying. */
export const openPayments = {
  of: (userId: Id) =>
    one(async () => (await read()).filter((payment) => payment.userId === userId)),

  /**
   * The payment as it is kept now: another purchase may have changed what proves it. Nothing once it has
   * been settled in another way.
   */
  newest: ({ key }: OpenPayment) =>
    one(async () => (await read()).find((payment) => payment.key === key)),

  /** The signed-in player's last one for the thing. */
  find: (id: string) =>
    one(async () => {
      const userId = appState.getUser()?.userId;
      return (await read()).findLast((payment) => payment.id === id && payment.userId === userId);
    }),

  keep: (payment: OpenPayment) =>
    one(async () =>
      write([...(await read()).filter(isOther(payment)), { run: thisRun, ...payment }]),
    ),

  /** Changes one that is still open. */
  change: ({ key }: Pick<OpenPayment, 'key'>, change: Partial<OpenPayment>) =>
    one(async () =>
      write((await read()).map((other) => (other.key === key ? { ...other, ...change } : other))),
    ),

  /**
   * Whether nobody asks for its end any more: the app was closed, or its player signed out. An order that nobody has
   * answered waits for the next press.
   */
  isLeftOver: (payment: OpenPayment) =>
    payment.state !== 'ordering' &&
    (isBeingConfirmed(payment) || payment.state === 'unpaid' || payment.run !== thisRun),

  drop: (payment: Pick<OpenPayment, 'key'>) =>
    one(async () => write((await read()).filter(isOther(payment)))),

  /** The player has got what they paid for. It stays until they have heard so: see `forgetBought`. */
  keepBought: (payment: Bought) =>
    one(async () => {
      const all = await read();
      const { key, id, title, userId, isFree } = payment;
      if (all.some((other) => other.key === key && other.state === 'bought')) return;
      const now = await getServiceTime();
      const others = all
        .filter(isOther(payment))
        .map((other) => (other.userId === userId ? allowFor(payment, other, now) : other));
      const bought = { key, id, title, userId, isFree, since: now, run: thisRun };
      await write([...others, { ...bought, state: 'bought' }]);
    }),

  /** The player knows that they have it. */
  forgetBought: (id: string, userId = appState.getUser()?.userId) =>
    one(async () =>
      write(
        (await read()).filter(
          (other) => other.id !== id || other.userId !== userId || other.state !== 'bought',
        ),
      ),
    ),
};
